/*
 * Holds the payment options as they stand without the remote menu, and checks the remote one
 * against them.
 */
import { getFirestoreData } from '@/shell/menus/menu-document';
import { type MenuItem, validateMenuItems } from '@/shell/menus/menu-items';

/**
 * Both a route and the mark by which InicioPago finds the option that gets the loading state and
 * the found contracts.
 */
export const REACTIVATION = 'ReactivacionContrato';

/** The remote menu says which of these show, in which order and by what names. */
export const PAYMENTS_MENU: readonly MenuItem[] = [
  { id: '1', titulo: 'Pagar factura', action: 'PagarFactura' },
  { id: '2', titulo: 'Pago anticipado', action: 'PagoAnticipado' },
  { id: '4', titulo: 'Pago inclusión beneficiario', action: 'SolicitudInclusion' },
  { id: '5', titulo: 'Pago contrato nuevo', action: 'PagoContratoNuevo' },
  { id: '7', titulo: 'Historial de pagos', action: 'HistorialPagos' },
  { id: '9', titulo: 'Reactivación de contrato', action: REACTIVATION },
];

export const readPaymentsMenu = async () =>
  validateMenuItems(await getFirestoreData(), PAYMENTS_MENU);
