export const accountTexts = {
  TEXTO_MOTIVO_ELIMINAR_CUENTA: 'Seleccione el motivo',
  CAMBIO_EXITOSO: 'Actualización exitosa',
  ACTUALIZACION_FOTO: 'Foto actualizada correctamente',
  MSG_TITLE_SUCCES_DELETE: 'Cuenta elimina',
  MSG_CONFIRMACION_TEXT1: 'Hemos eliminado tu cuenta de manera exitosa.',
  MSG_NO_SERVICIOS_BODY: 'No hay actualizaciones de datos personales',
  MSG_CAMBIO_FALLIDO_TITLE: 'Cambio fallido',
  MSG_CAMBIO_FALLIDO_BODY: 'No ha realizado ningun cambio.',
  MSG_UPDATE_TITLE: 'Actualización exitosa',
  MSG_CAMBIO_EXITOSO_BODY_DATOS_BASICO:
    "Tu novedad la hemos recibido exitosamente, verifica el estado en los siguientes cinco (5) días, en la sección 'Histórico'.",
  MSG_AVISO_ESTAS_SEGURO_TITLE: '¿Estás seguro?',
  MSG_CONFIRMA_ELIMINAR_CUENTA:
    'Ten en cuenta que al eliminar tu cuenta de la app, también se borrarán tus datos personales del',
  MSG_CONFIRMA_ELIMINAR_CUENTA_2: 'portal web',
  MSG_CONFIRMA_ELIMINAR_CUENTA_3: 'para tus contratos con Brimora/Ovelia.',
  MSG_AVISO_SENTIMOS_QUE_TE_VAYAS: 'Sentimos que te vayas',
  MSG_AVISO_TEXTO2: 'Ayúdanos a conocer cuál es el motivo de tu decisión',
};
