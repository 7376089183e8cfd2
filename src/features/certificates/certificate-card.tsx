import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Card, CardContent } from '@/kit/card/card';
import { FactText } from '@/kit/fact/fact';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import type { CertificateContractRow } from './tax-certificates';

interface CertificateCardProps {
  row: CertificateContractRow;
  onPress: (event: GestureResponderEvent) => void;
}

/** A contract with a certificate; the button fetches it, or leads to where it is asked for. */
export function CertificateCard({ row, onPress }: CertificateCardProps) {
  const { planName, numContrato, rol, hasException } = row;
  return (
    <Card>
      <CardContent row style={styles.card}>
        <View style={styles.lines}>
          <Text variant="h4" bold>
            {`Plan ${convertFirstUpperAndLowerCase(planName)}`}
          </Text>
          <FactText label="Contrato No:" value={numContrato} />
          <FactText label="Rol:" value={rol} />
        </View>
        <IconButton
          aria-label={`${hasException ? 'Solicitar' : 'Descargar'} el certificado del contrato ${numContrato}`}
          type="regular"
          name="Arrowsupdownleftright"
          size="ExtraSmall"
          onPress={onPress}
        />
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 4 },
});
