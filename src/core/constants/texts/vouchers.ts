export const vouchersTexts = {
  OPTION_VALES_FACTURA_ELECTRONICA: 'Factura electrónica (pdf)',
  OPTION_VALES_SOPORTES_PAGO: 'Descargar soporte',
  OPTION_VALES_COBERTURA_VALE_ESPECIAL: 'Cobertura vale especial',
  LABEL_TITLE_COMPRAR_VALES: 'Comprar vales',
  SUBTITLE_VALES_CONSUMIDOS:
    'Consulta tus vales consumidos que fueron utilizados en tus citas y procedimientos.',
  SUBTITLE_VALES_DISPONIBLES:
    'Consulta tus vales disponibles que podrás utilizar en tus citas y procedimientos.',
  SUBTITLE_INICIO_VALES: 'Verifica el contrato que tienes seleccionado para la compra de un vale.',
  MSG_NO_VALES_DISPONIBLES: 'No tienes vales disponibles.',
  MSG_NO_VALES_CONSUMIDOS: 'No tienes vales consumidos.',
  MSG_NO_VALES_DISPONIBLES_FILTRO_TITLE: 'No hay resultados',
  MSG_NO_VALES_CONSUMIDOS_FILTRO_BODY: 'No tienes vales consumidos para el periodo seleccionado',
  MSG_NO_NEED_VALES: 'No requieres vales para utilizar nuestros servicios.',
  MSG_MAX_30_DAYS: 'El periodo de búsqueda no debe ser superior a un mes.',
  MSG_PERIODO_INITIAL: 'El periodo inicial debe ser menor al periodo final',
  MSG_PERIODO_FINALY: 'El periodo final no debe ser menor al periodo inicial',
  MSG_TITLE_NO_E_BILL: 'Factura electrónica',
  MSG_NO_E_BILL:
    'La transacción de tu compra no genera una factura electrónica. Te invitamos a descargar el soporte de compra.',
  MSG_COBERTURA_VALES_ESPECIALES:
    'Para consultar la cobertura de los servicios que cubre el vale especial en tu plan, ingresa aquí.',
  MSG_INFO_VALES_CONFIRMACION:
    'Selecciona la **cantidad de vales** que deseas comprar y el **método de pago.**',
  MSG_INFO_VERIFY_CONTRACT:
    '**Verifica el contrato** que tienes seleccionado para la compra del vale.',
};
