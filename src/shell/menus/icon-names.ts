import type { DecorativeIcons } from '@/kit/icon/icon-names';

const ICONS = new Map<string | undefined, DecorativeIcons>([
  ['CalendarioAgenda', 'Calendarioagenda'],
  ['Vales', 'Vales'],
  ['PagosIndex', 'Pagos'],
  ['Autorizaciones', 'Autorizaciones'],
  ['MiSalud', 'MiSalud'],
  ['CuidadoVital', 'Teleconsulta'],
  ['Rehabilitacion', 'Telerehabilitacion'],
  ['OrientacionSalud', 'OrientacionEnSalud'],
  ['Directorio', 'DirectorioDeOficinas'],
  ['TramitesyCertificados', 'TramitesYCertificados'],
  ['UpdateInfoPersonal', 'MisDatos'],
  ['InfoPersonal', 'InfoBasica'],
  ['InfoPersonalContact', 'Infopersonalleft'],
  ['Password', 'Passwordencrypted'],
  ['GuiaNavegacion', 'DispositivoSeguro'],
  ['CerrarSesion', 'CerrarSesion'],
]);

/** The drawing for a menu's icon key. */
export const getIconName = (key?: string) => ICONS.get(key) ?? null;
