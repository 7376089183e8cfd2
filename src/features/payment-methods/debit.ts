import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { inscribirTarjeta, pagoAutomaticoService } from '@/services/automatic-debit';
import { ObserverContracts } from '@/session/observer-contracts';
import { signedInPayer } from '@/session/payment-request';
import { ModalsData } from '@/shell/modals-data';
import type { PropsModal } from '@/shell/notice-types';
import { Refusal } from '@/shell/screen/access';

/** The contract itself: its number alone may belong to several families. */
export interface DebitedContract {
  producto: string;
  codigoPlan: string;
  numContrato: string;
  numFamilia: string;
}

/** Which card pays a contract, and in how many instalments each time. */
export interface DomiciliacionContrato {
  idDomicMetPago: string | number;
  idMetodoPago: string;
  cuotaCantidad: number;
}

/** The bank debits the contract each month by itself. */
const MONTHLY_DEBIT = '78';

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
  const [found] = responseConsultaDomiciliacion?.domiciliados ?? [];
  if (String(responseCabecera?.messageCode) !== '0' || !found) return undefined;
  return {
    idDomicMetPago: found.idDomicMetPago,
    idMetodoPago: String(found.idMetodoPago),
    cuotaCantidad: Number(found.numCuotas) || 1,
  };
}

/** The service wants to be asked also where there is nothing to end; what it says then is no matter. */
export async function desactivarDomiciliacion(
  idDomicMetPago?: DomiciliacionContrato['idDomicMetPago'],
): Promise<void> {
  const { tipoDoc, numDoc } = await signedInPayer();
  const { responseCabecera } = await pagoAutomaticoService('deshabilita', {
    requestDeshabilitaDomiciliacion: {
      tipoDoc,
      numDoc,
      codMotivo: '1',
      envioNotificacion: '1',
      idDomicMetPago,
      motivo: false,
    },
  });
  const hasEnded = !idDomicMetPago || String(responseCabecera?.messageCode) === '0';
  if (!hasEnded) throw new Error('El débito sigue activo');
}

/** The old debit has ended, and nobody knows whether the new one has begun. */
const UNCONFIRMED: PropsModal = {
  title: 'Revisa tu pago automático',
  content:
    'No pudimos confirmar el cambio. Mira qué tarjeta paga tu plan y, si no tiene ninguna, inscríbela de nuevo.',
  textoBtn: 'Cerrar',
};

/** Has a card pay the contract from now on. What paid it so far must have been `ended` before. */
export async function inscribirDomiciliacion(
  contract: DebitedContract,
  idMetodoPago: string,
  numCuotas: number,
  ended?: DomiciliacionContrato,
): Promise<void> {
  const header = { ...headerOf(contract), numFamilia: contract.numFamilia };
  const card = { idMetodoPago, numCuotas };
  const code = await inscribirTarjeta(header, card, await signedInPayer()).catch(() => undefined);
  if (code === '0') return;
  if (code === MONTHLY_DEBIT) throw new Refusal(ModalsData('Info', 'monthlyDebit'));
  throw ended ? new Refusal(UNCONFIRMED) : new Error('El débito no quedó inscrito');
}

export async function reportDebitChange(): Promise<void> {
  const { tipoDoc } = await signedInPayer();
  reportFirebaseEvent(FIREBASE_EVENTS.PAYMENT_AUTO_SETUP_SUCCESS, {
    description: 'Configuración de pago automático exitosa',
    contract_number: ObserverContracts.contractSelected.numContrato,
    document_type: tipoDoc,
  });
}
