/** Only Android leaves an application's cache to the application. */
export const clearCache = async (): Promise<void> => {};
