import { faCamera } from '@fortawesome/free-solid-svg-icons/faCamera';
import { faGear } from '@fortawesome/free-solid-svg-icons/faGear';
import { faHand } from '@fortawesome/free-solid-svg-icons/faHand';
import { faTableCellsLarge } from '@fortawesome/free-solid-svg-icons/faTableCellsLarge';
import { faToggleOn } from '@fortawesome/free-solid-svg-icons/faToggleOn';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { filled } from '@/kit/icon/drawing';
import { DrawnIcon } from '@/kit/icon/drawn-icon';
import { Modal } from '@/kit/modal/modal';
import { Text } from '@/kit/text/text';

const IPHONE_STEPS = [
  { picture: filled(faGear), text: 'Abre los ajustes del iPhone' },
  { picture: filled(faHand), text: 'Pulsa privacidad' },
  { picture: filled(faCamera), text: 'Pulsa cámara' },
  { picture: filled(faToggleOn), text: 'Cambia Brimora a Activado' },
];

const ANDROID_STEPS = [
  { picture: filled(faGear), text: 'Abre los ajustes del teléfono' },
  { picture: filled(faTableCellsLarge), text: 'Pulsa aplicaciones y luego Brimora' },
  { picture: filled(faHand), text: 'Pulsa permisos y luego cámara' },
  { picture: filled(faToggleOn), text: 'Elige permitir' },
];

interface PermisosProps {
  visiblePermisos: boolean;
  title?: string;
  /** The screen takes the second value for its loader. */
  dismiss: (visible: false, loading: '') => void;
}

/** How to allow the camera when the system asks no more. Nothing else here needs a permission. */
export function Permisos({ visiblePermisos, title = 'Otorgar Permisos', dismiss }: PermisosProps) {
  const { primaryColors } = useTheme().colors;
  const steps = Platform.OS === 'ios' ? IPHONE_STEPS : ANDROID_STEPS;
  return (
    <Modal open={visiblePermisos}>
      <ScrollView style={styles.content}>
        <Text variant="h3" bold role="heading" style={{ color: primaryColors.main }}>
          {title}
        </Text>
        <Text style={styles.text}>
          Se denegó el acceso anteriormente; por favor otorga el acceso desde Ajustes
        </Text>
        {steps.map(({ picture, text }) => (
          <View key={text} style={styles.step}>
            <DrawnIcon drawing={picture} width={25} height={25} fill={primaryColors.main} />
            <Text style={styles.name}>{text}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.end}>
        <Button
          text="ACEPTAR"
          variant="text"
          caseType="noChange"
          onPress={() => dismiss(false, '')}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Only the button closes it, so that stays in sight.
  content: { flexGrow: 0, flexShrink: 1 },
  text: { marginVertical: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  name: { flex: 1 },
  end: { alignItems: 'flex-end' },
});
