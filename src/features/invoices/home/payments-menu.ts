import { getFirestoreData } from '@/shell/menus/menu-document';
import { type MenuItem, validateMenuItems } from '@/shell/menus/menu-items';

export const REACTIVATION = 'ReactivacionContrato';

const OPTIONS: readonly MenuItem[] = [
  { id: '1', titulo: 'Pagar factura', action: 'PagarFactura' },
  { id: '2', titulo: 'Pago anticipado', action: 'PagoAnticipado' },
  { id: '4', titulo: 'Pago inclusión beneficiario', action: 'SolicitudInclusion' },
  { id: '5', titulo: 'Pago contrato nuevo', action: 'PagoContratoNuevo' },
  { id: '7', titulo: 'Historial de pagos', action: 'HistorialPagos' },
  { id: '9', titulo: 'Reactivación de contrato', action: REACTIVATION },
];

/** The remote menu says which of these show; while it can't be read, all of them do. */
export async function readPaymentsMenu(): Promise<readonly MenuItem[]> {
  const groups = await getFirestoreData();
  try {
    return validateMenuItems(groups, OPTIONS);
  } catch {
    return OPTIONS;
  }
}
