import { settings } from '@/core/settings';
import { SERVICE_LINES } from './lines';

export const insuranceTexts = {
  TEXT_INFO_CERTIFICADORETENCION:
    'Solicitud de certificado de retenciones, por favor diligencia la información de contacto para el envío del certificado.',
  SUBTITLE_TRAMITES_CERTIFICADOS:
    'Consulta, descarga y activa tus certificados tributarios y de viaje.',
  TITLE_TRAMITES_CERTIFICADOS: 'Trámites y certificados',
  TITLE_CERTIFICADO_TRIBUTARIO: 'Certificado tributario',
  SUBTITLE_CERTIFICADO_TRIBUTARIO: 'Consulta y descarga tus certificados tributarios.',
  TITLE_CERTIFICADO_SEGURO_VIAJE: 'Certificado seguro de viaje',
  SUBTITLE_CERTIFICADO_SEGURO_VIAJE:
    'Por ser usuario de Brimora o Ovelia cuentas con seguro de viaje.',
  TITLE_ACTIVAR_SEGURO: 'Activar seguro de viaje',
  TITLE_ACTIVAR_SEGURO_BENEFICIARIOS: 'Beneficiarios',
  SUBTITLE_ACTIVAR_SEGURO_BENEFICIARIOS:
    'Selecciona las personas que van a viajar y sus fechas de viaje.',
  MSG_CERTIFICADO_TRIBUTARIO_SELECCIONA_ANIO: 'Selecciona tu año',
  TITLE_SUCCESS_CERTIFICADORETENCION: 'Solicitud exitosa',
  BODY_SUCCESS_CERTIFICADORETENCION:
    'Sr(a) usuario, su solicitud fue radicada exitosamente con el número {1}, la respuesta a su solicitud la recibirá en su cuenta de correo electrónico en el transcurso de los siguientes 10 días hábiles ',
  NEW_MSG_NO_LIST_ACTIVATEINSURENCE: `En este momento no se encuentra disponible la activación de tu seguro de viaje. Realiza tu solicitud a través de Brimora con nuestra línea de atención al ${SERVICE_LINES}.`,
  MSG_USUARIO_CONTRACT: 'Selecciona por lo menos un usuario de tu contrato.',
  MSG_NO_RESULTADOS_BODY_CERTIFICADOS: 'No tienes certificados para este año.',
  MSG_IDIOMA_CERTIFICATE: 'Selecciona el idioma del certificado.',
  MSG_SELECCIONA_USUARIO_CERT_SEGURO_VIAJE: 'Selecciona el usuario que deseas consultar',
  MSG_DESCARGA_SEGURO_CORRECTA_TITLE: 'Descarga Completada',
  MSG_DESCARGA_SEGURO_CORRECTA_BODY: 'Se ha descargado el certificado de seguro correctamente',
  MSG_CERTIFICADO_ENVIAR_EMAIL_BODY: 'Los certificados serán enviados al correo electronico {$}.',
  MSG_CERTIFICADO_ENVIAR_EMAIL_TITLE: 'Resultados enviados',
  MSG_CERTIFICADO_DESCARGA_ERROR_TITLE: 'Error descargando archivo',
  MSG_CERTIFICADO_DESCARGA_ERROR_BODY:
    'Lo sentimos, estamos presentando inconvenientes para descargar el archivo. Intentalo nuevamente',
  MSG_HTML_SEGURO_VIAJE: `<body><span><p>Si tu viaje dura más de 30 días o quieres una cobertura más amplia, puedes adquirirla en la <a href="${settings.travelSalesUrl}"><b>página web de asistencia en viajes</b></a> o escribiendo al correo <a href="mailto:${settings.travelBrokerMail}"><b>${settings.travelBrokerMail}</b></a>.</p></span></body>`,
  MSG_TRANSACTION_SUCCESS_TITLE_ACTIVATE_INSURANCE: 'Seguro de viaje activado con éxito',
  MSG_GUIE_ACTIVATE_INSURANCE:
    '<b>Importante:</b> para acceder al beneficio, los asegurados y/o beneficiarios del Seguro de Viaje deben cumplir con los requisitos establecidos en las políticas de vinculación de la entidad aseguradora que proporciona la cobertura.',
  MSG_TEXT_RESPONSE: 'Ya existe una orden con estos datos y con los mismos beneficiarios',
  MSG_TITLE_INVALID_ACTIVATION: 'Activación inválida',
  MSG_BODY_INVALID_ACTIVATION:
    'Ya tienes un seguro de viaje activado para la fecha de inicio seleccionada. Por favor, modifica la fecha e inténtalo de nuevo.',
  MSG_TITLE_PAISES_FUERA_COBERTURA: 'Países con restricciones',
  NEW_MSG_SEGURO_ACTIVACION_EXITOSO:
    'El número de confirmación es **{1}** y será enviado a tu correo electrónico registrado.\n\n**Recuerda:** Para acceder al beneficio, los asegurados y/o beneficiarios del Seguro de Viaje deben cumplir con los requisitos establecidos en las políticas de vinculación de la entidad aseguradora que proporciona la cobertura.',
  NEW_MSG_SEGURO_PAISES_FUERA_COBERTURA:
    'Actualmente las relaciones de la compañía están restringidas con **Irán, Corea del Norte (DPRK)** y el **distrito de Crimea y Sebastopol**.\nLos siguientes países tienen sanciones específicas que afectan el comercio, bienes, servicios y negociación financiera, **cualquier transacción debe ser revisada por Compliance:**',
};
