import type { TextConstant } from '@/core/global-data';

/** Title, body and button; "Cerrar" when no button is named. */
export type NoticeRow = readonly [title: TextConstant, body: TextConstant, button?: string];

type NoticeTable = Record<string, NoticeRow>;

/** Whoever shows one of these may replace its texts and add handlers. */
export const NOTICES = {
  errorService: ['MSG_SERVICE_ERROR_TITLE', 'MSG_SERVICE_ERROR_BODY', 'cerrar'],
  envioIncidencia: ['MSG_SERVICE_ERROR_TITLE', 'MSG_ENVIO_INCIDENCIA'],
  authError: ['MSG_SERVICE_ERROR_TITLE', 'MSG_ERROR_AUTENTICACION'],
  errorGeneratingFiling: ['MSG_SERVICE_ERROR_TITLE', 'MSG_ERROR_RADICACION'],
  noInternetConnection: [
    'MSG_NO_INTERNET_CONNECTION_TITLE',
    'MSG_NO_INTERNET_CONNECTION_BODY',
    'Reintentar',
  ],
  incorrectData: ['MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_SERVICE_ERROR_DATA_LOGIN_BODY'],
  changeFailed: ['MSG_CAMBIO_FALLIDO_TITLE', 'MSG_CAMBIO_FALLIDO_BODY'],
  noResultForSearch: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_RESULTADOS_BODY'],
  noResultsInSearchAutorizations: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_COINCIDENCIA_CONSULTA'],
  noServicesPendingForAuth: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_SOLICITUDES'],
  userDoestHaveAuthorizations: ['MSG_AVISO_TITLE', 'MSG_USUARIO_NO_AUTORIZACIONES'],
  noUpdatesPersonalData: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_SERVICIOS_BODY'],
  noVouchersAvailable: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_VALES_DISPONIBLES'],
  noValesConsumed: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_VALES_CONSUMIDOS'],
  dontRegisterPay: ['MSG_NO_RESULTADOS_TITLE', 'MSG_PAGOS_SIN_HISTORICO'],
  dontBillDownload: ['MSG_NO_RESULTADOS_TITLE', 'MSG_PAGOS_SIN_FACTURAS_DESCARGA'],
  certificadoTributario: [
    'MSG_NO_RESULTADOS_TITLE',
    'MSG_NO_RESULTADOS_BODY_CERTIFICADOS',
    'cerrar',
  ],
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
  disabledByContingency: ['MSG_AVISO_TITLE', 'MSG_ORIENTACION_SALUD_FUERA_SERVICIO', 'Aceptar'],
  disabledByContingencyCitas: ['MSG_AVISO_TITLE', 'MSG_CITAS_FUERA_SERVICIO', 'Aceptar'],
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
  updateData: ['MSG_FIRST_ACCESS_TITLE', 'MSG_INVITACION_ACTUALIZAR_DATOS', 'Cambiar datos'],
  firstAccessPay: [
    'MSG_FIRST_ACCESS_TITLE',
    'MSG_USUARIO_SIN_DATOS_CORRESPONDENCIA',
    'Cambiar datos',
  ],
  forContinueUpdateData: ['MSG_AVISO_TITLE', 'MSG_DATOS_INCOMPLETOS', 'Ir Mis Datos'],
  changeBasicDataSuccess: ['MSG_CAMBIO_EXITOSO_TITLE', 'MSG_CAMBIO_EXITOSO_BODY_DATOS_BASICO'],
  changeSuccess: ['MSG_CAMBIO_EXITOSO_TITLE', 'MSG_CREACION_EXITOSO_BODY'],
  saveInfoSuccess: ['MSG_UPDATE_TITLE', 'MSG_CAMBIO_EXITOSO_BODY'],
  changeImage: ['CAMBIO_EXITOSO', 'ACTUALIZACION_FOTO'],
  fileNameLong: ['MSG_SPACE_NAME_TITLE', 'MSG_SPACE_NAME'],
  fileSizeExceed4MB: ['MSG_SPACE_NAME_TITLE', 'MSG_SIZE_FILE'],
  errorFormatFile: ['MSG_SPACE_NAME_TITLE', 'MSG_AVAILABLE_FILE_FORMAT_BODY'],
  errorUploadingFile: ['MSG_AVAILABLE_FILE_FORMAT_TITTLE', 'MSG_AVAIBLE_FILE_FORMAT_ERROR'],
  errorDownloadFile: [
    'MSG_CERTIFICADO_DESCARGA_ERROR_TITLE',
    'MSG_CERTIFICADO_DESCARGA_ERROR_BODY',
  ],
  documentDownloadedSuccessfully: [
    'MSG_DESCARGA_RESULTADO_LABORATORIO_CORRECTA_TITLE',
    'MSG_DESCARGA_RESULTADO_LABORATORIO_CORRECTA_BODY',
  ],
  reportSentSuccessfully: ['MSG_ENVIO_CORRECTO_TITLE', 'MSG_ENVIO_CORRECTO_BODY'],
  pendingTransactions: ['MSG_TRANSACTION_PENDING_PAGO_VALES', 'MSG_TRANSACTION_ON_PROCESS_BODY'],
  selectBill: ['MSG_SELECCIONAR_FACTURA_TITLE', 'MSG_SELECCIONAR_FACTURA_BODY'],
  successDownloadBill: [
    'MSG_DESCARGA_FACTURA_CORRECTA_TITLE',
    'MSG_DESCARGA_FACTURA_CORRECTA_BODY',
  ],
  selectAtLeastOneUserContract: ['MSG_AVISO_TITLE', 'MSG_USUARIO_CONTRACT', 'ACEPTAR'],
  selectAtLeastOneUserInsuranceTravel: [
    'MSG_AVISO_TITLE',
    'MSG_SELECCIONA_USUARIO_CERT_SEGURO_VIAJE',
    'ACEPTAR',
  ],
  SelectUser: ['MSG_AVISO_TITLE', 'MSG_SELECCIONA_USUARIO_CERT_SEGURO_VIAJE', 'ACEPTAR'],
  selectLanguageCertificate: ['MSG_AVISO_TITLE', 'MSG_IDIOMA_CERTIFICATE'],
  certificateDownloadedSuccessfully: [
    'MSG_DESCARGA_SEGURO_CORRECTA_TITLE',
    'MSG_DESCARGA_SEGURO_CORRECTA_BODY',
  ],
} satisfies NoticeTable;

