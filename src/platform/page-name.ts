/** A phone has no pages to tell apart in tabs and histories. */
export const namePage = (_name: string): void => {};
