import { create } from 'zustand';

/** A photograph as the camera hands it over. */
export interface CapturedPhoto {
  /** The content, without a data address before it. */
  base64: string;
  fileName: string;
  id: string;
  /** In bytes, both. */
  fileSize: number;
  fileSizeFormat: number;
  uri: string;
  type: 'image/jpeg';
}

type Capture = (photo: CapturedPhoto) => void;

interface CameraState {
  isVisible: boolean;
  /** Where the last photograph lay; no copy of it stays. */
  photoUri: string | null;
  onCapture: Capture | null;
  onCancel: (() => void) | null;
  showCamera: (onCapture: Capture, onCancel?: () => void) => void;
  hideCamera: () => void;
  setIsVisible: (isVisible: boolean) => void;
  setPhotoUri: (photoUri: string) => void;
  resetPhoto: () => void;
}

/** Opens the application's own camera from anywhere; the layout draws it. */
export const useCameraStore = create<CameraState>()((set) => ({
  isVisible: false,
  photoUri: null,
  onCapture: null,
  onCancel: null,
  showCamera: (onCapture, onCancel) =>
    set({ isVisible: true, onCapture, onCancel: onCancel ?? null }),
  hideCamera: () => set({ isVisible: false, onCapture: null, onCancel: null }),
  setIsVisible: (isVisible) => set({ isVisible }),
  setPhotoUri: (photoUri) => set({ photoUri }),
  resetPhoto: () => set({ photoUri: null }),
}));
