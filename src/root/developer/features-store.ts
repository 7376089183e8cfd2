import { create } from 'zustand';

interface FeaturesState {
  open: boolean;
  openSpecialFeatures: () => void;
  closeSpecialFeatures: () => void;
}

export const useFeaturesStore = create<FeaturesState>()((set) => ({
  open: false,
  openSpecialFeatures: () => set({ open: true }),
  closeSpecialFeatures: () => set({ open: false }),
}));
