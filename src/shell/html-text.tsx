import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/kit/text/text';

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: '\u00a0' };

const plainText = (html: string) =>
  html
    .replace(/<(br|\/p|\/li|\/div)\b[^>]*>/gi, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(/&(\w+);/g, (entity, name: string) => ENTITIES[name] ?? entity);

/** Texts that arrive with markup: bold parts and line breaks are drawn, other marks drop out. */
export function HtmlText({ html, style }: { html: string; style?: StyleProp<TextStyle> }) {
  const pieces = html.split(/<(?:b|strong)\b[^>]*>(.*?)<\/(?:b|strong)>/is);
  return (
    <Text style={style}>
      {pieces.map((piece, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity but its place
        <Text key={at} bold={at % 2 === 1} style={style}>
          {plainText(piece)}
        </Text>
      ))}
    </Text>
  );
}
