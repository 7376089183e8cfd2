import { namesTable } from '../theme/names-table';
import { roles, type Theme } from '../theme/theme';

export const ButtonSize = namesTable('Little', 'Medium', 'Big');
export type ButtonSize = keyof typeof ButtonSize;

function base({ spacing, sizes }: Theme, size: ButtonSize) {
  return {
    ...spacing.paddignButton[size],
    ...sizes.button,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
}

function label({ typography }: Theme) {
  return { lineHeight: typography.button.lineHeight.lineHeightMovil + 2, flexShrink: 1 };
}

/** A contained button in a colour of its own: the border around it has to change, too. */
export const filledWith = (color: string) =>
  ({ backgroundColor: color, borderWidth: 1, borderColor: color }) as const;

export function containedButtonStyles(theme: Theme, size: ButtonSize) {
  const { neutralColors } = theme.colors;
  const button = { ...base(theme, size), ...filledWith(roles.action) };
  return {
    button,
    pressed: button,
    disabled: filledWith(neutralColors[300]),
    text: { ...label(theme), color: neutralColors[200] },
    textDisabled: { color: neutralColors[600] },
  };
}

export function outlinedButtonStyles(theme: Theme, size: ButtonSize) {
  const { neutralColors } = theme.colors;
  return {
    button: {
      ...base(theme, size),
      backgroundColor: 'transparent',
      borderWidth: 1,
      borderColor: roles.action,
    },
    pressed: { backgroundColor: roles.action },
    disabled: { backgroundColor: neutralColors[300], borderWidth: 0 },
    text: { ...label(theme), color: roles.action },
    textDisabled: { color: neutralColors[600] },
  };
}

export function textButtonStyles(theme: Theme, size: ButtonSize) {
  const { neutralColors } = theme.colors;
  return {
    button: base(theme, size),
    pressed: undefined,
    disabled: undefined,
    text: {
      ...label(theme),
      color: roles.action,
      textDecorationLine: 'underline',
      fontSize: theme.typography.button.fontSize.sizeMovil - 2,
    } as const,
    textDisabled: { color: neutralColors[500] },
  };
}
