/** Only an older Android asks its owner before a file is saved where he finds it. */
export const requestWritePermission = async (): Promise<boolean> => true;
