import type { Ref } from 'react';

/* The shapes that the phone's and the browser's form of a facility share. */

export type BiometryType = 'TouchID' | 'FaceID' | 'Fingerprint' | 'Face' | 'Iris';

/** What the phone shows while it waits for the finger or the face. */
export interface BiometricPrompt {
  title?: string;
  subtitle?: string;
  cancel?: string;
}

export interface Connection {
  /** "wifi", "cellular", "ethernet", "none" … */
  type: string;
  isConnected: boolean | null;
  /** Null while it is not known whether the internet can be reached. */
  isInternetReachable: boolean | null;
  /** The device's own address in its network, where the system tells it. */
  ipAddress: string | null;
}

export interface DeviceRecord {
  platform: 'android' | 'ios';
  name: string;
  systemVersion: string;
  /** The operating system's build. */
  buildId: string;
  /** Android only. */
  product: string | null;
  brand: string;
  manufacturer: string;
  model: string;
  /** "Handset", "Tablet" … */
  type: string;
  /** The application's own version and build. */
  version: string;
  buildNumber: string;
  isEmulator: boolean;
}

/** Only an iPhone asks its owner: elsewhere the answer is "unavailable". */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

/**
 * "blocked": the system asks no more, only its settings can change it. On Android a question that was
 * closed without an answer counts as that, too, until it is asked again.
 */
export type Access = 'granted' | 'denied' | 'blocked';

export interface Download {
  url: string;
  path: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  signal?: AbortSignal;
}

export interface Attachment {
  uri: string;
  type: string;
  name: string;
}

export interface SavedFile {
  path: string;
  /** Its media type. */
  type: string;
  title: string;
  description: string;
}

export interface Picture {
  uri: string;
  /** The content, without a data address before it. */
  base64: string;
  /** In bytes. */
  size: number;
  type: string;
  name: string | null;
  width: number;
  height: number;
}

export interface CameraHandle {
  /** Only once the camera is ready. */
  takePicture(): Promise<Picture>;
}

export interface CameraProps {
  ref: Ref<CameraHandle>;
  onReady: () => void;
  /** The device has no camera at its back, or another application holds it. */
  onUnavailable: () => void;
}

export interface PdfViewProps {
  /** The path of a saved file. */
  path: string;
  height: number;
  onError: () => void;
}
