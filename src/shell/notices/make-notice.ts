import type { ReactElement } from 'react';
import { GlobalData, type TextConstant } from '@/core/global-data';
import type { NoticeAction, PropsModal } from '../notice-types';

export interface NoticeOptions {
  /** In place of the notice's own buttons, unless it can't do without them. */
  actions?: NoticeAction[];
  onPressAction?: PropsModal['onPressAction'];
}

export type NoticeCatalogue = Record<string, (options: NoticeOptions) => PropsModal>;

/** A notice with the texts in force now. */
export function makeNotice(
  title: TextConstant,
  content: TextConstant | ReactElement,
  actions: NoticeAction[],
  icon?: ReactElement,
): PropsModal {
  const texts = GlobalData.StringConstants;
  return {
    icon,
    title: texts[title],
    content: typeof content === 'string' ? texts[content] : content,
    actions,
  };
}

export const closes = (text: string, action?: string): NoticeAction => ({
  text,
  action,
  closeModal: true,
});
/** A button that only leads away. */
export const leaves = (text: string, action?: string): NoticeAction => ({
  ...closes(text, action),
  variant: 'outlined',
});
export const staysOpen = (text: string, action?: string): NoticeAction => ({ text, action });
