import { ANDROID_PACKAGE } from '../environment';
import { settings } from '../settings';

/**
 * Remote values are always texts. A flag is on for `true` and "true" only, a number may come as
 * its digits, a list as its items with commas between them.
 */
export const parameters = {
  MOSTRAR_OPCION_MIS_DATOS_EDITAR: 'true',
  MOSTRAR_OPCION_CITAS: 'true',
  MOSTRAR_OPCION_CITAS_NUEVO: 'true',
  IS_ENABLED_CAMBIAR_AUTORIZACION: 'true',
  IS_ENABLED_FACTURAElECTRONICA: 'true',
  IS_ENABLED_FACTURA_ElECTRONICA_PAGOS: 'true',
  IS_CHECK_AUTOMATIC_PAYMENT: 'true',
  IS_ENABLED_MODAL_METHODS_PAYMENTS: 'true',
  METHOD_GET_DATA_CONTRACTS: 'true',
  CONSULTA_ENCRIPTADA_FOTO: 'true',
  /** The one flag that is on for "si". */
  CONSULTA_ENCRIPTADA_METODOS_PAGO: 'si',
  USE_REGEX_SERVICE: false,
  METHOD_NAVIGATIONS_FROM_DIRECTORIO_MEDICO: false,

  TIME_INACTIVITY: 300000,
  RELOAD_MICROFRONT_TIME_OUT_MS: '2500000',
  RESEND_VERIFICATION_CODE_TIMEOUT: '60',
  MAX_SIZE_FILE: 4000000,
  MAX_SIZE_FILE_MB: 4,
  MAX_VALES: 25,
  PARAM_NUMERO_REINTENTOS: '5',
  FECHA_MES_INICIO_CONSULTA_AUTORIZACIONES: '12',
  FECHA_MES_FIN_CONSULTA_AUTORIZACIONES: '12',
  CERTIFICADO_FECHA_INICIO: '-03-01',
  DATE_FOR_ACTIVE_PAYMENTEZ: '07/09/2023',

  LIST_STATE_AUTHORIZATIONS: 'Radicada,Autorizada,En trámite',
  ARRAY_FORMAT_TYPES: ['jpeg', 'jpg', 'gif', 'tif', 'png', 'bmp', 'pdf'] as readonly string[],
  ARRAY_FORMAT_TYPES_PHOTO: ['jpeg', 'jpg', 'gif', 'tif', 'png', 'bmp'] as readonly string[],
  /** Texts, not lists: a document type is out when its code occurs anywhere in them. */
  TD_NO_VALIDOS_PAGOS: "['TI', 'RC', 'PD', 'MS', 'CN']",
  TD_NO_VALIDOS_PAGOS_SIN_TI: "['RC', 'PD', 'MS', 'CN']",
  STATE_SUCCESS_TRANSACTION: '10,14',
  STATE_PENDING_TRANSACTION: '1,2,3,4,5,6,11,12,98,99',
  STATE_REJECTED_TRANSACTION: '7,8,9,15,16,17',
  STATE_CHANGE_MSG_PENDING_TRANSACTION: '4,11,98,99',
  TYPES_OF_CARDS_ACCEPTED: 'vi,mc,ax,di,ms',
  ERROR_CODE_BIOMETRICS_IDENTIFIED:
    '["-1","1","2","3","4","5","6","7","8","9","10","11","12","13","14","15"]',
  DEPTOS_HOMOLOGATE: '["BOGOTA D.C."]',
  SERVICIOS_AUTORIZACION: [
    'Ecografías',
    'Radiografías - Rx',
    'Laboratorios clínicos (excepto patológicos o genéticos)',
    'Endoscopia de vías digestivas altas',
    'Colonoscopias',
    'Electrocardiograma',
    'Prueba de esfuerzo convencional',
    'Holter o monitoreo de tensión arterial',
  ].map((nombre) => ({ autorizado: 'false', nombre })),
  CODIGOS_CIUDADES_AUTORIZACIONES:
    '50006;85010;44035;05045;81001;63001;68081;44078;08001;08573;11001;68001;68276;68547;76109;76113;05113;25126;76001;13001;76147;05154;25175;15176;05190;54001;44098;15238;44110;25269;18001;44279;73283;25290;41298;25307;50313;76111;25320;44378;73349;73001;52356;17380;91001;44430;17001;73443;05001;05088;05266;05360;05376;05631;15455;23466;23001;85162;41001;54498;86320;76520;54518;52001;66001;19001;86568;05579;15572;50568;50573;25572;27001;44001;05615;88001;52835;68679;44650;47001;05042;70001;15759;25758;85410;76834;15001;13836;44847;44855;20001;44874;50001;25875;85001;76890;76892;25899',
  REGEX_PASS_POLITICS:
    '^(?=.{10,})(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[^a-zA-Z0-9ñÑ])(?=.*[!*$@=?.-])',

  LLAMADA_EMERGENCIA: settings.serviceLine,
  NUMERO_LLAMADA_EMERGENCIA: settings.serviceLine,
  DEFAULT_TELEFONO_EMERGENCIA: settings.serviceLineShort,
  LINEA_NACIONAL: settings.nationalLine,
  NIT_BRIMORA: settings.nitBrimora,
  NIT_OVELIA: settings.nitOvelia,
  KEY_NAME_APP_ANDROID: ANDROID_PACKAGE,
  KEY_NAME_APP_IOS: settings.iosAppId,

  // A route, or a route and a page of the private web application.
  VALUE_BOTTOM_NAVIGATION: 'Microfront',
  VALUE_BOTTOM_NAVIGATION_VALES: 'InicioVales',
  VALUE_BOTTOM_NAVIGATION_DIRMEDICO: 'InicioDirectorio',
  VALUE_BOTTOM_NAVIGATION_DIRMEDICO_MC: 'WebViewDirectorioMedico',
  VALUE_BOTTOM_NAVIGATION_HISMEDICO: 'Microfront:/historialSalud',

  // Nothing in the application reads what follows. The company's remote lists may name it.
  IS_ENABLED_FACTURA_ElECTRONICA_PAGOS_OLD: 'false',
  /** Document types as the booking service numbers them; it has no "5". */
  DOCUMENT_BUKEALA: {
    CC: '1',
    CE: '2',
    M: '3',
    NIT: '4',
    PA: '6',
    RC: '7',
    TI: '8',
    CD: '9',
    V: '10',
    S: '11',
    PO: '12',
    PE: '13',
  },
};
