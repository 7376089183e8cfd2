import type { ReactNode } from 'react';
import { useTheme } from '../context/quorvane-context';
import { Live } from '../live/live';
import { Text, type TextProps } from '../text/text';

/** A text about something that went wrong, heard when it appears. */
export function ErrorText({ children, style, ...rest }: TextProps & { children: ReactNode }) {
  const { error } = useTheme().colors.semanticColors;
  const words = [children].flat().filter((piece) => typeof piece === 'string');
  return (
    <Live isUrgent says={words.join(' ')}>
      <Text role="none" style={[{ color: error }, style]} {...rest}>
        {children}
      </Text>
    </Live>
  );
}
