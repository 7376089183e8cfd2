import type { NoticeTable } from './factory-rows';

/*
 * Nothing opens these notices today. They belong to the same catalogue, for screens to come; no member
 * reads what stands here. Whoever opens one moves its row to the others.
 */

export const UNOPENED_NOTICES = {
  authError: ['MSG_SERVICE_ERROR_TITLE', 'MSG_ERROR_AUTENTICACION'],
  noInternetConnection: [
    'MSG_NO_INTERNET_CONNECTION_TITLE',
    'MSG_NO_INTERNET_CONNECTION_BODY',
    'Reintentar',
  ],
  incorrectData: ['MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_SERVICE_ERROR_DATA_LOGIN_BODY'],
  noResultsInSearchAutorizations: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_COINCIDENCIA_CONSULTA'],
  noVouchersAvailable: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_VALES_DISPONIBLES'],
  noValesConsumed: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_VALES_CONSUMIDOS'],
  noLabResults: ['MSG_NO_RESULTADOS_TITLE', 'MSG_SIN_RESULTADOS_LABORATORIO_BODY'],
  noLabResultsFilter: ['MSG_NO_RESULTADOS_TITLE', 'MSG_SIN_RESULTADOS_LABORATORIO_FILTER_BODY'],
  noMedicalDetelleOrder: [
    'MSG_AVISO_TITLE',
    'CONSULTA_DETALLE_ORDENES_MEDICAS_NO_DATOS',
    'Aceptar',
  ],
  userDoesntHavePermissionsContratoColectivo: [
    'NEW_SIN_PERMISO',
    'MSG_BODY_CONTRATO_COLECTIVO_SIN_PERMISO',
  ],
  verifyContract: [
    'MSG_AVISO_IMPORTANTE_TITLE',
    'MSG_SHOW_MODAL_MESSAGE_REMEMBER_CONTRACT',
    'Aceptar',
  ],
  changePassword: [
    'MSG_AVISO_IMPORTANTE_TITLE',
    'MSG_NUEVAS_POLITICAS_CAMBIO_CONTRASENA',
    'Aceptar',
  ],
  changeSuccessPassword: [
    'MSG_CAMBIO_CONTRASENA_EXITOSO_TITLE',
    'MSG_CAMBIO_CONTRASENA_EXITOSO_BODY',
  ],
  reviewContactMethodSelectedCelular: [
    'MSG_TITLE_REVISA_CELULAR',
    'MSG_DESCRIPCION_RECUPERA_PASSWORD_CORREO_CELULAR',
  ],
  reviewContactMethodSelectedMail: [
    'MSG_TITLE_REVISA_CORREO',
    'MSG_DESCRIPCION_RECUPERA_PASSWORD_CORREO_CELULAR',
  ],
  errorInvalidCode: ['MSG_TITLE_CODIGO_INCORRECTO', 'MSG_ERROR_INVALID_CODE'],
  requestDeleteAccountSuccessfully: [
    'MSG_TITLE_SUCCES_DELETE',
    'MSG_CONFIRMACION_TEXT1',
    'Aceptar',
  ],
  firstAccessPay: [
    'MSG_FIRST_ACCESS_TITLE',
    'MSG_USUARIO_SIN_DATOS_CORRESPONDENCIA',
    'Cambiar datos',
  ],
  changeBasicDataSuccess: ['MSG_CAMBIO_EXITOSO_TITLE', 'MSG_CAMBIO_EXITOSO_BODY_DATOS_BASICO'],
  changeSuccess: ['MSG_CAMBIO_EXITOSO_TITLE', 'MSG_CREACION_EXITOSO_BODY'],
  saveInfoSuccess: ['MSG_UPDATE_TITLE', 'MSG_CAMBIO_EXITOSO_BODY'],
  changeImage: ['CAMBIO_EXITOSO', 'ACTUALIZACION_FOTO'],
  fileNameLong: ['MSG_SPACE_NAME_TITLE', 'MSG_SPACE_NAME'],
  documentDownloadedSuccessfully: [
    'MSG_DESCARGA_RESULTADO_LABORATORIO_CORRECTA_TITLE',
    'MSG_DESCARGA_RESULTADO_LABORATORIO_CORRECTA_BODY',
  ],
  selectBill: ['MSG_SELECCIONAR_FACTURA_TITLE', 'MSG_SELECCIONAR_FACTURA_BODY'],
  successDownloadBill: [
    'MSG_DESCARGA_FACTURA_CORRECTA_TITLE',
    'MSG_DESCARGA_FACTURA_CORRECTA_BODY',
  ],
  selectAtLeastOneUserContract: ['MSG_AVISO_TITLE', 'MSG_USUARIO_CONTRACT', 'ACEPTAR'],
  SelectUser: ['MSG_AVISO_TITLE', 'MSG_SELECCIONA_USUARIO_CERT_SEGURO_VIAJE', 'ACEPTAR'],
  certificateDownloadedSuccessfully: [
    'MSG_DESCARGA_SEGURO_CORRECTA_TITLE',
    'MSG_DESCARGA_SEGURO_CORRECTA_BODY',
  ],
} satisfies NoticeTable;

