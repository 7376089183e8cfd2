export const healthTexts = {
  TELEREHABILITACION_HEAD_TITLE: 'Tele-rehabilitación',
  MSG_ORIENTACION_SALUD_FUERA_SERVICIO:
    'Lo sentimos, Orientación en Salud está temporalmente fuera de servicio. Próximamente la habilitaremos.',
  MSG_CITAS_FUERA_SERVICIO:
    'Lo sentimos, citas está temporalmente fuera de servicio. Próximamente la habilitaremos.',
  MSG_ENVIO_CORRECTO_BODY: 'Reporte envíado satisfactoriamente, gracias por informarnos',
  MSG_ENVIO_CORRECTO_TITLE: 'Envío correcto',
  MSG_SELECCIONA_OPCION: 'Selecciona por lo menos una opción',
  MSG_ORIENTACION_SALUD_TEXT:
    'Nuestro servicio de **Orientación en salud está disponible a través de Vireya**, tu asistente virtual en WhatsApp.',
  MSG_ORIENTACION_TEXTO5: '¿Deseas continuar?',
  MSG_SIN_RESULTADOS_LABORATORIO_BODY: 'El usuario no tiene resultados de laboratorio.',
  MSG_DESCARGA_RESULTADO_LABORATORIO_CORRECTA_TITLE: 'Descarga exitosa',
  MSG_DESCARGA_RESULTADO_LABORATORIO_CORRECTA_BODY: 'Se ha descargado correctamente el documento.',
  MSG_SIN_RESULTADOS_LABORATORIO_FILTER_BODY:
    'No tienes resultados de laboratorio para el periodo seleccionado.',

  // Nothing in the application reads what follows. The company's remote lists may name it.
  MSG_PRESTADOR_SIN_BIOGRAFIA:
    'El profesional de salud o institución aún no ha ingresado ampliación de su información.',
};
