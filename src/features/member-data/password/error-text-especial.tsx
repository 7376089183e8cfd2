import type { ReactNode } from 'react';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';

function ErrorLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { error } = useTheme().colors.semanticColors;
  return (
    <Text role="link" bold decorationLine style={{ fontSize: 14, color: error }} onPress={onPress}>
      {text}
    </Text>
  );
}

/** What a field says about its error. In "Consulta %b*AQUÍ*%b" the marked word can be pressed. */
export function errorTextEspecial(
  messages: string | readonly string[] | null | undefined,
  onLink: () => void,
): ReactNode {
  const text = [messages ?? []].flat().join(',');
  if (!text.includes('%b')) return text || undefined;
  return text.split('%b').map((piece) => {
    const isLink = /^\*.*\*$/s.test(piece);
    return isLink ? (
      <ErrorLink key={piece} text={piece.replaceAll('*', '')} onPress={onLink} />
    ) : (
      piece
    );
  });
}
