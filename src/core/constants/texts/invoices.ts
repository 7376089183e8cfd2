import { SERVICE_LINES } from './lines';

export const invoicesTexts = {
  LABEL_PAGO_INCLUSION_BENEFICIARIO_TIPO_DOCUMENTO: 'Tipo de documento',
  LABEL_PAGO_INCLUSION_BENEFICIARIO_NUMERO_DOCUMENTO: 'Número de documento',
  LABEL_PAGO_INCLUSION_BENEFICIARIO_NUMERO_CONTRATO: 'Número de contrato',
  TITLE_INICIO_PAGOS: 'Pagos',
  SUBTITLE_INICIO_PAGOS:
    'Verifica el contrato seleccionado para realizar tus pagos con el método de pago de tu preferencia.',
  MSG_SELECCIONA_TU_METODO_PAGO_CONTRATO_NUEVO: 'Selecciona tu método de pago',
  NEW_CONTRACT_CANCEL: 'Contrato cancelado',
  NEW_CONTRACT_CANCEL_BODY: `El número de contrato diligenciado se encuentra cancelado. Verifica el número e inténtalo de nuevo. Si tienes dudas comunícate con nuestra línea de atención al ${SERVICE_LINES}.`,
  MSG_PAGOS_SIN_FACTURAS_PENDIENTES: 'No tienes facturas pendientes de pago',
  MSG_PAGOS_SIN_FACTURAS_DESCARGA:
    'Lo sentimos, en este momento no hay facturas disponibles para descargar. Inténtalo más tarde.',
  MSG_DESCARGA_FACTURA_CORRECTA_BODY: 'Se ha descargado correctamente la factura',
  MSG_DESCARGA_FACTURA_CORRECTA_TITLE: 'Descarga Correcta',
  MSG_SELECCIONAR_FACTURA_TITLE: 'Antes de continuar',
  MSG_SELECCIONAR_FACTURA_BODY: 'Por favor seleccione una factura',
  MSG_CANTIDAD_INSCRITO_MAYOR_PERMITIDO:
    'El valor ingresado no debe superar $15.000.000 para este método de pago',
  MSG_CANTIDAD_PSE_MAYOR_PERMITIDO:
    'El valor ingresado no debe superar $200.000.000 para este método de pago',
  MSG_NO_INFO_CONSULTA_ANTICIPO_BODY:
    'Lo sentimos, no puedes realizar el pago anticipado, ya que esta por fuera del tiempo permitido.',
  MSG_PERIOCIDAD_NO_MENSUAL:
    'Esta opción solo es para contratos con periodicidad mensual. Si deseas anticipar un pago diríjete a las oficinas de atención al usuario Brimora.',
  MSG_CANTIDAD_NO_PERMITIDA: 'El valor ingresado es menor al permitido. Inténtalo nuevamente.',
  MSG_SOLICITUD_NO_RELACIONADA:
    'El número de solicitud {#} no está asociado a la compañía {$}. Verifica e inténtalo de nuevo.',
  MSG_PAGOANTICIPADO_DESCUENTO: 'Aplica para pagos de 5 o más cuotas',
  MSG_PROGRAMAR_PAGO_AUTOMATICO:
    '¿Deseas **programar el pago automático** de esta factura con la tarjeta seleccionada?',
};
