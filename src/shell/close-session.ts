type Close = (isAccountDeletion?: boolean) => Promise<void>;

let close: Close = async () => {};

/** Registered by whoever can end a session. */
export function onCloseSession(listener: Close): void {
  close = listener;
}

export const closeSession: Close = (isAccountDeletion) => close(isAccountDeletion);
