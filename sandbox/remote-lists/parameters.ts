import { expo } from '../../app.json';
import { settings } from '../switches';

const ADDRESSES = {
  // No build knows these two. All other hosted pages are where the build says.
  PUBLIC_MC_VERCEL_MAP: '/map',
  PUBLIC_MC_VERCEL_MAP_BACKUP: '/map',
  MC_URL_LIFERAY: '/ulvex/api/portalservicedxp/v1.0.0/',
  MC_URL_LIFERAY_PUT: '/ulvex/api/portales/1.0.0/',
  MC_URL_BRIMORA_ULVEX: '/ulvex/api/',
  MC_URL_FIRESTORE: '/v1/projects/sandbox/databases/(default)/documents/',
  MC_URL_FIRESTORE2: '/v1/projects/sandbox/databases/(default)/documents/vital_signs/',
  URL_TOKEN_ST: '/cas/v1/tickets/',
  BASE_URL_DIR_MED: '/pages/directorio/',
  URL_DIR_MED_CSS: '/pages/directorio.css',
  URL_DIR_MED_JS: '/pages/directorio.js',
  TELEREHABILITACION_SERVICE: '/telerehabilitacion',
  TELEREHABILITACION_MICROFRONT_BASE_URL: '',
  TELEREHABILITACION_MICROFRONT_CSS: '/telerehabilitation-microfront.css',
  TELEREHABILITACION_MICROFRONT_SCRIPT: '/telerehabilitation-microfront.js',
  URL_FORM_ADD_PAY: '/paymentez-tokenizacion-app',
  URL_PUNTOS_CORRESPONSAL: '/BuscadordePuntosBogota/?entidad=bogota',
  URL_TERMINOS_CONDICIONES: '/teminos-y-condiciones-web',
  URL_PROTECCION_DATOS: '/ley-de-proteccion-de-datos',
  URL_DERECHOS_PRIVACIDAD: '/en/politicas-privacidad-app',
  URL_STORE_IOS: '/tienda/ios',
  URL_STORE_ANDROID: '/tienda/android',
  URL_TOKEN_CARIAI: '/hsmapi/createtoken',
  URL_CARIAI: '/hsmapi/sendhsm',
  URL_TELEFONO_CARIAI_WHATSAPP: '/whatsapp',
  URL_SERVICE_ACTIVACION_SEGURO_VIAJE: '/QA/WebApi/ActivateBeneficiary',
  URL_SERVICE_CONSULTA_ESTADO_SEGURO_VIAJE: '/QA/WebApi/GetActivationState',
  IMAGEN_PERFIL_PRESTADORES: '/pages/portrait/0',
};

// Joined to a base by whoever uses them, so the slashes at both ends count.
const PATHS = {
  URL_COVER: 'user/userManagement/cover/v1.0.0/family',
  URL_CREAR_NOVEDAD: '/ulvex/api/afiliados/eps/v1.0.0/novedadesdatosbasicos/crear',
  URL_ACTUALIZAR_DATOS_PERSONALES: '/ulvex/api/afiliados/v1.0.0/personas/actualizar',
  URL_SERVICE_METODOPAGO: 'metodospago/v1.0.0/pago/',
  URL_CONSULTAR: 'consulta',
  URL_AGREGAR: 'agrega',
  URL_ELIMINAR: 'elimina',
  URL_MODIFICAR: 'modifica',
  URL_SERVICE_DYNAMIC_LIST_AUTORIZACIONES: 'data-portal-rest/dynamic-list/contratos-autorizaciones',
  URL_SERVICE_TIPOSERVICIO: 'offices-rest/offices/service-type/',
  URL_SERVICE_LISTAOFICINAS: 'offices-rest/offices/',
  MC_FIRESTORE_HOME: 'home/menu',
};

/** Worthless, like all that the sandbox hands out; its services check them. */
export const CREDENTIALS = {
  BODY_TOKEN_ST: 'service=sandbox',
  BODY_TOKEN_DIRECTORIO: 'grant_type=password&username=directorio&password=sandbox-directorio',
  HEADER_MTF_USER_PAYLOAD_ID: 'adjuntos',
  HEADER_MTF_PASSWORD_PAYLOAD_ID: 'sandbox-adjuntos',
  HEADER_MTF_USER_PAYLOAD_ID_CONSULTAR_FACTURA: 'facturas',
  HEADER_MTF_PASSWORD_PAYLOAD_ID_CONSULTAR_FACTURA: 'sandbox-facturas',
  HEADER_MFT_USER_PAYLOAD_AUTHORIZATION: 'autorizaciones',
  HEADER_MFT_PASSWORD_PAYLOAD_AUTHORIZATION: 'sandbox-autorizaciones',
  TOKEN_BASIC_CAMBIAR_AUTORIZACION: `Basic ${btoa('conector:sandbox-conector')}`,
  SEGURO_VIAJE_TOKEN_ZURICH: `Basic ${btoa('viajes:sandbox-viajes')}`,
  GOOGLE_MAPS_API_KEY: 'sandbox-maps',
  BODY_CARIAI_BOTCREDENTIALS: btoa('sandbox'.padEnd(78, '-bot')),
};

const SETTINGS = {
  COD_APLICATION: 'SANDBOX',
  COD_APPLICATION_CONTRACT_PARTY: 'SANDBOX',
  ID_CONCEPTO_PAGOS_BRIMORA: '1',
  ID_CONCEPTO_PAGOS_OVELIA: '2',
  DIR_MED_DEFAULT_ROUTE: 'directorio',
  DIR_MED_DEFAULT_SCOPE: 'app',
  DIR_MED_DEFAULT_PLATFORM: 'movil',
  CONSULTA_ATENCIONES_ORDENES_MEDICAS_NUMERO_MESES: '6',
  LOCATION_UNDEFINED: 'Ubicación, no definida',
};

/** The parameter list, every value a text. */
export function parameters(origin: string) {
  const values: Record<string, string> = {
    ...Object.fromEntries(Object.entries(ADDRESSES).map(([key, path]) => [key, origin + path])),
    ...PATHS,
    ...CREDENTIALS,
    ...SETTINGS,
    'UPDATE_ VERSION': settings.requiredVersion ?? expo.version,
    'UPDATE_ VERSION_VALIDATE': String(settings.requiredVersion !== null),
    ...settings.parameters,
  };
  return Object.entries(values).map(([name, value]) => ({ name, value }));
}
