import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { consultarDomiciliacion, DONE, inscribirTarjeta } from '@/services/automatic-debit';
import type {
  PreventaConceptoRequest,
  RecaudoConceptoRequest,
} from '@/services/collection-records';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { payerOf } from '@/session/payer-and-header';
import type { PersonaRecord } from '@/session/records';
import { kindOf, type PagoInfo } from '@/shell/payments/payment-context';
import { isState } from '../transaction-states';
import { respuestaTransaccionesPendientes } from './pending-transactions';

const READABLE_CODES = ['0', '1'];

/** How many payments for the same thing are under way, whatever the way to pay. */
export async function countPending({ requestBody, datosAdicionales }: PagoInfo): Promise<number> {
  const { codProducto, codPlan, numContrato } = requestBody.requestCabecera;
  const { numFamilia } = requestBody.requestRecaudoConcepto;
  const reference =
    'infoInclusion' in datosAdicionales ? datosAdicionales.infoInclusion.solicitud : numContrato;
  const { resultado, transacciones } = await respuestaTransaccionesPendientes({
    producto: codProducto,
    plan: codPlan,
    numeroReferencia: numFamilia ? `${reference}-${numFamilia}` : reference,
    conceptoRecaudo: datosAdicionales.conceptoDetalle,
  });
  if (!READABLE_CODES.includes(resultado.codigoRespuesta)) return 0;
  return transacciones.filter(({ estado }) => isState(estado, 'STATE_PENDING_TRANSACTION')).length;
}

async function payerNow({ requestBody }: PagoInfo, persona: PersonaRecord) {
  const { pagador } = requestBody.requestRecaudoConcepto;
  if (!pagador) throw new Error('Falta quien paga');
  return {
    ...pagador,
    telefono: pagador.telefono || (persona.personaNatural.datosBasicos.celular ?? ''),
    direccionIp: await obtenerIpEnSesion(),
  };
}

/** The charge of a saved card. Only vouchers have a category, and not all of them. */
export async function chargeRequest(
  pagoInfo: PagoInfo,
  persona: PersonaRecord,
): Promise<RecaudoConceptoRequest> {
  const { requestBody } = pagoInfo;
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  return {
    requestCabecera: requestBody.requestCabecera,
    requestRecaudoConcepto: {
      ...(kindOf(pagoInfo) !== 'vouchers' && { categoria: null }),
      ...requestBody.requestRecaudoConcepto,
      pagador: await payerNow(pagoInfo, persona),
    },
    valoresAdicionales: [
      ...(requestBody.valoresAdicionales ?? []),
      { nombre: 'tipoDocumento', valor: tipoIdentificacion },
      { nombre: 'numeroDocumento', valor: numIdentificacion },
    ],
  };
}

export async function presaleRequest(
  pagoInfo: PagoInfo,
  persona: PersonaRecord,
): Promise<PreventaConceptoRequest> {
  const { requestBody } = pagoInfo;
  const { cantidad, numUsuario, categoria = null } = requestBody.requestRecaudoConcepto;
  return {
    requestCabecera: { ...requestBody.requestCabecera, canalIngreso: '9' },
    requestPreventaConcepto: {
      cantidad,
      numUsuario,
      origenPago: '5',
      tipoMetodoPago: '4',
      telefono: persona.personaNatural.datosBasicos.celular ?? '',
      categoria,
      pagador: await payerNow(pagoInfo, persona),
    },
  };
}

/**
 * Has the card pay this contract from now on, unless one does so already. Fails when nobody can say
 * what pays it: a second debit would take the money twice.
 */
export async function enrolCard(
  { requestBody }: PagoInfo,
  persona: PersonaRecord,
  mail?: string,
): Promise<boolean> {
  const { requestCabecera, requestRecaudoConcepto, valoresAdicionales } = requestBody;
  const { codProducto, codPlan, numContrato, numFamilia } = requestCabecera;
  const contract = { producto: codProducto, codigoPlan: codPlan, numContrato, numFamilia };
  if (await consultarDomiciliacion(contract)) return true;
  const card = {
    idMetodoPago: requestRecaudoConcepto.idMetodoPago ?? '',
    cuotaCantidad: Number(valoresAdicionales?.[0]?.valor ?? 1),
  };
  const payer = payerOf(persona);
  const code = await inscribirTarjeta(contract, card, { ...payer, email: mail || payer.email });
  if (code !== DONE) return false;
  reportFirebaseEvent(FIREBASE_EVENTS.ACTIVATE_AUTOMATIC_PAYMENT, {
    description: 'Usuario activó pago automático',
  });
  return true;
}
