import type { PlainRoute, RouteName } from '@/core/route-types';
import type { PagoInfo } from '@/services/payment-context';

/* What the flows hand to the checkout for Elena's contract 200100. */

const PAYER = {
  tipoDoc: 'CC',
  numDoc: '10100001',
  nombres: 'Elena Sofía',
  apellidos: 'Morales Peña',
  email: 'elena.morales@correo.test',
  telefono: '6017001122',
};

interface Flow {
  /** A saved card's, or "corresponsal"; a bank transfer without it. */
  method?: string;
  concept: string | number;
  total: number | string;
  request?: object;
  header?: object;
  data: PagoInfo['datosAdicionales'];
  onBack: RouteName;
  onClose?: PlainRoute;
}

function payment({ method, concept, total, request, header, data, onBack, onClose }: Flow) {
  const pagoInfo: PagoInfo = {
    requestBody: {
      requestCabecera: {
        canalIngreso: '5',
        codPlan: '20',
        codProducto: '10',
        idConcepto: concept,
        numContrato: '200100',
        numFamilia: '1',
        ...header,
      },
      requestRecaudoConcepto: {
        idMetodoPago: method,
        tipoMetodoPago: method ? '1' : '4',
        ivaTotal: total,
        ivaValor: 0,
        cantidad: 1,
        numUsuario: '1',
        origenPago: '2',
        pagador: PAYER,
        ...request,
      },
      valoresAdicionales: method ? [{ nombre: 'numCuotasTC', valor: 3 }] : undefined,
    },
    datosAdicionales: data,
    navigationActions: { onBack, onClose: onClose ?? 'InicioPago', fromPSE: !method },
  };
  return pagoInfo;
}

export const invoice = (method?: string) =>
  payment({
    method,
    concept: 1,
    total: '265000',
    onBack: 'DetallePago',
    data: {
      title: 'Pagar factura',
      conceptoDetalle: 'MP-PSE',
      facturaSeleccionada: {
        fechaInicioPeriodo: '01/06/2025',
        fechaFinPeriodo: '30/06/2025',
        valorPeriodo: '265000',
      },
    },
  });

export const vouchers = (method?: string) =>
  payment({
    method,
    concept: 6,
    total: 84_000,
    request: { numFamilia: '1', cantidad: 2 },
    onBack: 'ComprarVales',
    onClose: 'InicioVales',
    data: {
      title: 'Compra de vales',
      conceptoDetalle: 'FR-PIN',
      infoVales: {
        cantidadVales: 2,
        valorNeto: 80_000,
        valorIva: 4000,
        totalPagar: 84_000,
        tipoVale: 'estandar',
        categoria: null,
        tieneCategoria: true,
        numFamilia: '1',
      },
    },
  });

export const memberCards = (method?: string) => ({
  ...payment({
    method,
    concept: '11',
    total: 21_420,
    onBack: 'DetalleDuplicadoCarne',
    onClose: 'indexMyInsurance',
    data: {
      title: 'Solicitar carnés',
      conceptoDetalle: 'FR-DPC',
      isDetalleCarne: true,
      infoDuplicado: { cantidadCarnes: 1 },
    },
  }),
  flux: 'duplicadoCarne' as const,
});

/** Of a contract that is not the selected one. */
export const reactivation = () => ({
  ...payment({
    concept: 13,
    total: 512_000,
    header: { numContrato: '200500', numFamilia: '1' },
    onBack: 'ComprarReactivacion',
    data: {
      title: 'Pago reactivación de contrato',
      conceptoDetalle: 'FR-SOL',
      infoReactivacion: {
        cantidadVales: null,
        valorNeto: 0,
        valorIva: 0,
        totalPagar: 512_000,
        tipoVale: null,
        categoria: null,
        tieneCategoria: false,
      },
    },
  }),
  infoReactivacion: { compania: 'BRIMORA', nombreProducto: 'PLENO', numContrato: '200500' },
});
