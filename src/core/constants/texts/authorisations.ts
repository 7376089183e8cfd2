export const authorisationsTexts = {
  SUBTITLE_FILTER:
    'Selecciona el estado de la solicitud o filtra por un rango de fecha de la autorización.',
  TEXT_INFO_BUSCAR:
    'Puedes usar el campo de búsqueda por nombre del servicio o número de solicitud.',
  MINUTOS_DEFECTO_VALUE_ANS: '30 Minutos',
  MSG_TITULO_AUTORIZACION_ORDEN_MEDICA: 'Adjunta tu orden médica',
  MSG_SELECCIONA_TIPO_AUTORIZACION: 'Selecciona el tipo de autorización que deseas solicitar.',
  MSG_ERROR_RADICACION: 'Error al generar radicación intente nuevamente',
  MSG_NO_COINCIDENCIA_CONSULTA: 'No existen autorizaciones que coincidan con la búsqueda.',
  MSG_NO_SOLICITUDES: 'El usuario no tiene servicios en trámite de autorización.',
  MSG_USUARIO_NO_AUTORIZACIONES: 'El usuario no tiene autorizaciones en este momento',
  MSG_DATOS_BASICOS_SOLICITUD_CORRECTA_TITLE: 'Proceso Exitoso',
  MSG_DATOS_BASICOS_SOLICITUD_CORRECTA_BODY:
    'Tu solicitud de autorización ha sido radicada exitosamente con el No. {1} el {2} a las {3}. La respuesta a tu trámite será enviada a tu correo electrónico y/o número de celular en próximos días. ',
  MSG_OK_CAMBIO_RENOVACION:
    'La solicitud de cambio con radicado No. {1} fue realizada con éxito.\n\nLa respuesta será enviada al correo {2} en máximo {3} (minutos, hora(s), día(s) hábil(es)) de lunes a viernes de 7:00 am a 5:00 pm y sábados de 7:00 am a 12:00 pm',
  MSG_AMPLIAR_VIGENCIA_OK:
    'La autorización {1} fue renovada exitosamente con el número No.{2} y una nueva vigencia para el {3}',
  MSG_CAMBIO_NO_TIENE_AUTORIZACION_DILIGENCIADO:
    'No tienes autorizaciones relacionadas al número de solicitud diligenciado.',
  MSG_CAMBIO_NO_TIENE_AUTORIZACION:
    'No tienes autorizaciones relacionadas para el tipo de autorización seleccionado',
  MSG_CAMBIO_NO_TIENE_AUTORIZACION_RANGO_FECHAS:
    'No tienes atenciones relacionadas para el periodo seleccionado.',
  MSG_MAX_ARCHIVOS_SOLIC_AUTORIZACION:
    'Solo se pueden adjuntar hasta 4 archivos. Ten en cuenta que la suma de estos no debe superar los 4MB.',
  MSG_TITLE_RATED_APP: '¡Califica nuestra app!',
  MSG_RATED_APP:
    'Nos encantaría saber tu opinión. Tu calificación nos ayuda a mejorar y ofrecerte una mejor experiencia.',
  MSG_ERROR_FILTER_AUTHORIZATIONS1: 'La fecha inicio debe ser menor a la fecha fin.',
  MSG_ERROR_FILTER_AUTHORIZATIONS2: 'La fecha fin no puede ser menor a la fecha inicio.',
  MSG_ERROR_FILTER_AUTHORIZATIONS3: 'EL campo fecha inicio no puede estar vacío',
  MSG_ERROR_FILTER_AUTHORIZATIONS4: 'EL campo fecha fin no puede estar vacío',
  MSG_TITLE_CAMBIO_RENOVACION: 'Solicitud radicada',

  // Nothing in the application reads what follows. The company's remote lists may name it.
  MSG_HORAS_CAMBIO_RENOVACION: '8',
};
