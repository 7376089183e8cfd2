import { StyleSheet, View } from 'react-native';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { RowArrow } from '@/shell/lists/row-arrow';
import { goTo } from '@/shell/navigation';
import type { PlanEntry } from './plan-entry';

const OPTIONS = [
  { text: 'Datos de correspondencia', icon: 'Home', route: 'DatosCorrespondencia' },
  { text: 'Beneficiarios', icon: 'UserPlus', route: 'Beneficiarios' },
] as const;

/** A plan, and what the member can look after in it. */
export function PlanCard({ plan }: { plan: PlanEntry }) {
  const { main } = useTheme().colors.primaryColors;
  const hasRoom = useTextScale() < 1.5;
  const number = `${plan.contratoNumber}-${plan.famUsr}`;
  return (
    <Card>
      <CardContent style={styles.card}>
        <View accessible>
          <Text variant="h4" bold style={{ color: main }}>
            {plan.planName}
          </Text>
          <Text>{`Número de contrato: ${number}`}</Text>
        </View>
        {OPTIONS.map(({ text, icon, route }) => (
          <Control
            key={route}
            aria-label={`${text}, contrato ${number}`}
            onPress={() => goTo(route, { datos: plan })}
            style={styles.option}
          >
            {hasRoom && <Icon type="regular" name={icon} width={20} height={20} fill={main} />}
            <Text bold style={styles.text}>
              {text}
            </Text>
            <RowArrow />
          </Control>
        ))}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 20 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1 },
});
