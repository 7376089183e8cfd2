/*
 * Draws one change request as a card: the old and new value of each changed field, then its state,
 * its date and whether the identity card is to be reprinted. The state's code decides the name,
 * the colours and the reprint answer. A rejection with a real reason also gets a button, which
 * opens the explanation as a notice on the screen's sheets.
 */
import { StyleSheet, View } from 'react-native';
import { formatFieldNameDataHisctoric } from '@/core/names';
import { Card, CardContent, CardHeader } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Tag } from '@/kit/tag/tag';
import { Text } from '@/kit/text/text';
import { colors, roles } from '@/kit/theme/theme';
import type { PropsModal } from '@/shell/notice-types';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { type ChangeRequest, PENDING } from './change-history';

/**
 * The type admits undefined because the code comes from a service and may have no entry here.
 */
const STATES: Record<number, { name: string; isDone?: true; isRejected?: true } | undefined> = {
  [PENDING]: { name: 'Pendiente' },
  2: { name: 'Finalizada', isDone: true },
  3: { name: 'Rechazada', isRejected: true },
};

/** Some rejections come with a mere dash. */
const hasReason = ({ motNoAprobacion }: ChangeRequest) => motNoAprobacion.length > 1;

/**
 * Built when the button is pressed. Only rejections with a reason get there, though observaciones
 * may still be empty.
 */
const details = ({ motNoAprobacion, observaciones }: ChangeRequest): PropsModal => ({
  titulo: 'Detalle novedad',
  cuerpo: (
    <View style={styles.details}>
      <Fact boldLabel label="motivo No Aprobación" value={motNoAprobacion} style={styles.reason} />
      <Fact boldLabel label="observaciones" value={observaciones} style={styles.reason} />
    </View>
  ),
  textoBtn: 'Cerrar',
});

/**
 * The text takes the width that the icon leaves, so a long value wraps beside it.
 */
function Value({ icon, text }: { icon: RegularIcons; text: string }) {
  return (
    <View style={styles.value}>
      <Icon type="regular" name={icon} width={16} height={16} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

export function ChangeCard({ request }: { request: ChangeRequest }) {
  const { error } = useTheme().colors.semanticColors;
  const { openNotice } = useScreenSheets();
  // A missing code becomes 0, which has no entry, so the name is '' and both flags are absent.
  // Code 3 gives "Rechazada" with isRejected.
  const { name = '', isDone, isRejected } = STATES[request.codEstadoNovedad ?? 0] ?? {};
  // Pending and rejected requests share the second look. An unknown state gets it too, but without
  // a name no tag is drawn.
  const look = isDone
    ? { backgroundColor: colors.tonalitys.supplementary[900], color: roles.onColour }
    : { backgroundColor: '#FBDAC9', color: error };
  // With motNoAprobacion "-" the length is 1, so the header has no button; "Documento ilegible"
  // gets one. The field's name is the React key of a change, so it must not repeat within a
  // request. "Reimprimir carné" says "Si" for a finished request and "No" for all others.
  return (
    <Card>
      <CardHeader
        title="Actualización"
        action={
          isRejected && hasReason(request) ? (
            <IconButton
              aria-label="Ver por qué se rechazó"
              type="regular"
              name="Ellipsisvertical"
              size="ExtraSmall"
              onPress={() => openNotice(details(request))}
            />
          ) : undefined
        }
      />
      <CardContent style={styles.content}>
        {request.ListaCambios.map(({ nombreCampo, valorAnterior, valorNuevo }) => (
          <View key={nombreCampo} accessible style={styles.change}>
            <Text bold>{formatFieldNameDataHisctoric(nombreCampo)}</Text>
            <Value icon="Backward" text={`Anterior: ${valorAnterior}`} />
            <Value icon="Repeat" text={`Nuevo: ${valorNuevo}`} />
          </View>
        ))}
        <Fact
          beside
          boldLabel
          label="Estado"
          value={name && <Tag text={name} bold style={look} />}
        />
        <Fact beside boldLabel label="Fecha" value={request.fechaNovedadEdit} />
        <Fact beside boldLabel label="Reimprimir carné" value={isDone ? 'Si' : 'No'} />
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  change: { gap: 4 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  details: { gap: 8, marginBottom: 24 },
  reason: { gap: 8 },
});
