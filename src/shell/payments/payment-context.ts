import type { PlainRoute, RouteName } from '@/core/route-types';
import type {
  InfoAnticipo,
  Pagador,
  RecaudoConceptoRequest,
  StatementPeriod,
  ValoresLiquidacion,
} from '@/services/collection-records';

/** A way to pay, as every payment screen offers it. */
export interface MetodoPagoOption {
  /** The saved card's, "pse" or "corresponsal". */
  id: string;
  /** The brand, or how the name of a fixed option begins. */
  typeCard: string;
  /** The last four digits, or the rest of that name. */
  numCard: string;
  isSelected: boolean;
  codFranquicia: string;
}

interface InfoInclusion {
  /** The request's number and what is paid for it, as the member typed them. */
  solicitud: string;
  valor: string;
  nombrePlan: string;
}

interface NewContractData {
  numSolicitud: string;
  idProduct: string;
  idPlan: string;
  compania: string;
  tipoSolicitud: string;
  ivaValor: number | string;
  ivaTotal: number | string;
}

export interface InfoVales {
  cantidadVales: number;
  valorNeto: number;
  valorIva: number;
  totalPagar: number;
  /** Absent from a bank transfer, like the next one. */
  numCuotas?: number;
  /** The saved card's, or "corresponsal". */
  idMetodoPago?: string;
  /** "estandar" for the general voucher. */
  tipoVale: string;
  categoria: string | null;
  tieneCategoria: boolean;
  numFamilia?: string | number;
}

/** What is paid for: each payment of the application is one of these. */
export interface PaymentData {
  bill: {
    facturaSeleccionada: Pick<
      StatementPeriod,
      'fechaInicioPeriodo' | 'fechaFinPeriodo' | 'valorPeriodo' | 'ivaValor'
    >;
    mostrarCheckPagoAutomatico: boolean;
  };
  advance: { infoAnticipo: InfoAnticipo; valoresLiquidacion: ValoresLiquidacion };
  inclusion: { infoInclusion: InfoInclusion };
  newContract: { newContractData: NewContractData };
  /** The contract that is to live again. */
  reactivation: {
    infoReactivacion: { compania: string; nombreProducto: string; numContrato: string };
  };
  cards: { infoDuplicado: { cantidadCarnes: number } };
  vouchers: { infoVales: InfoVales };
}

export type PaymentKind = keyof PaymentData;

interface PaymentFacts {
  /** Tells the kinds apart, and the analytics count by it: it can't be reworded. */
  title: string;
  /** The concept under which pending transactions are looked for. */
  conceptoDetalle: string;
  /** Where the member chooses how to pay. */
  onBack: RouteName;
  /** The home of the flow, where failures lead. */
  onClose: PlainRoute;
  /** Where the member sees what he has bought, if anywhere in the application. */
  showsIn?: string;
  /** Only an adult may buy it: the checkout always asks who pays. */
  needsAdult?: true;
  /** What the checkout's routes call it. */
  flux?: 'vales' | 'reactivacion';
}

/** These payments show before the next one for the same request, once its number has been typed. */
const REQUEST_PAYMENTS = 'los pagos de tu solicitud, que verás al escribir su número,';

export const PAYMENTS: Record<PaymentKind, PaymentFacts> = {
  bill: {
    title: 'Pagar factura',
    conceptoDetalle: 'MP-PSE',
    onBack: 'DetallePago',
    onClose: 'InicioPago',
    showsIn: 'tu historial de pagos',
  },
  advance: {
    title: 'Pago Anticipado',
    conceptoDetalle: 'FR-ANT',
    onBack: 'DetallePagoAnticipado',
    onClose: 'InicioPago',
  },
  inclusion: {
    title: 'Pago inclusión beneficiario',
    conceptoDetalle: 'FR-SOL',
    onBack: 'DetallePagoInclusion',
    onClose: 'InicioPago',
    showsIn: REQUEST_PAYMENTS,
  },
  newContract: {
    title: 'Pago de contrato nuevo',
    conceptoDetalle: 'FR-SOL',
    onBack: 'detallePagoContratoNuevo',
    onClose: 'InicioPago',
    showsIn: REQUEST_PAYMENTS,
  },
  reactivation: {
    title: 'Pago reactivación de contrato',
    conceptoDetalle: 'FR-SOL',
    onBack: 'ComprarReactivacion',
    onClose: 'InicioPago',
    flux: 'reactivacion',
  },
  cards: {
    title: 'Solicitar carnés',
    conceptoDetalle: 'FR-DPC',
    onBack: 'DetalleDuplicadoCarne',
    onClose: 'indexMyInsurance',
    needsAdult: true,
  },
  vouchers: {
    title: 'Compra de vales',
    conceptoDetalle: 'FR-PIN',
    onBack: 'ComprarVales',
    onClose: 'InicioVales',
    showsIn: 'tus vales disponibles',
    needsAdult: true,
    flux: 'vales',
  },
};

/** What every payment hands to the checkout, and each of its screens to the next. */
export interface PagoInfo<Kind extends PaymentKind = PaymentKind> {
  requestBody: RecaudoConceptoRequest;
  datosAdicionales: Pick<PaymentFacts, 'title' | 'conceptoDetalle'> & PaymentData[Kind];
  navigationActions: { onBack: RouteName; onClose: PlainRoute; fromPSE: boolean };
}

export function titled<Kind extends PaymentKind>(
  kind: Kind,
  data: PaymentData[Kind],
): PagoInfo<Kind>['datosAdicionales'] {
  const { title, conceptoDetalle } = PAYMENTS[kind];
  return { title, conceptoDetalle, ...data };
}

export function kindOf({ datosAdicionales: { title } }: PagoInfo): PaymentKind {
  const kinds = Object.keys(PAYMENTS) as PaymentKind[];
  const kind = kinds.find((one) => PAYMENTS[one].title === title);
  if (!kind) throw new Error(`Ningún pago se llama "${title}"`);
  return kind;
}

export const factsOf = (pagoInfo: PagoInfo): PaymentFacts => PAYMENTS[kindOf(pagoInfo)];

/** The parameters of the screens on the way to the checkout: there is no request yet. */
export interface PaymentStartParams<Kind extends PaymentKind> {
  pagoInfo: Pick<PagoInfo<Kind>, 'datosAdicionales'>;
}

export const startParams = <Kind extends PaymentKind>(
  kind: Kind,
  data: PaymentData[Kind],
): PaymentStartParams<Kind> => ({ pagoInfo: { datosAdicionales: titled(kind, data) } });

/** The parameters of the checkout's routes. */
export interface CheckoutRouteParams {
  pagoInfo: PagoInfo;
  flux?: PaymentFacts['flux'];
  /** The member wants this card to pay the contract from now on. */
  checkSelectedPagoAnticipado?: boolean;
  datosCorrespondecia?: { numeroCelularContrato?: string; mailContrato?: string };
  /** What the payer form begins with, when the member has filled it before. */
  datosPagadorPse?: DatosPagadorPse;
}

/** The payer form, as it is kept on the phone. */
export interface DatosPagadorPse
  extends Pick<Pagador, 'nombres' | 'apellidos' | 'email' | 'telefono'> {
  labelTipoDocumento: string;
  identificacion: string;
  tipoDocumento: string;
}
