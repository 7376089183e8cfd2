import {
  type GestureResponderEvent,
  type ImageSourcePropType,
  StyleSheet,
  View,
} from 'react-native';
import { ordenarNombreApellido } from '@/core/names';
import { capitalizeFirstLetter } from '@/core/text';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckBoxContext } from '@/kit/checkbox/checkbox-group';
import { useTheme } from '@/kit/context/quorvane-context';
import { Image } from '@/kit/image/image';
import { Skeleton } from '@/kit/skeleton/skeleton';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { RowArrow } from './row-arrow';

export interface CardUserProps {
  /** The whole card is still to come, or only what it says of the person. */
  loading?: boolean;
  loadingProps?: boolean;
  photoUser?: ImageSourcePropType;
  /** As the back office writes it, SURNAMES,NAMES, or ready to be read. */
  NameUser?: string;
  typoDocument?: string;
  numDocument?: string | number;
  typeBeneficiario?: string;
  hasDate?: boolean;
  date?: string;
  withCheckBox?: boolean;
  checked?: boolean;
  onPressCheckbox?: () => void;
  onPressCard?: (event: GestureResponderEvent) => void;
  textButtton?: string;
  onPressButton?: (event: GestureResponderEvent) => void;
  enableDate?: boolean;
}

const readable = (name = '') =>
  capitalizeFirstLetter(name.includes(',') ? ordenarNombreApellido(name) : name);

const NARROWEST_NAME = 90;

/** One person of a list: who he is, and what can be done for him. */
export function CardUser(props: CardUserProps) {
  if (props.loading) return <Skeleton h={100} />;
  const { onPressCard, textButtton, onPressButton } = props;
  return (
    <Card onPress={onPressCard}>
      <CardContent style={styles.card}>
        <View style={styles.row}>
          {props.withCheckBox && (
            <CheckBoxContext value={[[String(props.checked)], () => {}]}>
              <Checkbox
                aria-label={readable(props.NameUser)}
                value="true"
                onPress={props.onPressCheckbox}
              />
            </CheckBoxContext>
          )}
          <Person {...props} />
          {onPressCard && <RowArrow />}
        </View>
        {textButtton && onPressButton && (
          <Button
            text={textButtton}
            aria-label={`${textButtton}, ${readable(props.NameUser)}`}
            disabled={!props.enableDate}
            onPress={onPressButton}
          />
        )}
      </CardContent>
    </Card>
  );
}

function Person(props: CardUserProps) {
  const { primaryColors, neutralColors } = useTheme().colors;
  const grey = { color: neutralColors[500] };
  // Large letters need the whole width: the portrait then stands above the name.
  const lines = [styles.lines, { flexBasis: NARROWEST_NAME * useTextScale() }];
  if (props.loadingProps) {
    return (
      <>
        <View style={styles.photo}>
          <Skeleton h={48} />
        </View>
        <View style={lines}>
          {(['100%', '70%', '45%'] as const).map((width) => (
            <View key={width} style={[styles.bar, { width }]}>
              <Skeleton h={15} />
            </View>
          ))}
        </View>
      </>
    );
  }
  return (
    <>
      <Image src={props.photoUser} alt="" style={styles.photo} />
      <View style={lines}>
        <Text variant="h4" bold style={{ color: primaryColors.main }}>
          {readable(props.NameUser)}
        </Text>
        <Text style={grey}>{`${props.typoDocument} ${props.numDocument}`}</Text>
        <Text bold caseType="Title Case" style={grey}>
          {props.typeBeneficiario}
        </Text>
        {props.hasDate && <Text bold>{`Fecha de inicio: ${props.date}`}</Text>}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  photo: { width: 48, height: 48, borderRadius: 23, overflow: 'hidden' },
  lines: { flexGrow: 1, flexShrink: 1, gap: 4 },
  bar: { overflow: 'hidden', borderRadius: 5 },
});
