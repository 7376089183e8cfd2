export const ignoreBackButton = (): (() => void) => () => {};

export const leaveApplication = (): void => {};
