import type { ReactNode } from 'react';
import { Live } from '../live/live';
import { Text, type TextProps } from '../text/text';

/** A text about something that went wrong, heard when it appears. */
export function ErrorText({ children, ...rest }: TextProps & { children: ReactNode }) {
  const words = [children].flat().filter((piece) => typeof piece === 'string');
  return (
    <Live isUrgent says={words.join(' ')}>
      <Text role="none" {...rest}>
        {children}
      </Text>
    </Live>
  );
}
