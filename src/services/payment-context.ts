import type { PlainRoute, RouteName } from '@/core/route-types';
import type { Pagador, RecaudoConceptoRequest } from './collection-records';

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

export interface NewContractData {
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

/** Each flow brings its own block; the checkout tells the flows apart by it. */
interface FlowBlocks {
  facturaSeleccionada?: {
    fechaInicioPeriodo: string;
    fechaFinPeriodo: string;
    /** The total. */
    valorPeriodo: number | string;
  };
  mostrarCheckPagoAutomatico?: boolean;
  /** Of an inclusion or an advance payment. */
  datosCompra?: { numContrato: string; valorTotal: number | string };
  infoInclusion?: { solicitud: string; valor: number | string; nombrePlan: string };
  infoAnticipo?: object;
  newContractData?: NewContractData;
  infoReactivacion?: {
    cantidadVales: null;
    valorNeto: number;
    valorIva: number | string;
    totalPagar: number | string;
    tipoVale: null;
    categoria: null;
    tieneCategoria: false;
  };
  isDetalleCarne?: true;
  infoDuplicado?: { cantidadCarnes: number };
  infoVales?: InfoVales;
}

/** What every payment hands to the checkout, and each of its screens to the next. */
export interface PagoInfo {
  requestBody: RecaudoConceptoRequest;
  datosAdicionales: FlowBlocks & {
    /** Readers compare it, and the analytics count by it: it can't be reworded. */
    title: string;
    /** The concept under which pending transactions are looked for. */
    conceptoDetalle: 'MP-PSE' | 'FR-ANT' | 'FR-SOL' | 'FR-DPC' | 'FR-PIN';
  };
  navigationActions: {
    /** The route of the screen that prepared the payment. */
    onBack: RouteName;
    /** The home of the flow, where failures lead. */
    onClose: PlainRoute;
    fromPSE: boolean;
  };
  /** The other flows with a name have it beside this record. */
  flux?: 'duplicadoCarne';
  /** The contract that is to live again. */
  infoReactivacion?: { compania: string; nombreProducto: string; numContrato: string };
}

/** The parameters of the checkout's routes. */
export interface CheckoutRouteParams {
  pagoInfo: PagoInfo;
  flux?: 'vales' | 'reactivacion';
  tieneCategoria?: boolean;
  categoria?: string | null;
  tipoVale?: string;
  /** The payer form has been filled. */
  pse?: true;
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
