import { GlobalData } from '@/core/global-data';
import type { OpenRoute } from '@/core/route-types';

const VOUCHER_ROUTES = [
  'InicioVales',
  'ComprarValesConfirmacion',
  'DatosPagador',
  'ConfirmacionPago',
  'ValesDisponibles',
  'ValesConsumidos',
];

interface PaymentParams {
  flux?: string;
  titleScreenOrigin?: string;
  pagoInfo?: { navigationActions?: { onBack?: string } };
}

const hasPageDirectory = () =>
  String(GlobalData.StringConstants.METHOD_NAVIGATIONS_FROM_DIRECTORIO_MEDICO) === 'true';

export function directoryTab(): string {
  const { VALUE_BOTTOM_NAVIGATION_DIRMEDICO, VALUE_BOTTOM_NAVIGATION_DIRMEDICO_MC } =
    GlobalData.StringConstants;
  return hasPageDirectory()
    ? VALUE_BOTTOM_NAVIGATION_DIRMEDICO_MC
    : VALUE_BOTTOM_NAVIGATION_DIRMEDICO;
}

/** The area of the private page, by the first part of its path. */
function tabOfPage(address: string): string {
  const { VALUE_BOTTOM_NAVIGATION, VALUE_BOTTOM_NAVIGATION_HISMEDICO } = GlobalData.StringConstants;
  const [, area = ''] = /^https?:\/\/[^/]*\/([^/?#]*)/.exec(address) ?? [];
  if (area === '') return VALUE_BOTTOM_NAVIGATION;
  if (area === 'historialSalud') return VALUE_BOTTOM_NAVIGATION_HISMEDICO;
  if (area !== 'directorioMedico') return '';
  return hasPageDirectory() ? 'Microfront:/directorioMedico' : directoryTab();
}

/** Which tab the member is in. A value that no tab has highlights none. */
export function tabOfScreen({ name, params }: OpenRoute, pageAddress: string): string {
  if (name === 'Microfront') return tabOfPage(pageAddress);
  const { flux, titleScreenOrigin, pagoInfo } = (params ?? {}) as PaymentParams;
  const isVoucher =
    VOUCHER_ROUTES.includes(name) || flux === 'vales' || titleScreenOrigin === 'vale';
  const isInclusion = pagoInfo?.navigationActions?.onBack === 'DetallePagoInclusion';
  return isVoucher && !isInclusion
    ? GlobalData.StringConstants.VALUE_BOTTOM_NAVIGATION_VALES
    : name;
}
