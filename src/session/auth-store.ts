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

/** Ends with the work, or already when the member leaves who has set it off. */
export async function untilLogout(work: Promise<void>): Promise<void> {
  let stop = () => {};
  const logout = new Promise<void>((resolve) => {
    stop = useAuthStore.subscribe(({ userLoggin }, before) => {
      if (before.userLoggin && !userLoggin) resolve();
    });
  });
  await Promise.race([work, logout]).finally(stop);
}
