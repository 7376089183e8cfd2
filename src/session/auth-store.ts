import { create } from 'zustand';

interface AuthState {
  /** True selects the private screens. */
  userLoggin: boolean;
  setUserLoggin: (userLoggin: boolean) => void;
}

export const useAuthStore = create<AuthState>()((set) => ({
  userLoggin: false,
  setUserLoggin: (userLoggin) => set({ userLoggin }),
}));
