import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Divider } from '@/kit/divider/divider';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Container } from '@/shell/container/container';
import { DetailsButton } from '@/shell/lists/details-button';
import { Pager } from '@/shell/lists/pager';
import { navigationRef } from '@/shell/navigation';
import { withParams } from '@/shell/screen/with-params';
import { choosePatient, type PatientParams, PatientTitle } from '../patient';
import {
  ChangeLink,
  Field,
  isExpired,
  type ServiceProps,
  StateChip,
  shownDay,
  Validity,
} from './authorization-parts';
import { type AuthorizationCardData, stateLabel } from './service-groups';

const PER_PAGE = 10;

export interface AuthorisationDetailParams extends PatientParams {
  group: AuthorizationCardData[];
}

/** All authorisations that the patient has for one service. */
function ServiceDetail({ userSel, totalAceptados, group }: AuthorisationDetailParams) {
  return (
    <Container
      subHeader={<PatientTitle title="Consultar autorizaciones" patient={userSel} />}
      chanceUsers={Number(totalAceptados) !== 1}
      onPressChanceUsers={() => navigationRef.navigate('Microfront')}
      isButtom
      onPress={navigationRef.goBack}
    >
      <Pager
        data={group}
        numItems={PER_PAGE}
        renderPagination={group.length > PER_PAGE}
        renderItem={({ item }) => (
          <CardDetalleAutorizacion
            service={item}
            patient={{ userSel, totalAceptados }}
            isAlone={group.length === 1}
          />
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            <Text>Servicio</Text>
            <Text variant="h3" bold role="heading" caseType="Capitalize">
              {group[0].descripcionServicio || '-'}
            </Text>
          </View>
        }
      />
    </Container>
  );
}

export const DetalleAutorizacion = withParams<'detalleAutorizacion'>(
  'group',
  () => choosePatient('consultar'),
  ServiceDetail,
);

interface CardProps extends ServiceProps {
  /** The only authorisation for its service is open from the start. */
  isAlone: boolean;
}

function CardDetalleAutorizacion({ service, patient, isAlone }: CardProps) {
  const [isOpen, setOpen] = useState(isAlone);
  const { error } = useTheme().colors.semanticColors;
  const amount = `valor de pago: ${formatMoney(service.valorPago)}`;
  return (
    <Card style={styles.card}>
      <CardContent style={styles.content}>
        <View style={styles.row}>
          <StateChip service={service} />
          {isExpired(service) && (
            <View accessible role="img" aria-label="Autorización vencida">
              <Icon type="regular" name="Circleexclamation" width={20} height={20} fill={error} />
            </View>
          )}
        </View>
        <View style={styles.row}>
          <Field bold label="Número de solicitud" value={service.numeroAutorizacion} />
          {!isAlone && stateLabel(service) === 'Autorizada' && (
            <DetailsButton
              aria-label={`Detalles de la solicitud ${service.numeroAutorizacion}`}
              isOpen={isOpen}
              onChange={setOpen}
            />
          )}
        </View>
        <Field label="Valor de pago" value={amount} caseType="Capitalize" />
        <Field label="Tipo de pago" value={service.tipoPago} caseType="Capitalize" />
        {isOpen && <Details service={service} patient={patient} />}
      </CardContent>
    </Card>
  );
}

function Details({ service, patient }: ServiceProps) {
  const { prestador, observacion, bilateralidad } = service;
  const rows = (fields: [string, string][]) =>
    fields.map(([label, value]) => (
      <Field key={label} label={label} value={value} caseType="Capitalize" />
    ));
  return (
    <>
      <Divider isPale />
      <Field label="Fecha de autorización" value={service.fechaAprobacion} />
      <Field label="Fecha de Vigencia" value={shownDay(service.fechaVigencia)}>
        <Validity service={service} />
      </Field>
      <ChangeLink service={service} patient={patient} />
      {rows([['Plan', service.plan]])}
      <Divider isPale />
      {rows([
        ['Prestador que ordena', prestador.nombrePrestadorOrdena],
        ['Dirección ', prestador.direccionPrestadorOrdena],
        ['Teléfono:', prestador.telefonoPrestadorOrdena],
      ])}
      <Divider isPale />
      {rows([
        ['Prestador que practica', prestador.nombrePrestadorPractica],
        ['Dirección ', prestador.direccionPrestadorPractica],
        ['Teléfono', prestador.telefonoPrestadorPractica],
      ])}
      <Divider isPale />
      <Field
        label="Detalle de la autorización"
        value={bilateralidad && `Bilateralidad: ${bilateralidad}`}
        unknown=""
        caseType="Capitalize"
      />
      {rows([['Observaciones', observacion.observacion]])}
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingTop: 24, paddingBottom: 8 },
  card: { marginVertical: 8 },
  content: { gap: 12, padding: 20 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
});
