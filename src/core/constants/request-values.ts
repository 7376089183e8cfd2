import { settings } from '../settings';

/** Fixed values that requests carry beside their path. */
export const requestValues = {
  HEADER_TIPO_CONSULTA: '1',
  HEADER_ID_USUARIO: 'usuarioApp',
  HEADER_CODIGO_SISTEMA: '01',
  HEADER_CONTENT_TYPE_APPLICATION_JSON: 'application/json',
  CONTENT_TYPE_URLENCODE: 'application/x-www-form-urlencoded',

  // Names of remote lists, as the query of `URL_SERVICE_LIFERAY_DYNAMIC_LIST`.
  PARAM_LIST_PARAMETROS: 'name=Parametros_APP',
  PARAM_LIST_MENSAJES: 'name=MensajesAPP',
  PARAM_LIST_TIPODOCUMENTO: 'name=TiposDocumento',

  // Names of path parameters, in the order of the path.
  PARAMETROS_PERSONA:
    'tipoidentificacion,numidentificacion,primernombre,segundonombre,primerapellido,segundoapellido,fechanacimiento,codlegalsucursal,nombresucursal,tipoempresa',
  PARAMETROS_NOVEDADES:
    'codtiponovedad,codestadonovedad,compania,regional,perscodigo,fechainicio,fechafin',
  PARAMETROS_DETALLE_NOVEDADES: 'codnovedad',
  PARAMETROS_DIRECTORIO_CIUDAD: 'filtroCMW,codEmpresa,codPlan',
  PARAMETROS_DIRECTORIO_SERVICIOS: 'filtroCMW,codEmpresa,codPlan,codCiudad',
  PARAMETROS_DIRECTORIO_ESPECIALIDADES: 'filtroCMW,codEmpresa,codPlan,codCiudad,codServicio',
  PARAMETROS_DIRECTORIO_MEDICO:
    'filtroCMW,codEmpresa,codPlan,codCiudad,codServicio,codEspecialidad,nombrePrestador',
  PARAMETROS_DIRECTORIO_MEDICO_PERSONALIZADO:
    'tipoId,numeroId,filtroCMW,codEmpresa,codPlan,codCiudad,codServicio,codEspecialidad,nombrePrestador',
  PARAMETROS_HISTORICO_VALES: [
    'codCia',
    'codPlan',
    'contUser',
    'famUser',
    'fechaInit',
    'fechaFin',
  ] as readonly string[],
  PARAMETROS_DISPONIBLE_VALES: ['codCia', 'codPlan', 'contUser', 'famUser'] as readonly string[],

  CANAL_INGRESO_APP: '5',
  TEXTO_USUARIO_RADICADOR: 'Nembra',
  PRIORITARIO_PORTAL: 91906,
  PRIORITARIO_JORNADA_LABORAL: 91920,
  CONSULT_VALE: 'ConsultaVale',
  KEY_USUARIO_RESULTADOS_LABORATORIO: 'consu',
  OPTION_BODY_FILES_MFT: '1',
  LOCATION_MISDATOS_BODY_FILES_MFT:
    'ubicacion|/novedades_datos_basicos/novedades_datos_basicos|file',
  CRITERIA_BODY_FILES_MFT: 'binary',
  SENTTYPE: 'noAttachment',
  MAILFROM: settings.notificationSender,

  TELEREHABILITACION_SERVICE: settings.telerehabilitationService,
  TELEREHABILITACION_OPTION_VALIDATE_ACCESS: 'telerehabilitacion',
  TELEREHABILITACION_IFRAME_HEIGHT: '100dvh',

  BODY_CARIAI_TYPE_MESSAGE: 'sendHSM',
  BODY_CARIAI_HSM: 'anulada_med_brimora1',
  PREFIJO_TELEFONO_CARIAI_WHATSAPP: '57',

  // Nothing in the application reads what follows. The company's remote lists may name it.
  GET_METHOD: 'GET',
  POST_METHOD: 'POST',
  PUT_METHOD: 'PUT',
  HEAD_METHOD: 'HEAD',
  TOKEN_PUBLIC: 'token_public',
  TOKEN_GENERAL: 'general',
  TOKEN_DIRECTORIO: 'directorio',
  KEY_FILTRO_CMW: 'filtroCMW',
};
