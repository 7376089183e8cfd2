import { createContext } from 'react';

/** Brings the screen around back to its top. */
export const ScrollToTop = createContext(() => {});
