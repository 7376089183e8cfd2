import type { PropsModal } from './notice-types';
import { Errors } from './notices/errors';
import { Info } from './notices/info';
import { goToLogin, goToStore } from './notices/links';
import type { NoticeCatalogue, NoticeOptions } from './notices/make-notice';

const CATALOGUES = { Errors, Info };

type Catalogues = typeof CATALOGUES;

/** Notices that ignore a caller's `actions`: they rely on their own buttons. */
const KEEPING_THEIR_BUTTONS: readonly string[] = [
  'biometryAuthFailed',
  'tooManyAttemptsTryAgain',
  'lockoutPermanent',
  'errorInvalidCode',
  'codeSecure',
  'enterSecureCode',
  'notificationPasswordWillExpire',
  'notificationBlockedAccount',
  'firstAccess',
  'contractInactivity',
];

/** Where a press leads before the caller hears of it. */
const LINKS: Record<string, ((key: string | number) => void) | undefined> = {
  notRegistered: goToLogin,
  updateVersion: (key) => key === 'goToStore' && goToStore(),
};

/** A notice of the catalogue; it shows nothing itself. */
export function ModalsData<Kind extends keyof Catalogues>(
  kind: Kind,
  id: keyof Catalogues[Kind] & string,
  options: NoticeOptions = {},
): PropsModal {
  const notice = (CATALOGUES[kind] as NoticeCatalogue)[id](options);
  const link = LINKS[id];
  const { actions, onPressAction } = options;
  return {
    ...notice,
    actions: (!KEEPING_THEIR_BUTTONS.includes(id) && actions) || notice.actions,
    onPressAction: link
      ? (event, key) => {
          link(key);
          return onPressAction?.(event, key);
        }
      : onPressAction,
  };
}

/** The information that hosted pages may ask for beside all errors. */
const INFO_FOR_PAGES = ['deleteCardMethodPay', 'deleteCardMethodPayNoAutoPay'];

/** What a hosted page names; nothing when it may not, or when there is no such notice. */
export function noticeForPage(kind: unknown, id: unknown): PropsModal | undefined {
  if (kind === 'Errors' && Object.hasOwn(Errors, String(id))) {
    return ModalsData('Errors', id as keyof typeof Errors);
  }
  if (kind === 'Info' && INFO_FOR_PAGES.includes(String(id))) {
    return ModalsData('Info', id as keyof typeof Info);
  }
  return undefined;
}
