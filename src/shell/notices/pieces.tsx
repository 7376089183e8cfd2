import { type ComponentType, createElement } from 'react';
import type { PropsModal } from '../notice-types';

/** What some notices show is drawn by features, which the shell can't import. */
interface NoticePieces {
  StructureParametersBiometrics: {
    icon?: 'iconType' | 'iconTypeDegradate';
    infoModal?: 'notificationDataIncomplete';
  };
  SelectMethodVerifyCode: { onPressAction?: PropsModal['onPressAction'] };
  EnterSecureCode: object;
  AuthorizationsFilter: object;
}

type Components = { [Name in keyof NoticePieces]: ComponentType<NoticePieces[Name]> };

let components: () => Partial<Components> = () => ({});

/** Registered once at the start; asked only when such a notice shows, so nothing loads early. */
export function registerNoticePieces(pieces: typeof components): void {
  components = pieces;
}

export function NoticePiece<Name extends keyof NoticePieces>({
  name,
  ...props
}: { name: Name } & NoticePieces[Name]) {
  const component = components()[name] as ComponentType | undefined;
  return component ? createElement(component, props) : null;
}
