import { formatMoney } from '@/core/money';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import type { PagoInfo } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { type Flow, flowOf } from '../flow';
import type { Detail } from '../item-detail';

type Amount = number | string | undefined;
type Row = [title: string, value?: string | number];

const money = (title: string, amount: Amount): Row => [title, formatMoney(amount)];

/** The contract that is paid for; another one may have been selected since. */
function planName({ requestBody }: PagoInfo): string | undefined {
  const { numContrato, numFamilia } = requestBody.requestCabecera;
  const isPaid = (one: { numContrato: string; famUsr: string }) =>
    one.numContrato === numContrato && one.famUsr === numFamilia;
  return ObserverContracts.contracts.find(isPaid)?.namePlan;
}

const ROWS: Record<Flow, (pagoInfo: PagoInfo) => { rows: Row[]; total: Amount }> = {
  facturaSeleccionada(pagoInfo) {
    const { facturaSeleccionada: bill } = pagoInfo.datosAdicionales;
    return {
      rows: [
        ['Periodo de facturación', `${bill?.fechaInicioPeriodo} - ${bill?.fechaFinPeriodo}`],
        ['Número de contrato', pagoInfo.requestBody.requestCabecera.numContrato],
        ['Nombre del Plan', planName(pagoInfo)],
      ],
      total: bill?.valorPeriodo,
    };
  },
  newContractData({ datosAdicionales: { newContractData } }) {
    return {
      rows: [
        ['Número de contrato', ObserverContracts.contractSelected.numContrato],
        ['Nombre del Plan', newContractData?.tipoSolicitud],
        ['Número de Solicitud', newContractData?.numSolicitud],
      ],
      total: newContractData?.ivaTotal,
    };
  },
  infoInclusion({ datosAdicionales: { infoInclusion, datosCompra } }) {
    return {
      rows: [
        ['Número de contrato', datosCompra?.numContrato],
        ['Nombre del Plan', infoInclusion?.nombrePlan],
        ['Número de Solicitud', infoInclusion?.solicitud],
      ],
      total: infoInclusion?.valor,
    };
  },
  infoAnticipo({ datosAdicionales: { datosCompra } }) {
    return {
      rows: [['Número de contrato', datosCompra?.numContrato]],
      total: datosCompra?.valorTotal,
    };
  },
  infoDuplicado({ requestBody, datosAdicionales: { infoDuplicado } }) {
    const { valorNeto, ivaValor, ivaTotal } = requestBody.requestRecaudoConcepto;
    return {
      rows: [
        ['Número de Contrato', requestBody.requestCabecera.numContrato],
        ['Total carnés', infoDuplicado?.cantidadCarnes],
        money('Valor Neto', valorNeto),
        money('Valor IVA', ivaValor),
      ],
      total: ivaTotal,
    };
  },
  infoReactivacion({ infoReactivacion: contract, datosAdicionales }) {
    return {
      rows: [
        ['Compañía', contract?.compania],
        ['Producto', contract?.nombreProducto],
        ['Contrato No.', contract?.numContrato],
      ],
      total: datosAdicionales.infoReactivacion?.totalPagar,
    };
  },
  infoVales({ requestBody, datosAdicionales: { infoVales } }) {
    const { tieneCategoria, tipoVale = '' } = infoVales ?? {};
    const kind = tipoVale === 'estandar' ? 'General' : convertFirstUpperAndLowerCase(tipoVale);
    return {
      rows: [
        ['Contrato No.', requestBody.requestCabecera.numContrato],
        ...(tieneCategoria && tipoVale ? [['Tipo de vale', kind] as Row] : []),
        ['Cantidad de vales a comprar', infoVales?.cantidadVales],
        money('Valor Neto', infoVales?.valorNeto),
        money('Valor IVA', infoVales?.valorIva),
      ],
      total: infoVales?.totalPagar,
    };
  },
};

/** What the member is about to pay, and for what. */
export function summaryOf(pagoInfo: PagoInfo): Detail[] {
  const { rows, total } = ROWS[flowOf(pagoInfo)](pagoInfo);
  return [
    ...rows.map(([title, value]) => ({ title, value })),
    { title: 'Total a pagar', value: formatMoney(total), isTotal: true },
  ];
}
