import { create } from 'zustand';

interface AuthState {
  /** True selects the private screens. */
  userLoggin: boolean;
  /** The login that has stored a session since the process started or the last logout. */
  freshLogin?: symbol;
  setUserLoggin: (userLoggin: boolean) => void;
}

export const useAuthStore = create<AuthState>()((set) => ({
  userLoggin: false,
  setUserLoggin: (userLoggin) => set({ userLoggin }),
}));