export const UNOPENED_NOTICES_WITH_CALL = {
  noActiveUser: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  noActiveContract: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  discontinuedContract: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  contractSuspendedMora: [
    'NEW_MSG_NO_ACTIVE_CONTRACT_IN_MORA',
    'NEW_MSG_CONTRACT_SUSPENDED_MORA_BODY',
  ],
  deniedPermissionMinorBeneficiary: ['NEW_SIN_PERMISO', 'NEW_MSG_RESTRICCION_MENOR_EDAD'],
  userDoesntHavePermissions: ['NEW_SIN_PERMISO', 'NEW_MSG_NO_ACCESS_BODY'],
  userDoesntHavePermissionsPagoAutomatico: ['NEW_SIN_PERMISO', 'NEW_MSG_NO_ACCESS_BODY'],
  userDoesntHavePermissionsD: ['MSG_NO_ACCESS_TITLE', 'NEW_MSG_NO_ACCESS_BODY'],
  userDoesntHavePermissions2: ['MSG_AVISO_IMPORTANTE_TITLE', 'NEW_MSG_NO_ACCESS_BODY'],
  userDoesntHavePermissionsWarning: ['MSG_AVISO_IMPORTANTE_TITLE', 'NEW_MSG_NO_ACCESS_BODY'],
  userDoesntHavePermissionsContratNew: ['NEW_CONTRACT_CANCEL', 'NEW_CONTRACT_CANCEL_BODY'],
  notPermissionsEnabledSection: ['MSG_NO_ACCESS_TITLE', 'NEW_MSG_NO_ACCESS_BODY_BENEFICIARIO'],
  contractDoesnHaveThisBenefit: ['NEW_MSG_CONTRACT_SIN_BENE', 'NEW_MSG_NO_ACCESS_MIS_SEGUROS'],
  updatingDataOnlyInBankImportant: [
    'MSG_AVISO_IMPORTANTE_TITLE',
    'NEW_MSG_NO_ACCESS_BODY_BANCO_REPUBLICA',
  ],
  orientationNotAvailable: ['MSG_TITLE_SERVICE_INHABILITADO', 'MSG_ORIENTACION_NO_HABILITADO'],
  phoneEmailNoRegister: ['MSG_FIRST_ACCESS_TITLE', 'NEW_MSG_INFO_REGISTER'],
  callAtentionLines: ['MSG_CUSTOMER_SERVICE_LINES', 'NEW_MSG_AYUDA_NEMBRA'],
  callEmergencyLine: ['MSG_AVISO_TITLE', 'NEW_MSG_AYUDA_NEMBRA'],
  noActiveUser601: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
} satisfies NoticeTable;

export const UNOPENED_FIXED_NOTICES = {
  incorrectValue: ['MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_CANTIDAD_NO_PERMITIDA'],
  userAlredyRegister: ['USER_ALREADY_REGISTERED', 'MSG_USER_EXISTS'],
  userNotExist: ['MSG_AVISO_TITLE', 'MSG_SERVICE_ERROR_SIN_CONTRATO_PREPAGADA_BODY'],
  samePasswordAbove: ['MSG_AVISO_TITLE', 'MSG_SAME_PASS_ADOVE'],
  errorExpiredCode: ['MSG_CODIGO_VENCIDO_TITLE', 'MSG_CODIGO_CONFIRMACION_VENCIDO'],
} satisfies NoticeTable;
