import { settings } from '../switches';

const DELETION_MAIL = [
  '<p>Un usuario pidió eliminar su cuenta.</p>',
  '<p>{tipoIdentificacion} {numeroIdentificacion}, {nombreCompleto}<br>{correo}, {telefono}</p>',
  '<p>{fechaSlicitud}, {horaSolicitud}, {dispositivo} ({sistemaOperativo})</p>',
].join('');

const MESSAGES = {
  // The alert about every other failure needs these two first.
  PUBLIC_MSG_ERROR_ALERT_COMPONENT_ALGO_MAL: 'Algo salió mal',
  PUBLIC_MSG_ERROR_ALERT_COMPONENT_PORFAVOR_INTENTELO: 'Por favor, inténtalo más tarde.',

  MSG_TITLE_ACTUALIZACION_EXITOSO: 'Actualización exitosa',
  MSG_ACTUALIZACION_EXITOSO: 'Tus datos quedaron actualizados.',
  MSG_CONTENT_FOTO: 'Tu foto quedó actualizada.',
  MSG_TITLE_CHANGE_PASSWORD: 'Cambio exitoso',
  MSG_CHANGE_PASSWORD: 'Tu contraseña quedó actualizada.',
  MSG_TITLE_DOWNLOAD_CARNE: 'Descarga exitosa',
  MSG_DOWNLOAD_CARNE: 'Tu carné quedó guardado en tu dispositivo.',

  MSG_METODOPAGO_ALMACENADO_TITTLE: 'Tarjeta inscrita',
  MSG_METODOPAGO_ALMACENADO_BODY: 'Ya puedes pagar con esta tarjeta.',
  MSG_METODOPAGO_DATOSINCORRECTOS_TITTLE: 'Datos incorrectos',
  MSG_METODOPAGO_DATOSINCORRECTOS_BODY: 'Revisa los datos de tu tarjeta e inténtalo de nuevo.',
  MSG_METODOPAGO_YAEXISTE_TITTLE: 'Tarjeta ya inscrita',
  MSG_METODOPAGO_YAEXISTE_BODY: 'Esta tarjeta ya está entre tus métodos de pago.',

  MSG_PAGO_EXITOSO_TITULO: 'Pago exitoso',
  MSG_PAGO_EXITOSO_SUBTITULO: 'Recibimos tu pago.',
  MSG_PAGO_PENDIENTE_TITULO: 'Pago pendiente',
  MSG_PAGO_PENDIENTE_SUBTITULO: 'Tu banco está procesando el pago. No necesitas pagar de nuevo.',
  MSG_PAGO_PENDIENTE_TITULO_VALES: 'Pago pendiente',
  MSG_PAGO_PENDIENTE_SUBTITULO_VALES: 'sinMensaje',
  MSG_PAGO_RECHAZADO_TITULO: 'Pago rechazado',
  MSG_PAGO_RECHAZADO_SUBTITULO: 'Tu banco no aprobó el pago. No se hizo ningún cobro.',

  MSG_PAGOS_YA_INSCRITO_PAGO_AUTOMATICO: 'Este contrato ya tiene pago automático. ¿Quieres seguir?',
  MSG_NO_ACCESS_BODY: 'Este plan no tiene habilitada la funcionalidad seleccionada.',
  MSG_CONTRACT_SUSPENDED_MORA_BODY: 'Tu contrato está suspendido por falta de pago.',

  MSG_FIRST_ACCESS_TITLE: 'Actualiza tus datos',
  MSG_CREACION_EXITOSO_BODY: 'El cambio quedó guardado.',
  CONSULTA_ATENCIONES_ORDENES_MEDICAS_NO_DATOS:
    'No tienes órdenes médicas en los últimos XX meses.',
  CONSULTA_DETALLE_ORDENES_MEDICAS_NO_DATOS: 'Esta orden médica no tiene detalle.',
  MSG_AUTORIZACIONES_MEDICAMENTOS_CHECK_MENSAJE:
    'Confirmo que los datos son correctos, para que la autorización no se demore.',

  MSG_VIEW_MIS_DATOS: 'Consulta tus datos y mantenlos al día.',
  MSG_MIS_DATOS: 'Revisa tu información personal',
  MSG_MIS_DATOS1: 'y actualízala cuando cambie.',
  MSG_MIS_PLANES: 'Aquí están tus planes',
  MSG_MIS_PLANES1: 'y las personas que cubren.',

  MSG_NOTIFICACION_ELECTRONICA_RAVODIVIZ: 'Eliminación de cuenta',
  MSG_NOTIFICACION_ELECTRONICA_ASUNTO_OPERACION: 'Eliminación de cuenta {1} {2}',
  MSG_NOTIFICACION_ELECTRONICA_DESTINATARIO_OPERACION: 'operacion@correo.test',
  MSG_NOTIFICACION_ELECTRONICA_MENSAJE_OPERACION: DELETION_MAIL,
};

/** The message list. A text that a test sets wins here too, as messages win over parameters. */
export const messages = () =>
  Object.entries(MESSAGES).map(([name, value]) => ({
    name,
    value: settings.parameters[name] ?? value,
  }));
