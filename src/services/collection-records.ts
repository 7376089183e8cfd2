import type { AddressPart } from './address';

/* What the collection services are sent and what they answer, under their own names. */

interface CollectionHeader {
  canalIngreso: string;
  codPlan: string;
  codProducto: string;
  /** What is to be paid. */
  idConcepto: string | number;
  numContrato: string;
  numFamilia: string;
}

export interface ConceptQuery {
  requestCabecera: CollectionHeader;
  requestConsultaConcepto?: {
    ciudad?: string;
    numDoc?: string;
    numReferenciaPago?: string;
    tipoDoc?: string | number;
  };
}

/** A month that a contract is billed for; the amounts are texts. */
export interface StatementPeriod {
  fechaInicioPeriodo: string;
  fechaFinPeriodo: string;
  saldoAnterior: string;
  saldoAFecha: string;
  valorPeriodo: string;
  ivaValor: string;
}

export interface UnitPrice {
  valorBase: number;
  valorIVA: number;
  valorTotal: number;
}

export type SentPrice = Record<keyof UnitPrice, string | number>;

/** Each concept has its own block. */
export interface ConceptAnswer {
  /** "0" is success. */
  responseCabecera: { messageCode: string };
  /** Amounts as they came: the number 0 says something else than the text. */
  responseConsultaventa?: SentPrice & {
    requierePin: string | number;
    /** Of vouchers: the special ones have a price of their own. */
    categorias: (SentPrice & { categoria: string })[];
  };
  responseConsultaCartera?: {
    estadoCuenta: StatementPeriod[];
    /** What the bill covers, where it covers more than a month. */
    facturacionNoMensual?: { fechaInicioPerFact: string; fechaFinPerFact: string };
    numFactura: string;
  };
}

export interface Pagador {
  tipoDoc: string;
  numDoc: string;
  nombres: string;
  apellidos: string;
  email: string;
  telefono: string;
  direccionIp?: string;
}

export interface RecaudoConceptoRequest {
  requestCabecera: CollectionHeader;
  requestRecaudoConcepto: {
    /** The saved card, with card payments. */
    idMetodoPago?: string | null;
    /** "1" card, "2" or "4" bank transfer. */
    tipoMetodoPago: string;
    /** The total to pay. */
    ivaTotal: number | string;
    ivaValor: number | string;
    valorNeto?: number;
    cantidad?: number;
    numUsuario: string;
    origenPago: string;
    ciudad?: string;
    categoria?: string | null;
    numFamilia?: string | number;
    pagador?: Pagador;
  };
  /** Their order counts. */
  valoresAdicionales?: { nombre: string; valor: string | number }[];
}

export interface CollectionAnswer {
  responseCabecera: { messageCode: string; message: string };
  /** Null when the payment was refused; nothing when the answer doesn't say. */
  responseRecaudoConcepto?: { idTransRecaudo: string } | null;
  /** First the receipt's number, or the address of the bank's page. */
  valoresAdicionales: { valor: string }[];
}

export interface PreventaConceptoRequest {
  requestCabecera: CollectionHeader;
  requestPreventaConcepto: {
    cantidad?: number;
    numUsuario: string;
    origenPago: string;
    tipoMetodoPago: string;
    telefono: string;
    categoria: string | null;
    pagador: Pagador;
  };
}

export interface PresaleAnswer {
  /** "0" is success. */
  messageCode: string;
  /** What the member tells the cashier. */
  convenio: string;
  numReferenciaPago: string;
}

export interface TransactionState {
  informacionPago: {
    estadoTransaccion: string;
    valesAsignados: string;
    fechaRegistro: string;
    descripcionPago: string;
    recaudo: string;
  };
  comprobantePago: { valorPagado: string; nombreBanco: string; franquicia: string };
  informacionPagador: { ipAddres: string; email: string };
}

export interface EquivalentDocumentQuery {
  codProducto: AddressPart;
  codPlan: AddressPart;
  numContrato: AddressPart;
  numFamilia: AddressPart;
  /** The transaction whose document is wanted, and its day: "05/03/2026". */
  numDocEqui: string;
  fecha: string;
}

export interface EquivalentDocument {
  numeroTransaccionReferencia: string;
  numeroTransaccion: string;
  codigoCompania: string;
  estacion: string;
}

export interface AdvanceQuery {
  requestCabecera: Pick<CollectionHeader, 'codPlan' | 'codProducto' | 'numContrato' | 'numFamilia'>;
}

export interface LiquidationQuery {
  requestCabecera: Pick<CollectionHeader, 'codPlan'>;
  requestLiquidaAnticipo: {
    cantidadMesesAAnticipar: number | string;
    iva: string;
    saldoAFavor: string;
    totalAnexos: string;
    valorTotalCuota: string;
  };
}

/** What a month of a contract costs, and which months can be paid ahead. Amounts are texts. */
export interface InfoAnticipo {
  valorCuotaMes: string;
  valorDescuentoComercial?: string;
  valorTotalCuota: string;
  saldoAFavor?: string;
  listaMes: (string | number)[];
  mesInicioAnticipo: string;
  totalAnexos?: string;
  descuentoSaldoAFavor?: string;
  iva?: string;
}

/** What so many months cost together. */
export interface ValoresLiquidacion {
  cantidad: number;
  baseALiquidar: string;
  valorIVA: string;
  descuentoAnticipo: string;
  netoAPagar: string;
  anexo: string;
  netoAPagarMenosSaldoAFavor: string;
}
