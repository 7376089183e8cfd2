import { GlobalData } from '@/core/global-data';
import type { NoticeAction, PropsModal } from './notice-types';

interface NoticeOptions {
  /** In place of the notice's own buttons. */
  actions?: NoticeAction[];
  onPressAction?: PropsModal['onPressAction'];
}

const CLOSE: NoticeAction[] = [{ text: 'Cerrar', closeModal: true }];

const NOTICES = {
  Errors: {
    noInternetConnection: () => ({
      title: GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_TITLE,
      content: GlobalData.StringConstants.MSG_NO_INTERNET_CONNECTION_BODY,
      actions: [{ text: 'Reintentar' }],
    }),
    errorService: () => ({
      title: GlobalData.StringConstants.MSG_SERVICE_ERROR_TITLE,
      content: GlobalData.StringConstants.MSG_SERVICE_ERROR_BODY,
      actions: CLOSE,
    }),
  },
  Info: {
    updateVersion: () => ({
      title: GlobalData.StringConstants.MSG_NO_ACCESS_TITLE,
      content: GlobalData.StringConstants.NEW_VERSION_MSG_BODY_NEW,
      actions: [{ text: GlobalData.StringConstants.NEW_VERSION_BTN_TEXT, action: 'goToStore' }],
    }),
  },
} satisfies Record<string, Record<string, () => PropsModal>>;

type Notices = typeof NOTICES;

/** A notice of the catalogue; it shows nothing itself. */
export function ModalsData<Kind extends keyof Notices>(
  kind: Kind,
  id: keyof Notices[Kind],
  { actions, onPressAction }: NoticeOptions = {},
): PropsModal {
  const notice = (NOTICES[kind][id] as () => PropsModal)();
  return { ...notice, actions: actions ?? notice.actions, onPressAction };
}
