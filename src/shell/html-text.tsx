import type { StyleProp, TextStyle } from 'react-native';
import { type HtmlPassage, readHtml } from '@/core/html';
import { Text } from '@/kit/text/text';
import { openAddress } from '@/platform/links';

function Passage({ passage, style }: { passage: HtmlPassage; style?: StyleProp<TextStyle> }) {
  const { link, pieces } = passage;
  const look = link ? [style, { textDecorationLine: 'underline' as const }] : style;
  const texts = pieces.map(({ text, isBold }, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity but its place
    <Text key={at} bold={isBold} style={look}>
      {text}
    </Text>
  ));
  if (!link) return texts;
  return (
    <Text role="link" onPress={() => openAddress(link).catch(() => {})} style={look}>
      {texts}
    </Text>
  );
}

/** Texts that arrive with markup: bold parts, lines and links are drawn, other marks drop out. */
export function HtmlText({ html, style }: { html: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text style={style}>
      {readHtml(html).map((passage, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a passage has no identity but its place
        <Passage key={at} passage={passage} style={style} />
      ))}
    </Text>
  );
}
