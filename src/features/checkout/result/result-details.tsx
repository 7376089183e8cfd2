import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon, type IconProps } from '@/kit/icon/icon';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { colors } from '@/kit/theme/theme';
import { kindOf, type PagoInfo } from '@/shell/payments/payment-context';
import { FormatBoldText } from '@/shell/rich-text';
import { useScreenName } from '@/shell/screen/use-screen-name';
import { type Detail, ItemDetail } from '../item-detail';
import type { Outcome } from './outcome';
import type { Transaction } from './transaction';

interface ResultDetailsProps {
  pagoInfo: PagoInfo;
  ticketID: string;
  transaction: Transaction;
  previous: string;
  checkSelectedPagoAnticipado?: boolean;
  resultadoPagoAutomatico?: boolean;
  onDownload: ButtonProps['onPress'];
  onFinish: () => void;
}

/** Dark enough to be read, which the icon's yellow is not. */
const READABLE_YELLOW = '#7A5600';

function Heading({ kind, title, subtitle }: Outcome) {
  const { tonalitys, primaryColors, semanticColors } = useTheme().colors;
  const looks = {
    STATE_SUCCESS_TRANSACTION: {
      icon: { type: 'solid', name: 'Circlecheck', fill: primaryColors.supplementary },
      color: tonalitys.supplementary[700],
    },
    STATE_PENDING_TRANSACTION: {
      icon: { type: 'regular', name: 'Circleexclamation', fill: semanticColors.warning },
      color: READABLE_YELLOW,
    },
    STATE_REJECTED_TRANSACTION: {
      icon: { type: 'regular', name: 'Circleexclamation', fill: semanticColors.error },
      color: semanticColors.error,
    },
  } as const;
  const { icon, color } = looks[kind];
  // Comes after the frame's title, so a screen reader ends up here.
  const heading = useScreenName(title);
  return (
    <View style={styles.heading}>
      <Icon {...(icon as IconProps)} width={64} height={64} />
      <Text ref={heading} variant="h3" bold align="center" role="heading" style={{ color }}>
        {title}
      </Text>
      {Boolean(subtitle) && (
        <Live says={subtitle}>
          <Text align="center">{subtitle}</Text>
        </Live>
      )}
    </View>
  );
}

function vouchersTitle({ datosAdicionales }: PagoInfo): string {
  if (!('infoVales' in datosAdicionales)) return '';
  const { tieneCategoria, tipoVale } = datosAdicionales.infoVales;
  if (!tieneCategoria || !tipoVale) return 'Vales asignados';
  return `Vales asignados ${tipoVale === 'estandar' ? '(General)' : '(Especial)'}`;
}

function detailsOf({ pagoInfo, ticketID, transaction, previous }: ResultDetailsProps): Detail[] {
  const { outcome, informacionPago, comprobantePago, informacionPagador } = transaction;
  const showsVouchers = previous === 'ComprarVales' && outcome.kind === 'STATE_SUCCESS_TRANSACTION';
  const isBill = kindOf(pagoInfo) === 'bill';
  return [
    { title: 'Resultado de la transacción', value: outcome.word },
    ...(showsVouchers
      ? [{ title: vouchersTitle(pagoInfo), value: informacionPago.valesAsignados }]
      : []),
    { title: 'Valor', value: transaction.valor },
    { title: 'Fecha', value: transaction.fecha },
    { title: 'Banco de origen', value: comprobantePago.nombreBanco },
    { title: 'Producto', value: comprobantePago.franquicia },
    ...(isBill ? [{ title: 'Tipo de transacción', value: informacionPago.descripcionPago }] : []),
    { title: 'Número de referencia', value: ticketID },
    { title: 'Dirección IP', value: informacionPagador.ipAddres },
    { title: 'Correo electrónico', value: informacionPagador.email, isExact: true },
  ];
}

function automaticPaymentText(hasFailed?: boolean) {
  if (hasFailed) return 'El pago de tu factura no quedó inscrito al pago automático.';
  if (hasFailed === undefined) {
    return 'No pudimos confirmar si el pago de tu factura quedó inscrito al pago automático. Revísalo en **Métodos de pago**.';
  }
  return 'Recuerda que el **pago de tu factura** quedó inscrito a tu pago automático.';
}

export function ResultDetails(props: ResultDetailsProps) {
  const { outcome } = props.transaction;
  return (
    <View style={styles.content}>
      <Heading {...outcome} />
      {props.checkSelectedPagoAnticipado && (
        <View style={styles.band}>
          <FormatBoldText text={automaticPaymentText(props.resultadoPagoAutomatico)} />
        </View>
      )}
      {detailsOf(props).map((detail) => (
        <ItemDetail key={detail.title} {...detail} />
      ))}
      {outcome.kind === 'STATE_SUCCESS_TRANSACTION' && (
        <Button
          text="Descargar comprobante"
          caseType="Capitalize"
          variant="outlined"
          onPress={props.onDownload}
        />
      )}
      <Button text="Finalizar" onPress={props.onFinish} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  heading: { alignItems: 'center', gap: 12, paddingVertical: 12 },
  band: { padding: 16, borderRadius: 8, backgroundColor: colors.neutralColors[100] },
});
