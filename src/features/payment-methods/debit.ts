import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { inscribirTarjeta, pagoAutomaticoService } from '@/services/automatic-debit';
import { ObserverContracts } from '@/session/observer-contracts';
import { signedInPayer } from '@/session/payer-and-header';

/** The contract itself: its number alone may belong to several families. */
export interface DebitedContract {
  producto: string;
  codigoPlan: string;
  numContrato: string;
  numFamilia: string;
}

/** Which card pays a contract, and in how many instalments each time. */
export interface DebitTerms {
  idMetodoPago: string;
  cuotaCantidad: number;
}

export interface DomiciliacionContrato extends DebitTerms {
  idDomicMetPago: string | number;
}

/** What the service answers when it has done what it was asked for. */
export const DONE = '0';

export function selectedContract(): DebitedContract {
  const { idProduct, idPlan, numContrato, famUsr } = ObserverContracts.contractSelected;
  return { producto: idProduct, codigoPlan: idPlan, numContrato, numFamilia: famUsr };
}

const headerOf = ({ producto, codigoPlan, numContrato }: DebitedContract) => ({
  codPlan: codigoPlan,
  codProducto: producto,
  numContrato,
});

export async function consultarDomiciliacion(
  contract: DebitedContract,
): Promise<DomiciliacionContrato | undefined> {
  const { responseCabecera, responseConsultaDomiciliacion } = await pagoAutomaticoService(
    'consultar',
    { requestCabecera: { ...headerOf(contract), numSolicitudContrato: contract.numFamilia } },
  );
  const [found] = responseConsultaDomiciliacion.domiciliados;
  if (responseCabecera.messageCode !== DONE || !found) return undefined;
  return {
    idDomicMetPago: found.idDomicMetPago,
    idMetodoPago: found.idMetodoPago,
    cuotaCantidad: Number(found.numCuotas) || 1,
  };
}

/** Answers the service's code, as the next one does: "0" when it is done, nothing without an answer. */
export async function desactivarDomiciliacion(idDomicMetPago?: string | number): Promise<string> {
  const { tipoDoc, numDoc } = await signedInPayer();
  const requestDeshabilitaDomiciliacion = {
    tipoDoc,
    numDoc,
    codMotivo: '1',
    envioNotificacion: '1',
    idDomicMetPago,
    motivo: false,
  } as const;
  return pagoAutomaticoService('deshabilita', { requestDeshabilitaDomiciliacion }).then(
    ({ responseCabecera }) => responseCabecera.messageCode,
    () => '',
  );
}

export async function inscribirDomiciliacion(
  contract: DebitedContract,
  { idMetodoPago, cuotaCantidad }: DebitTerms,
): Promise<string> {
  const header = { ...headerOf(contract), numFamilia: contract.numFamilia };
  const card = { idMetodoPago, numCuotas: cuotaCantidad };
  return inscribirTarjeta(header, card, await signedInPayer()).catch(() => '');
}

export async function reportDebitChange(): Promise<void> {
  const { tipoDoc } = await signedInPayer();
  reportFirebaseEvent(FIREBASE_EVENTS.PAYMENT_AUTO_SETUP_SUCCESS, {
    description: 'Configuración de pago automático exitosa',
    contract_number: ObserverContracts.contractSelected.numContrato,
    document_type: tipoDoc,
  });
}
