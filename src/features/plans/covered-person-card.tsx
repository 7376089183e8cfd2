import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { capitalizeFirstLetter } from '@/core/text';
import { Avatar } from '@/kit/avatar/avatar';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Divider } from '@/kit/divider/divider';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { press } from '@/shell/screen/press';
import type { CoveredPerson } from './covered-people';

interface CoveredPersonCardProps {
  /** Without a portrait the default one shows. */
  person: CoveredPerson & { urlPhoto?: string };
  onHistory: () => void;
  /** Without it his data can't be changed here. */
  onEdit?: () => void;
}

const NARROWEST_NAME = 110;

export function CoveredPersonCard({ person, onHistory, onEdit }: CoveredPersonCardProps) {
  const { primaryColors } = useTheme().colors;
  const { name, relationship, state, plans } = person;
  const uri = person.urlPhoto ?? GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT;
  const names = [styles.names, { flexBasis: NARROWEST_NAME * useTextScale() }];
  return (
    <Card>
      <CardContent style={styles.card}>
        <View accessible style={styles.head}>
          <Avatar size="little" src={{ uri }} alt="" />
          <View style={names}>
            <Text variant="h4" bold style={{ color: primaryColors.main }}>
              {capitalizeFirstLetter(name)}
            </Text>
            <Text bold>{relationship}</Text>
          </View>
        </View>
        <Divider isPale />
        <Text>{`Estado de afiliación: ${state}`}</Text>
        <Text>{`Planes Asociados: ${plans}`}</Text>
        <View style={styles.buttons}>
          <Button
            text="Ver histórico"
            aria-label={`Ver histórico de ${name}`}
            variant="outlined"
            caseType="Capitalize"
            onPress={press(onHistory)}
          />
          {onEdit && (
            <Button text="Editar" aria-label={`Editar a ${name}`} onPress={press(onEdit)} />
          )}
        </View>
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  names: { flexGrow: 1, flexShrink: 1, gap: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12 },
});
