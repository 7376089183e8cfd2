import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { PayCardsImages } from '@/core/pictures';
import { Card, CardContent } from '@/kit/card/card';
import { Image } from '@/kit/image/image';
import { Radio, type RadioProps } from '@/kit/radio/radio';
import { Text } from '@/kit/text/text';

interface PaySummaryProps {
  /** Its last four digits. */
  cardNumber: string;
  /** The brand. */
  entitie: string;
  /** What the radio stands for in its group: the card's id, as two cards may end alike. */
  isChecked: string;
  /** True: an American Express number is written in its groups of four, six and five. */
  isGrouped?: boolean;
  pictureSize?: number;
  textCheckox?: string;
  onPressPreferred?: RadioProps<string>['onPress'];
  /** What the card pays, and what can be done with it. */
  children?: ReactNode;
}

const mask = (brand: string, isGrouped = false) =>
  brand === 'AMERICAN EXPRESS' ? `**** ****** *${isGrouped ? '' : ' '}` : '**** **** **** ';

/** A saved card, and whether it is the one that pays first. */
export function PaySummary({
  cardNumber,
  entitie,
  isChecked,
  isGrouped,
  pictureSize: size = 47,
  textCheckox,
  onPressPreferred,
  children,
}: PaySummaryProps) {
  const picture = PayCardsImages(entitie);
  const preferred = textCheckox ?? GlobalData.StringConstants.MSG_CARD_DEFAULT;
  const name = `${entitie} terminada en ${cardNumber}`;
  return (
    <Card>
      <CardContent style={paySummaryStyles.content}>
        <View accessible aria-label={name} style={paySummaryStyles.card}>
          {picture && (
            <Image
              src={picture}
              alt=""
              style={{ width: size, height: size, resizeMode: 'contain' }}
            />
          )}
          <Text bold>{mask(entitie, isGrouped) + cardNumber}</Text>
        </View>
        <Radio
          label={preferred}
          aria-label={`${preferred}, ${name}`}
          value={isChecked}
          onPress={onPressPreferred}
        />
        {children}
      </CardContent>
    </Card>
  );
}

const paySummaryStyles = StyleSheet.create({
  content: { gap: 8, padding: 16 },
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
});
