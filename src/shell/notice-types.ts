import type { ReactElement } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { ButtonVariants } from '@/kit/button/button';

export interface NoticeAction {
  text: string;
  /** What `onPressAction` hears; the position in the row when there is none. */
  action?: string;
  variant?: ButtonVariants;
  closeModal?: boolean;
}

export type NoticeBody = string | readonly string[] | ReactElement;
type NoticeAnswer = unknown | 'dontClose' | Promise<unknown>;

/** A notice, question or error for the bottom sheet. Two generations of names live side by side. */
export interface PropsModal {
  title?: string;
  titulo?: string;
  content?: NoticeBody;
  cuerpo?: NoticeBody;
  icon?: ReactElement;
  actions?: NoticeAction[];
  /** The one main button, where there is no list of actions. */
  textoBtn?: string;
  showCall?: boolean;
  onPressAction?: (event: GestureResponderEvent, key: string | number) => NoticeAnswer;
  onPressClose?: () => NoticeAnswer;
  onPressBtn?: () => NoticeAnswer;
  onGoBack?: () => void;
  /** If an error alert shows instead, closing it calls the handler. Without this, it leads home. */
  leavesScreen?: boolean;
}
