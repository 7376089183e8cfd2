import { settings } from '@/core/settings';
import { REPLACEABLE_LINES, SERVICE_LINES } from './lines';

const NO_PERMISSION = `Tu usuario no tiene permisos para ingresar a esta opción. Verifica el plan seleccionado e inténtalo nuevamente. Si tienes dudas comunícate con nuestra línea de atención al ${SERVICE_LINES}.`;

export const accessTexts = {
  MSG_CUSTOMER_SERVICE_LINES: 'Líneas de atención',
  NEW_MSG_AYUDA_NEMBRA: `Si la anterior información no está actualizada, comunícate con nuestra línea de atención al ${SERVICE_LINES}.`,
  NEW_MSG_NO_ACCESS_MIS_SEGUROS: `Lo sentimos, tu contrato no cuenta con este beneficio. Comunícate con nuestra línea de atención al ${SERVICE_LINES}.`,
  NEW_MSG_CONTRACT_SIN_BENE: 'Contrato sin beneficio',
  MSG_NO_ACCESS_TITLE: 'Acceso Restringido',
  NEW_SIN_PERMISO: 'Sin Permisos',
  NEW_SIN_PERMISO_BENEFICIARIO: 'Sin Permisos',
  NEW_MSG_NO_ACCESS_BODY: NO_PERMISSION,
  NEW_MSG_NO_ACCESS_BODY_BENEFICIARIO: NO_PERMISSION,
  NEW_MSG_NO_ACCESS_BODY_BANCO_REPUBLICA: `Lo sentimos, la actualización de tus datos sólo la puedes realizar a través de Brimora en línea al ${settings.corporateLine} en Bogotá y ${settings.corporateNationalLine} para el resto del país.`,
  NEW_MSG_NO_ACTIVE_CONTRACT_IN_MORA: 'Saldo en mora',
  NEW_MSG_NO_ACTIVE_CONTRACT_BODY: `Lo sentimos, en este momento tu contrato no se encuentra activo . Comunícate con nuestra línea de atención al ${REPLACEABLE_LINES}.`,
  NEW_MSG_RESTRICCION_MENOR_EDAD: `Lo sentimos, por condiciones de privacidad del usuario no puedes ingresar esta sección. Comunícate con nuestra línea de atención al ${REPLACEABLE_LINES}.`,
  NEW_MSG_CONTRACT_SUSPENDED_MORA_BODY: `Lo sentimos, tu contrato presenta un saldo en mora. Te invitamos a que te pongas al día. Si ya realizaste el pago haz caso omiso a este mensaje o comunícate con nuestra línea de atención al ${SERVICE_LINES}.`,
  NEW_MSG_NO_ACTIVE_USER: 'Contrato Inactivo',
  MSG_BODY_CONTRATO_COLECTIVO_SIN_PERMISO:
    'Lo sentimos, tu usuario no tiene permisos para ingresar a esta opción',
  MSG_TITLE_SERVICE_INHABILITADO: 'Servicio inhabilitado',
  MSG_ORIENTACION_NO_HABILITADO: `En este momento no tienes habilitado el servicio de Orientación en Salud, para mayor información comunícate en Bogotá al ${settings.serviceLine} o al ${settings.nationalLine} en el resto del país.`,
  NOT_ACCESS: 'Este plan no tiene habilitada la funcionalidad seleccionada.',

  // Nothing in the application reads what follows. The company's remote lists may name it.
  MSG_NO_ACTIVE_CONTRACT: 'Contrato inactivo',
  MSG_CONTRACT_DISCONTINUED_BODY: `Lo sentimos, en este momento tu contrato no se encuentra activo. Comunícate con nuestra línea de atención ${settings.serviceLine}.`,
};
