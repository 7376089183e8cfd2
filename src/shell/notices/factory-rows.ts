import type { TextConstant } from '@/core/global-data';

/** Title, body and button; "Cerrar" when no button is named. */
export type NoticeRow = readonly [title: TextConstant, body: TextConstant, button?: string];

export type NoticeTable = Record<string, NoticeRow>;

/** Whoever shows one of these may replace its texts and add handlers. */
export const NOTICES = {
  // A notice titled "Error Interno" becomes the general alert: nobody reads the texts of these three.
  errorService: ['MSG_SERVICE_ERROR_TITLE', 'MSG_SERVICE_ERROR_BODY', 'cerrar'],
  envioIncidencia: ['MSG_SERVICE_ERROR_TITLE', 'MSG_ENVIO_INCIDENCIA'],
  errorGeneratingFiling: ['MSG_SERVICE_ERROR_TITLE', 'MSG_ERROR_RADICACION'],
  changeFailed: ['MSG_CAMBIO_FALLIDO_TITLE', 'MSG_CAMBIO_FALLIDO_BODY'],
  noResultForSearch: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_RESULTADOS_BODY'],
  noServicesPendingForAuth: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_SOLICITUDES'],
  userDoestHaveAuthorizations: ['MSG_AVISO_TITLE', 'MSG_USUARIO_NO_AUTORIZACIONES'],
  noUpdatesPersonalData: ['MSG_NO_RESULTADOS_TITLE', 'MSG_NO_SERVICIOS_BODY'],
  dontRegisterPay: ['MSG_NO_RESULTADOS_TITLE', 'MSG_PAGOS_SIN_HISTORICO'],
  dontBillDownload: ['MSG_NO_RESULTADOS_TITLE', 'MSG_PAGOS_SIN_FACTURAS_DESCARGA'],
  certificadoTributario: [
    'MSG_NO_RESULTADOS_TITLE',
    'MSG_NO_RESULTADOS_BODY_CERTIFICADOS',
    'cerrar',
  ],
  disabledByContingency: ['MSG_AVISO_TITLE', 'MSG_ORIENTACION_SALUD_FUERA_SERVICIO', 'Aceptar'],
  disabledByContingencyCitas: ['MSG_AVISO_TITLE', 'MSG_CITAS_FUERA_SERVICIO', 'Aceptar'],
  updateData: ['MSG_FIRST_ACCESS_TITLE', 'MSG_INVITACION_ACTUALIZAR_DATOS', 'Cambiar datos'],
  forContinueUpdateData: ['MSG_AVISO_TITLE', 'MSG_DATOS_INCOMPLETOS', 'Ir Mis Datos'],
  fileSizeExceed4MB: ['MSG_SPACE_NAME_TITLE', 'MSG_SIZE_FILE'],
  errorFormatFile: ['MSG_SPACE_NAME_TITLE', 'MSG_AVAILABLE_FILE_FORMAT_BODY'],
  errorUploadingFile: ['MSG_AVAILABLE_FILE_FORMAT_TITTLE', 'MSG_AVAIBLE_FILE_FORMAT_ERROR'],
  errorDownloadFile: [
    'MSG_CERTIFICADO_DESCARGA_ERROR_TITLE',
    'MSG_CERTIFICADO_DESCARGA_ERROR_BODY',
  ],
  reportSentSuccessfully: ['MSG_ENVIO_CORRECTO_TITLE', 'MSG_ENVIO_CORRECTO_BODY'],
  pendingTransactions: ['MSG_TRANSACTION_PENDING_PAGO_VALES', 'MSG_TRANSACTION_ON_PROCESS_BODY'],
  selectAtLeastOneUserInsuranceTravel: [
    'MSG_AVISO_TITLE',
    'MSG_SELECCIONA_USUARIO_CERT_SEGURO_VIAJE',
    'ACEPTAR',
  ],
  selectLanguageCertificate: ['MSG_AVISO_TITLE', 'MSG_IDIOMA_CERTIFICATE'],
} satisfies NoticeTable;

/** The same, with a button that calls customer service. */
export const NOTICES_WITH_CALL = {
  userContractDiscontinued: ['NEW_SIN_PERMISO', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'],
  notListBeneficiaryActivateinsurrence: [
    'MSG_AVISO_IMPORTANTE_TITLE',
    'NEW_MSG_NO_LIST_ACTIVATEINSURENCE',
  ],
  updatingDataOnlyInBank: ['MSG_NO_ACCESS_TITLE', 'NEW_MSG_NO_ACCESS_BODY_BANCO_REPUBLICA'],
  dontNeedVouchers: ['MSG_AVISO_TITLE', 'MSG_NO_NEED_VALES'],
} satisfies NoticeTable;

/** These always say the same. */
export const FIXED_NOTICES = {
  closeSession: ['TITTLE_SESSION', 'MSG_SESSION_INACTIVIDAD'],
  currentPasswordDoestMatch: [
    'MSG_SERVICE_ERROR_DATA_LOGIN_TITLE',
    'MSG_SERVICE_ERROR_CURRENT_PASS_BODY',
  ],
  notEqualPassword: [
    'MSG_SERVICE_ERROR_DATA_LOGIN_TITLE',
    'MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY',
  ],
  maintenancePayMethod: ['MSG_TITLE_MANTENIMIENTO', 'MSG_MANTENIMIENTO_METODOS_PAGO', 'Aceptar'],
} satisfies NoticeTable;
