import { formatMoney } from '@/core/money';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { ObserverContracts } from '@/session/observer-contracts';
import { kindOf, type PagoInfo, type PaymentKind } from '@/shell/payments/payment-context';
import type { Detail } from '../item-detail';
import { paidContract } from '../paid-contract';

type Row = [title: string, value?: string | number];

const ROWS: { [Kind in PaymentKind]: (payment: PagoInfo<Kind>) => Row[] } = {
  bill(payment) {
    const { fechaInicioPeriodo, fechaFinPeriodo } = payment.datosAdicionales.facturaSeleccionada;
    return [
      ['Periodo de facturación', `${fechaInicioPeriodo} - ${fechaFinPeriodo}`],
      ['Número de contrato', payment.requestBody.requestCabecera.numContrato],
      ['Nombre del Plan', paidContract(payment)?.namePlan],
    ];
  },
  advance: ({ requestBody }) => [['Número de contrato', requestBody.requestCabecera.numContrato]],
  inclusion: ({ requestBody, datosAdicionales: { infoInclusion } }) => [
    ['Número de contrato', requestBody.requestCabecera.numContrato],
    ['Nombre del Plan', infoInclusion.nombrePlan],
    ['Número de Solicitud', infoInclusion.solicitud],
  ],
  newContract: ({ datosAdicionales: { newContractData } }) => [
    ['Número de contrato', ObserverContracts.contractSelected.numContrato],
    ['Nombre del Plan', newContractData.tipoSolicitud],
    ['Número de Solicitud', newContractData.numSolicitud],
  ],
  reactivation: ({ datosAdicionales: { infoReactivacion } }) => [
    ['Compañía', infoReactivacion.compania],
    ['Producto', infoReactivacion.nombreProducto],
    ['Contrato No.', infoReactivacion.numContrato],
  ],
  cards({ requestBody, datosAdicionales }) {
    const { valorNeto, ivaValor } = requestBody.requestRecaudoConcepto;
    return [
      ['Número de Contrato', requestBody.requestCabecera.numContrato],
      ['Total carnés', datosAdicionales.infoDuplicado.cantidadCarnes],
      ['Valor Neto', formatMoney(valorNeto)],
      ['Valor IVA', formatMoney(ivaValor)],
    ];
  },
  vouchers({ requestBody, datosAdicionales: { infoVales } }) {
    const { tieneCategoria, tipoVale, cantidadVales, valorNeto, valorIva } = infoVales;
    const type = tipoVale === 'estandar' ? 'General' : convertFirstUpperAndLowerCase(tipoVale);
    return [
      ['Contrato No.', requestBody.requestCabecera.numContrato],
      ...(tieneCategoria && tipoVale ? [['Tipo de vale', type] as Row] : []),
      ['Cantidad de vales a comprar', cantidadVales],
      ['Valor Neto', formatMoney(valorNeto)],
      ['Valor IVA', formatMoney(valorIva)],
    ];
  },
};

/** What the member is about to pay, and for what. The total is the very one that will be charged. */
export function summaryOf(pagoInfo: PagoInfo): Detail[] {
  const rowsOf = ROWS[kindOf(pagoInfo)] as (payment: PagoInfo) => Row[];
  const { ivaTotal } = pagoInfo.requestBody.requestRecaudoConcepto;
  return [
    ...rowsOf(pagoInfo).map(([title, value]) => ({ title, value })),
    { title: 'Total a pagar', value: formatMoney(ivaTotal), isTotal: true },
  ];
}
