import { StyleSheet, View } from 'react-native';
import { GetKinship, nameOfBeneficiary } from '@/core/beneficiaries';
import { GlobalData } from '@/core/global-data';
import { formatMoney } from '@/core/money';
import { ordenarNombreApellido } from '@/core/names';
import { capitalizeFirstLetter } from '@/core/text';
import { Avatar } from '@/kit/avatar/avatar';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { IncrementalInput } from '@/kit/incremental-input/incremental-input';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import type { ContractBeneficiary } from '@/session/records';

const MOST_CARDS = 25;

/** The least widths, in points at normal text size. A part that has less room moves to the next line. */
const NARROWEST = { name: 130, value: 100, counter: 150 };

interface CardUserCarneProps {
  person: ContractBeneficiary;
  /** What all the cards ordered for this person cost. */
  valor: number;
  onChange: (quantity: number) => void;
}

/** One person, and how many cards are ordered for him. */
export function CardUserCarne({ person, valor, onChange }: CardUserCarneProps) {
  const scale = useTextScale();
  const part = (width: number) => [styles.part, { flexBasis: width * scale }];
  const { primaryColors, neutralColors } = useTheme().colors;
  const name = ordenarNombreApellido(nameOfBeneficiary(person));
  return (
    <Card>
      <CardContent style={styles.card}>
        <View accessible style={styles.row}>
          <Avatar
            size="little"
            src={{ uri: GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT }}
            alt=""
          />
          <View style={part(NARROWEST.name)}>
            <Text variant="h4" bold style={{ color: primaryColors.main }}>
              {capitalizeFirstLetter(name)}
            </Text>
            <Text>
              {`${person.tipoidentificacionbeneficiario} ${person.numidentificacionbeneficiario}`}
            </Text>
            <Text caseType="Title Case">{GetKinship(person.parentesco)}</Text>
          </View>
        </View>
        <View style={[styles.line, { borderColor: neutralColors[400] }]} />
        <View style={styles.row}>
          <Fact
            label="Valor"
            value={formatMoney(valor)}
            variant="h4"
            bold
            style={part(NARROWEST.value)}
          />
          <View style={part(NARROWEST.counter)}>
            <Text align="center">Cantidad de carnés</Text>
            <IncrementalInput
              aria-label={`los carnés de ${name}`}
              minValue={0}
              maxValue={MOST_CARDS}
              onChange={onChange}
            />
          </View>
        </View>
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  part: { flexGrow: 1, flexShrink: 1, gap: 4 },
  line: { borderTopWidth: 1, borderStyle: 'dashed' },
});
