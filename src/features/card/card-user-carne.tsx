import { StyleSheet, View } from 'react-native';
import { GetKinship } from '@/core/beneficiaries';
import { GlobalData } from '@/core/global-data';
import { formatMoney } from '@/core/money';
import { ordenarNombreApellido } from '@/core/names';
import { Avatar } from '@/kit/avatar/avatar';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { IncrementalInput } from '@/kit/incremental-input/incremental-input';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import type { ContractBeneficiary } from '@/session/records';

const MOST_CARDS = 25;
const NARROWEST_HALF = 130;

interface CardUserCarneProps {
  person: ContractBeneficiary;
  /** Of all his cards. */
  valor: number;
  onChange: (quantity: number) => void;
}

/** One person, and how many cards are ordered for him. */
export function CardUserCarne({ person, valor, onChange }: CardUserCarneProps) {
  const half = [styles.half, { flexBasis: NARROWEST_HALF * useTextScale() }];
  const { primaryColors, neutralColors } = useTheme().colors;
  const name = ordenarNombreApellido(person.nombreBeneficiario ?? '');
  return (
    <Card>
      <CardContent style={styles.card}>
        <View accessible style={styles.row}>
          <Avatar
            size="little"
            src={{ uri: GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT }}
            alt=""
          />
          <View style={half}>
            <Text variant="h4" bold caseType="Title Case" style={{ color: primaryColors.main }}>
              {name}
            </Text>
            <Text>
              {`${person.tipoidentificacionbeneficiario} ${person.numidentificacionbeneficiario}`}
            </Text>
            <Text caseType="Title Case">{GetKinship(person.parentesco)}</Text>
          </View>
        </View>
        <View style={[styles.line, { borderColor: neutralColors[400] }]} />
        <View style={styles.row}>
          <View accessible style={half}>
            <Text>Valor</Text>
            <Text variant="h4" bold>
              {formatMoney(valor)}
            </Text>
          </View>
          <View style={half}>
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
  half: { flexGrow: 1, flexShrink: 1, gap: 4 },
  line: { borderTopWidth: 1, borderStyle: 'dashed' },
});