/** The same, with a button that calls customer service. */
export const NOTICES_WITH_CALL = {
  noActiveUser: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  noActiveContract: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  discontinuedContract: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  userContractDiscontinued: ['NEW_SIN_PERMISO', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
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
  notListBeneficiaryActivateinsurrence: [
    'MSG_AVISO_IMPORTANTE_TITLE',
    'NEW_MSG_NO_LIST_ACTIVATEINSURENCE',
  ],
  updatingDataOnlyInBank: ['MSG_NO_ACCESS_TITLE', 'NEW_MSG_NO_ACCESS_BODY_BANCO_REPUBLICA'],
  updatingDataOnlyInBankImportant: [
    'MSG_AVISO_IMPORTANTE_TITLE',
    'NEW_MSG_NO_ACCESS_BODY_BANCO_REPUBLICA',
  ],
  orientationNotAvailable: ['MSG_TITLE_SERVICE_INHABILITADO', 'MSG_ORIENTACION_NO_HABILITADO'],
  dontNeedVouchers: ['MSG_AVISO_TITLE', 'MSG_NO_NEED_VALES'],
  phoneEmailNoRegister: ['MSG_FIRST_ACCESS_TITLE', 'NEW_MSG_INFO_REGISTER'],
  callAtentionLines: ['MSG_CUSTOMER_SERVICE_LINES', 'NEW_MSG_AYUDA_NEMBRA'],
  callEmergencyLine: ['MSG_AVISO_TITLE', 'NEW_MSG_AYUDA_NEMBRA'],
  noActiveUser601: ['NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
} satisfies NoticeTable;

/** These always say the same. */
export const FIXED_NOTICES = {
  incorrectValue: ['MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_CANTIDAD_NO_PERMITIDA'],
  closeSession: ['TITTLE_SESSION', 'MSG_SESSION_INACTIVIDAD'],
  userAlredyRegister: ['USER_ALREADY_REGISTERED', 'MSG_USER_EXISTS'],
  userNotExist: ['MSG_AVISO_TITLE', 'MSG_SERVICE_ERROR_SIN_CONTRATO_PREPAGADA_BODY'],
  currentPasswordDoestMatch: [
    'MSG_SERVICE_ERROR_DATA_LOGIN_TITLE',
    'MSG_SERVICE_ERROR_CURRENT_PASS_BODY',
  ],
  notEqualPassword: [
    'MSG_SERVICE_ERROR_DATA_LOGIN_TITLE',
    'MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY',
  ],
  samePasswordAbove: ['MSG_AVISO_TITLE', 'MSG_SAME_PASS_ADOVE'],
  errorExpiredCode: ['MSG_CODIGO_VENCIDO_TITLE', 'MSG_CODIGO_CONFIRMACION_VENCIDO'],
  maintenancePayMethod: ['MSG_TITLE_MANTENIMIENTO', 'MSG_MANTENIMIENTO_METODOS_PAGO', 'Aceptar'],
} satisfies NoticeTable;
