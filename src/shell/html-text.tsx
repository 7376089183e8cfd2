import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/kit/text/text';
import { openAddress } from '@/platform/links';

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: '\u00a0' };

const readEntities = (html: string) =>
  html.replace(/&(\w+);/g, (entity, name: string) => ENTITIES[name] ?? entity);

const plainText = (html: string) =>
  readEntities(html.replace(/<(br|\/p|\/li|\/div)\b[^>]*>/gi, '\n').replace(/<[^>]*>/g, ''));

function boldPieces(html: string, style?: StyleProp<TextStyle>) {
  return html.split(/<(?:b|strong)\b[^>]*>(.*?)<\/(?:b|strong)>/is).map((piece, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity but its place
    <Text key={at} bold={at % 2 === 1} style={style}>
      {plainText(piece)}
    </Text>
  ));
}

/**
 * Texts that arrive with markup: bold parts, line breaks and links are drawn, other marks drop out.
 */
export function HtmlText({ html, style }: { html: string; style?: StyleProp<TextStyle> }) {
  // The text before a link, its address and its words take turns.
  const pieces = html.split(/<a\b[^>]*?href="([^"]*)"[^>]*>(.*?)<\/a>/is);
  return (
    <Text style={style}>
      {pieces.map((piece, at) => {
        if (at % 3 === 0) return boldPieces(piece, style);
        if (at % 3 === 1) return null;
        const open = () => openAddress(readEntities(pieces[at - 1])).catch(() => {});
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity but its place
          <Text key={at} role="link" decorationLine onPress={open} style={style}>
            {boldPieces(piece, [style, { textDecorationLine: 'underline' }])}
          </Text>
        );
      })}
    </Text>
  );
}
