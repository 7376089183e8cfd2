import { readDate } from '@/core/dates';
import { consultarAbonosSolicitud, type RequestPayment } from './request-payments';

const when = ({ fechaPago }: RequestPayment) => readDate(fechaPago)?.valueOf() ?? 0;

/** What has been paid for a request so far, the latest payment first. */
export async function readPayments(numSolicitud: string): Promise<RequestPayment[]> {
  const { 'Pagos Realizados': made } = await consultarAbonosSolicitud(numSolicitud);
  return made.Solicitudes.sort((one, other) => when(other) - when(one));
}
