export const paymentsTexts = {
  LABEL_DATOS_PAGADOR_TITLE: 'Datos del pagador',
  LABEL_DATOS_PAGADOR_TIPO_DOCUMENTO: 'Tipo de documento',
  LABEL_DATOS_PAGADOR_NUMERO_DOCUMENTO: 'Número de documento',
  LABEL_DATOS_PAGADOR_NOMBRES: 'Nombres',
  LABEL_DATOS_PAGADOR_APELLIDOS: 'Apellidos',
  LABEL_DATOS_PAGADOR_CORREO_ELECTRONICO: 'Correo electrónico',
  LABEL_DATOS_PAGADOR_TELEFONO: 'Teléfono o celular',
  LABEL_DATOS_PAGADOR_TELEFONO_HELP_TEXT: 'Prefijo ciudad + número fijo',
  LABEL_DATOS_PAGADOR_BUTTON: 'Continuar',
  SUBTITLE_PAGO_AUTOMATICO:
    'Añade, cambia o elimina la tarjeta que tienes inscrita para pago automático de tu factura.',
  SUBTITLE_HISTORIAL_PAGOS: 'Consulta el historial de todos tus pagos realizados.',
  SUBTITLE_METODOS_PAGO:
    'Gestiona tus pagos de forma fácil y segura guardando **tus tarjetas crédito o débito.**',
  BTN_ADD_AUTO_PAY: 'Agregar pago automático',
  BTN_DELETE_CARD: 'Eliminar tarjeta',
  BTN_ADD_CARD: 'Añadir tarjeta',
  MSG_ACTUALIZA_EXITOSO_BODY: 'Tu información ha sido actualizada correctamente',
  MSG_GUARDADA_EXITOSO_BODY: 'Tu información ha sido guardada correctamente',
  MSG_INVITACION_ACTUALIZAR_DATOS:
    'Te invitamos a realizar la actualización del correo electrónico y/o número celular en la funcionalidad de "Mis datos"',
  MSG_TRANSACTION_PENDING_PAGO_VALES: 'Transacción Pendiente',
  MSG_TRANSACTION_ON_PROCESS_BODY: 'Tienes transacciones pendientes, inténtalo más tarde',
  MSG_PAGOS_SIN_HISTORICO: 'No tienes registro de pagos.',
  MSG_FIRST_ACCESS_TITLE_UPDATE: 'Actualiza tus datos',
  MSG_FIRST_ACCESS_BODY_UPDATE:
    'Para poder continuar con el proceso, te invitamos a actualizar el correo electrónico y/o celular en la sección de Mis datos.',
  MSG_INCONVENIENTES_TARJETA_2:
    'No pudimos inscribir el método de pago solicitado. Por favor, comunícate con tu entidad bancaria para verificar el estado de tu tarjeta.',
  MSG_ELIMINAR_METODO_PAGO:
    'Ten en cuenta que al eliminar tu método de pago inscrito, también eliminarás tu pago automático (de estar habilitado) de tu cuota de Medicina prepagada.',
  MSG_USUARIO_SIN_DATOS_CORRESPONDENCIA:
    'Lo sentimos, no tenemos registrada la información de tu correo electrónico y/o número celular. Actualiza tus datos de correspondencia ingresando a la opción “Mis planes”.',
  MSG_CORRESPONSAL_TEXT1_ALTERNO:
    'La información de la solicitud ha sido enviada a su número celular registrado. Con este código podrás realizar el pago de tu vale en los siguientes corresponsales bancarios.',
  MSG_CORRESPONSAL_TITULO: 'Tu solicitud se realizó correctamente',
  MSG_CORRESPONSAL_TEXT2: 'Referencia para Pago',
  MSG_CORRESPONSAL_TEXT4: 'Realiza tu pago en',
  MSG_CORRESPONSAL_TEXT5: 'También puedes hacer tu pago en cualquier corresponsal bancario de ',
  MSG_CORRESPONSAL_TEXT6: 'Banco de Bogotá.',
  MSG_CORRESPONSAL_TEXT7:
    'Ten presente que al momento de realizar el pago en otros corresponsales, debes indicar el Convenio + Referencia de pago.',
  MSG_CORRESPONSAL_TEXT8: 'Ver puntos de pago',
  MSG_TITLE_MANTENIMIENTO: 'Estamos en mantenimiento',
  MSG_MANTENIMIENTO_METODOS_PAGO:
    'Estamos actualizando la funcionalidad de inscripción de métodos de pago. Temporalmente, te invitamos a realizar tus pagos por PSE o Tarjeta de crédito no inscrita. Agradecemos tu comprensión.',
  MSG_INVALID_FRANCHISE: 'La tarjeta no pertenece a nuestras franquicias.',
  MSG_MAYORES_EDAD_COMPRA_VALES: 'Solo mayores de edad pueden realizar la ',
  MSG_MAYORES_EDAD: 'mayores de edad',
  MSG_CONTINUE_MSG_MAYOR_EDAD:
    ' Por favor, ingresa los datos del pagador en el siguiente formulario.',
  MSG_COMPRA_DUPLICADO_CARNET: 'compra de duplicado de carné',
  MSG_COMPRA_VALES: 'compra de vales',
  MSG_TITLE_METODOS_PAGO: 'Métodos de pago',
  MSG_WHAT_IS_IT_METODOS_PAGO: '¿Qué es el **pago automático?**',
  MSG_BODY_WHAT_IS_IT_METODOS_PAGO:
    'Despreocúpate con nuestro sistema de **débito programado** y haz el **pago del contrato** de forma fácil y segura.',
  MSG_WHAT_IS_IT_DEFAULT_CARD: '¿Qué es la **tarjeta predeterminada?**',
  MSG_BODY_WHAT_IS_IT_DEFAULT_CARD:
    'Selecciona la tarjeta que deseas se visualice **por defecto para el pago de vales y otros servicios** y disfruta de una experiencia sin complicaciones.',
  MSG_CARDS: 'Tus tarjetas',
  MSG_CARD_DEFAULT: 'Tarjeta predeterminada',
  MSG_TITLE_MODAL_NUMBER_FEES: 'Número de cuotas',
  MSG_DESCRIPTION_MODAL_NUMBER_FEES_2:
    'Cambia el número de cuotas de tus pagos automáticos. Si deseas modificar las cuotas para el pago de otros contratos, deberás realizarlo desde el número de cuotas de cada plan.',
  MSG_INFO_PAYMENT_TYPE: '¿Pagas con tarjeta débito?',
  MSG_INFO_PAYMENT_TYPE_2:
    'Ten en cuenta que los pagos con débito se procesan por defecto a @1 cuota.@',
  MSG_TITLE_MODAL_AUTO_PAY_1: 'Tarjeta de Pago automático',
  MSG_TITLE_MODAL_AUTO_PAY_2: 'Pago automático',
  MSG_DESCRIPTIONS_MODAL_AUTO_PAY:
    'Selecciona los contratos sobre los cuales deseas guardar la tarjeta para pagos automáticos.',
  MSG_INFO_NO_METHODS_PAYMENTS:
    'No tienes ningún método de pago guardado. \nTe invitamos a guardar tus tarjetas y gestionar tus pagos automáticos.',
  MSG_INFO_NO_METHODS_PAYMENTS_2: 'No tienes ningún método de pago guardado.',
  MSG_TITLE_DELETE_CARD: 'Eliminar tarjeta',
  MSG_MODAL_DELETE_CARD:
    '¿Estás seguro de eliminar este método de pago? \n\nTen en cuenta que también se eliminarán todos los contratos relacionados al pago automático de esta tarjeta.',
  MSG_MODAL_DELETE_CARD_NOAUTOPAY: '¿Estás seguro de eliminar este método de pago?',
  MSG_TITLE_MODAL_DEFAULT_CARD: 'Tarjeta predeterminada',
  MSG_CONT_MODAL_DEFAULT_CARD:
    '¿Estás seguro de cambiar la tarjeta predeterminada? \n\nTen en cuenta que esta tarjeta será usada como método principal para todos los contratos que tengas activos.',
  MSG_MODAL_DEFAULT_CARD_2:
    'Para desmarcar esta tarjeta, primero debes seleccionar otra como predeterminada.',
  MSG_BTN_ADDED_OTHER_PLAN: 'Agregar otro plan',
  MSG_BTN_CHANGES_CARD: 'Cambiar tarjeta',
  MSG_TITLE_MODAL_SUCCESS_AUTO_PAY: 'Tu pago automático ha sido registrado con éxito',
  MSG_MODAL_SUCCESS_AUTO_PAY:
    'El pago automático para el @{1}@ ha sido registrado a la tarjeta @***{2}@. A partir del próximo periodo de facturación, los pagos se aplicarán automáticamente.',
  MSG_MODAL_SUCCESS_SEVERAL_AUTO_PAYS:
    'El pago automático para los planes seleccionados han sido registrados a la tarjeta @{1}@. A partir del próximo periodo de facturación, los pagos se aplicarán automáticamente.',
  MSG_TITLE_MODAL_DELETE_PAY_AUTO: 'Eliminar pago automático',
  MSG_MODAL_DELETE_PAY_AUTO:
    '¿Confirmas que deseas eliminar el pago automático del @{1}@ asociado a la tarjeta @***{2}?@',
  MSG_TITLE_MODAL_SUCCESS_DELETE_PAY_AUTO: 'Pago automático eliminado con éxito',
  MSG_MODAL_SUCCESS_DELETE_PAY_AUTO:
    'El pago automático del @{1}@ ha sido eliminado de la tarjeta @***{2}.@',
  MSG_TITLE_MODAL_SUCCESS_UPDATE_CUOTA: 'Actualización de cuotas realizada con éxito',
  MSG_MODAL_SUCCESS_UPDATE_CUOTA:
    'La actualización del número de cuotas en tu pago automático al @Plan {1}@ con la tarjeta @***{2}@ se ha completado exitosamente. Los cambios se reflejarán en tus próximos pagos a partir del siguiente periodo de facturación.',
  MSG_MODAL_LAST_PAY: 'Tus últimos pagos',
  MSG_MODAL_DESCRIPTION_LAST_PAY: 'Consulta los @pagos de tus facturas@ de los últimos 6 meses.',
  MSG_TITLE_MODAL_YOUR_PLAN_REGISTERED: 'Tu plan ya tiene una tarjeta registrada',
  MSG_MODAL_YOUR_PLAN_REGISTERED:
    'El plan que has seleccionado ya cuenta con una tarjeta registrada para pagos automáticos. Si confirmas el cambio, los pagos futuros se cargarán a la nueva tarjeta.',
  MSG_MODAL_YOUR_PLAN_REGISTERED_SUCCESS:
    'Los pagos automáticos al plan seleccionado serán cargados a la nueva tarjeta. Los cambios se reflejarán en tus próximos pagos a partir del siguiente periodo de facturación.',
  MSG_TITLE_MODAL_CONFIRM_CHANGE_CARD: 'Cambiar tarjeta',
  MSG_MODAL_CONFIRM_CHANGE_CARD:
    'Ten en cuenta que la tarjeta anterior y los pagos automáticos de los contratos asociados a esta serán eliminados y reemplazados por la tarjeta que hayas seleccionado.',
  MSG_TITLE_MODAL_DEBIT_MONTH: 'Débito mensual en cuenta bancaria',
  MSG_MODAL_DEBIT_MONTH:
    'No es posible guardar el plan seleccionado para pagos automáticos ya que este está siendo pagado mediante débitos mensuales a tu cuenta bancaria.',
  MSG_NO_PAYMENTS_REGISTERED: 'Aún no tienes pagos registrados.',
  MSG_NO_PAYMENTS_REGISTERED_6_MONTHS: 'No tienes pagos registrados en los últimos 6 meses.',
  MSG_TITLE_BANCARIZACION_INFO: 'Tarjeta débito o crédito',
  MSG_BANCARIZACION_INFO:
    'Completa los siguientes campos para guardar tu tarjeta crédito o débito y continuar con el pago. Se realizará un cargo de bajo monto a tu tarjeta para confirmar que se encuentra habilitada, una vez se realice la validación el monto será reembolsado.',
};
