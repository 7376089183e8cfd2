/*
 * Builds sample payments of several kinds for the checkout's tests. Each builder passes its own
 * data and a few details to `payment`, which adds the common request, the title and the navigation
 * of that kind. Without a `method` the payment is a bank transfer. Billing months are counted from
 * today, so a test can't expect fixed dates.
 */
import dayjs from 'dayjs';
import {
  PAYMENTS,
  type PagoInfo,
  type PaymentData,
  titled,
} from '@/shell/payments/payment-context';

/* What the flows hand to the checkout for Elena's contract 200100. */

const PAYER = {
  tipoDoc: 'CC',
  numDoc: '10100001',
  nombres: 'Elena Sofía',
  apellidos: 'Morales Peña',
  email: 'elena.morales@correo.test',
  telefono: '6017001122',
};

interface Details {
  /** The id of a saved card, or "corresponsal". Without it, a bank transfer pays. */
  method?: string;
  /**
   * Number or text, as the flows differ: the bill has concept 1 and total '265000', the cards have
   * '11' and 21_420.
   */
  concept: string | number;
  total: number | string;
  request?: object;
  header?: object;
  /** The number of the request that is paid for, if it is one. */
  order?: string;
}

/**
 * `Kind` ties the data to the kind, so the compiler refuses the data of one purchase under the
 * name of another.
 */
function payment<Kind extends keyof PaymentData>(
  kind: Kind,
  data: PaymentData[Kind],
  { method, concept, total, request, header, order }: Details,
): PagoInfo<Kind> {
  const { onBack, onClose } = PAYMENTS[kind];
  // Instalments go only with a `method`, the request's number only with an `order`. If both are
  // missing, the property is left out below instead of being sent as an empty list.
  const valoresAdicionales = [
    ...(method ? [{ nombre: 'numCuotasTC', valor: 3 }] : []),
    ...(order ? [{ nombre: 'numSolicitud', valor: order }] : []),
  ];
  // `header` and `request` are spread last so that they win over the defaults: a reactivation
  // replaces contract 200100 with 200500, and vouchers replace the quantity 1 with 2. `method`
  // decides three fields at once: the method's id, its type and `fromPSE`.
  return {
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
      ...(valoresAdicionales.length > 0 && { valoresAdicionales }),
    },
    datosAdicionales: titled(kind, data),
    navigationActions: { onBack, onClose, fromPSE: !method },
  };
}

/** Her oldest unpaid month, unless said. */
export const invoice = (method?: string, monthsAgo = 2) => {
  // In May, two months ago gives March, so the period runs from 01/03 to 31/03.
  const month = dayjs().subtract(monthsAgo, 'month');
  const facturaSeleccionada = {
    fechaInicioPeriodo: month.startOf('month').format('DD/MM/YYYY'),
    fechaFinPeriodo: month.endOf('month').format('DD/MM/YYYY'),
    valorPeriodo: '265000',
    ivaValor: '0',
  };
  const data = { facturaSeleccionada, mostrarCheckPagoAutomatico: true };
  return payment('bill', data, { method, concept: 1, total: '265000' });
};

/** The next month. */
export const advance = (method?: string) => {
  // `month()` counts from 0, hence the 1 added at the end: in December the next month is January,
  // 0, which gives '1'.
  const infoAnticipo = {
    valorCuotaMes: '250000.00',
    valorTotalCuota: '265000.00',
    listaMes: [],
    mesInicioAnticipo: String(dayjs().add(1, 'month').month() + 1),
  };
  // The amounts fit together: 252380.95 plus 12619.05 of tax makes 265000.00, and without the
  // 15000.00 of `anexo` 250000.00 remain. Change them together, along with `infoAnticipo` and the
  // total.
  const valoresLiquidacion = {
    cantidad: 1,
    baseALiquidar: '252380.95',
    valorIVA: '12619.05',
    descuentoAnticipo: '0.00',
    netoAPagar: '265000.00',
    anexo: '15000.00',
    netoAPagarMenosSaldoAFavor: '250000.00',
  };
  const data = { infoAnticipo, valoresLiquidacion };
  return payment('advance', data, { method, concept: 10, total: 265_000 });
};

/** Somebody joins her contract: the payment is known by the request's number. */
export const inclusion = (method?: string) => {
  const infoInclusion = { solicitud: '4567', valor: '120000', nombrePlan: 'BRIMORA PLENO' };
  // The order repeats `solicitud`, so that the request and the data name the same number.
  const details = { method, concept: 5, total: '120000', order: '4567' };
  return payment('inclusion', { infoInclusion }, details);
};

export const vouchers = (method?: string) => {
  // 80_000 plus 4000 of tax is the 84_000 that is also passed as total.
  const infoVales = {
    cantidadVales: 2,
    valorNeto: 80_000,
    valorIva: 4000,
    totalPagar: 84_000,
    tipoVale: 'estandar',
    categoria: null,
    tieneCategoria: true,
    numFamilia: '1',
  };
  const request = { numFamilia: '1', cantidad: 2 };
  return payment('vouchers', { infoVales }, { method, concept: 6, total: 84_000, request });
};

export const memberCards = (method?: string) => {
  const data = { infoDuplicado: { cantidadCarnes: 1 } };
  return payment('cards', data, { method, concept: '11', total: 21_420 });
};

/** Of a contract that is not the selected one. */
export const reactivation = () => {
  // The contract stands in the header and in the data; both must name the same one.
  const header = { numContrato: '200500', numFamilia: '1' };
  const infoReactivacion = { compania: 'BRIMORA', nombreProducto: 'PLENO', numContrato: '200500' };
  return payment('reactivation', { infoReactivacion }, { concept: 13, total: 210_000, header });
};
