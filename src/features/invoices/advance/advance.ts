import { GlobalData } from '@/core/global-data';
import { totalToPay, wholePesos } from '@/core/money';
import { readAt, readList, readText, readTexts } from '@/core/read';
import { consultaValorALiquidar, consultaValorAnticipo } from '@/services/collection';
import type { InfoAnticipo, ValoresLiquidacion } from '@/services/collection-records';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord } from '@/session/records';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import { goToPayments } from '../go-to-payments';

export interface Advance {
  contract: ContractRecord;
  info: InfoAnticipo;
  /** For one month. */
  settlement: ValoresLiquidacion;
}

const DONE = '0';
const NOT_MONTHLY = '40';

function refusal(messageCode: string): Refusal {
  const { MSG_NO_ACCESS_TITLE, MSG_PERIOCIDAD_NO_MENSUAL, MSG_NO_INFO_CONSULTA_ANTICIPO_BODY } =
    GlobalData.StringConstants;
  return new Refusal(
    ModalFactories.modelRestrictAccess({
      tituloM: MSG_NO_ACCESS_TITLE,
      cuerpo:
        messageCode === NOT_MONTHLY
          ? MSG_PERIOCIDAD_NO_MENSUAL
          : MSG_NO_INFO_CONSULTA_ANTICIPO_BODY,
      onPressClose: goToPayments,
    }),
  );
}

const codeOf = (answer: unknown) => readText(readAt(answer, 'responseCabecera', 'messageCode'));

function readInfo(sent: unknown): InfoAnticipo {
  const info = readTexts(
    sent,
    'valorCuotaMes',
    'valorDescuentoComercial',
    'valorTotalCuota',
    'saldoAFavor',
    'mesInicioAnticipo',
    'totalAnexos',
    'descuentoSaldoAFavor',
    'iva',
  );
  // Throws if the price is missing: the months would be settled for nothing.
  totalToPay(info.valorTotalCuota);
  return { ...info, listaMes: readList(readAt(sent, 'listaMes')).map(readText) };
}

export async function settle(
  { idPlan }: ContractRecord,
  info: InfoAnticipo,
  cantidad: number,
): Promise<ValoresLiquidacion> {
  const { dataBody } = await consultaValorALiquidar({
    requestCabecera: { codPlan: idPlan },
    requestLiquidaAnticipo: {
      cantidadMesesAAnticipar: cantidad,
      iva: info.iva || '0',
      saldoAFavor: info.saldoAFavor || '0.00',
      totalAnexos: info.totalAnexos || '0.00',
      valorTotalCuota: info.valorTotalCuota,
    },
  });
  if (codeOf(dataBody) !== DONE) throw new Error('No se pudo liquidar');
  const settlement = readTexts(
    readAt(dataBody, 'responseLiquidaAnticipo'),
    'baseALiquidar',
    'valorIVA',
    'descuentoAnticipo',
    'netoAPagar',
    'anexo',
    'netoAPagarMenosSaldoAFavor',
  );
  totalToPay(settlement.netoAPagar);
  return { ...settlement, cantidad };
}

export async function readAdvance(): Promise<Advance> {
  const contract = ObserverContracts.contractSelected;
  const { idProduct, idPlan, numContrato, famUsr } = contract;
  const { dataBody } = await consultaValorAnticipo({
    requestCabecera: { codProducto: idProduct, codPlan: idPlan, numContrato, numFamilia: famUsr },
  });
  const messageCode = codeOf(dataBody);
  if (!messageCode) throw new Error('No se pudo consultar el anticipo');
  if (messageCode !== DONE) throw refusal(messageCode);
  const info = readInfo(readAt(dataBody, 'responseConsultaAnticipo'));
  return { contract, info, settlement: await settle(contract, info, 1) };
}

/** The member's credit counts only while it is less than the price of a month. */
export function usableCredit({ saldoAFavor, valorTotalCuota }: InfoAnticipo): number {
  const credit = wholePesos(saldoAFavor);
  return credit > 0 && credit < wholePesos(valorTotalCuota) ? credit : 0;
}
