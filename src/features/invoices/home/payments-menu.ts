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

const PATIENCE_MS = 5000;

/** The remote menu says which of these show; when it can't be read soon, all of them do. */
export function readPaymentsMenu(): Promise<readonly MenuItem[]> {
  const remote = getFirestoreData()
    .then((groups) => validateMenuItems(groups, OPTIONS))
    .catch(() => OPTIONS);
  const late = new Promise<typeof OPTIONS>((resolve) => {
    setTimeout(() => resolve(OPTIONS), PATIENCE_MS);
  });
  return Promise.race([remote, late]);
}
