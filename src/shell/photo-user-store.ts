import { create } from 'zustand';

interface PhotoUser {
  /** The member's portrait as a data address; empty until it is known. */
  photo: string;
  setPhoto: (photo: string) => void;
}

export const usePhotoUserStore = create<PhotoUser>()((set) => ({
  photo: '',
  setPhoto: (photo) => set({ photo }),
}));
