const NEW_VERSION =
  'Una nueva versión de la app se encuentra en tiendas. Por favor vaya a su tienda y descargue la actualización para disfrutar de las nuevas funcionalidades';

export const sessionTexts = {
  MSG_SHOW_MODAL_MESSAGE_REMEMBER_CONTRACT_BODY:
    'Recuerda verificar el plan sobre el que vas a navegar, puedes cambiarlo desde esta opción.',
  MSG_SHOW_MODAL_MESSAGE_REMEMBER_CONTRACT:
    'Recuerda verificar el plan seleccionado sobre el que vas a navegar tu Nembra.',
  MSG_COMPRAR_VALES_TEXTBOLD_CONTRATO_RECORDAR: 'Verifica el contrato ',
  NEW_VERSION_MSG_BODY_NEW: NEW_VERSION,
  NEW_VERSION_BTN_TEXT: 'Ir a tienda',
  TITTLE_SESSION: 'Inicia Sesión',
  MSG_SESSION_INACTIVIDAD: 'Por seguridad tu sesión se ha cerrado, puedes ingresar nuevamente',
  MSG_TITLE_STILL_THERE: '¿Sigues ahí?',
  MSG_BODY_STILL_THERE:
    'Detectamos que no hubo actividad durante un tiempo, el cierre de sesión automático ayuda a la seguridad de tu cuenta.',
  MSG_TITLE_INFO_METODOS_PAGO: '¡Hemos mejorado los **Métodos de pago para ti!**',
  MSG_INFO_METODOS_PAGO_1: 'Hemos realizado un cambio en la funcionalidad de **Métodos de pago:**',
  MSG_INFO_METODOS_PAGO_2:
    '1. Ahora encontrarás tus métodos de pago entre las opciones de **tu perfil.**',
  MSG_INFO_METODOS_PAGO_3:
    '2. La funcionalidad de **Pagos automáticos** ahora estará integrada dentro de la opción de Métodos de pago.',
  MSG_DEVICE_COMPROMISE_TITLE: 'Riesgo de seguridad',
  MSG_DEVICE_COMPROMISE_CONTENT:
    'Detectamos que este dispositivo tiene vulnerabilidades de seguridad. Para proteger tus datos, la app no puede ejecutarse en estas condiciones.',
  MSG_DEVICE_COMPROMISE_REF: 'Código de referencia:',
  MSG_DEVICE_COMPROMISE_TYPE_SSL: ' SEG-003',
  NEW_VERSION_MSG_BODY: NEW_VERSION,
};
