const SERVICE_ERROR = 'Lo sentimos, estamos presentando inconvenientes. Inténtalo más tarde.';

export const sharedTexts = {
  MSG_DATOS_INCOMPLETOS:
    'Para poder continuar con el proceso, te invitamos a actualizar el correo electrónico y/o celular en la sección de Mis datos.',
  MSG_SPACE_NAME:
    'El nombre del archivo es muy largo o contiene espacios. Verifica y vuelve a intentarlo.',
  MSG_AVISO_IMPORTANTE_TITLE: 'Aviso importante',
  MSG_AVAILABLE_FILE_FORMAT_TITTLE: 'Cargar Archivo',
  MSG_AVAIBLE_FILE_FORMAT_ERROR: 'Error al cargar archivo. Intente nuevamente.',
  MSG_AVAILABLE_FILE_FORMAT_BODY: 'El formato del archivo no coincide con los permitidos.',
  MSG_UPDATE_DATA_CONTACT: 'Actualizar mis datos de contacto',
  MSG_SERVICE_ERROR_TITLE: 'Error Interno',
  MSG_SIZE_FILE: 'El tamaño del archivo no puede superar 4MB.',
  MSG_SERVICE_ERROR_BODY: SERVICE_ERROR,
  MSG_NO_RESULTADOS_TITLE: 'No hay resultados',
  MSG_NO_RESULTADOS_BODY: 'No hay resultados disponibles para la búsqueda solicitada',
  MSG_NO_INTERNET_CONNECTION_TITLE: 'Sin conexión a internet',
  MSG_NO_INTERNET_CONNECTION_BODY: 'Verifica tu conexión y vuelve a intentarlo.',
  MSG_ENVIO_INCIDENCIA: SERVICE_ERROR,
  MSG_SPACE_NAME_TITLE: 'Error',
  MSG_CAMBIO_EXITOSO_TITLE: 'Cambio exitoso.',
  MSG_AVISO_TITLE: 'Aviso',
  MSG_AUTORIZACIONES_CAMPO_REQUERIDO: 'Campo requerido.',
};
