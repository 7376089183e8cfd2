/** A text, because the remote list gives it as one too. */
const biometricPrompt = (title: string) =>
  JSON.stringify({ title, subtitle: 'Para ingresar a tu cuenta Brimora', cancel: 'cancelar' });

export const identityTexts = {
  AUTHENTICATION_PROMPT_FACE: biometricPrompt('Escanea tu cara'),
  AUTHENTICATION_PROMPT_IRIS: biometricPrompt('Escanea tu cara'),
  AUTHENTICATION_PROMPT_FINGERPRINT: biometricPrompt('Escanea tu huella'),
  MSG_TITLE_INGRESAR_CODIGO_CORREO: 'Revisa tu correo',
  MSG_TITLE_INGRESAR_CODIGO_CELULAR: 'Revisa tu celular',
  MSG_TITLE_REVISA_CELULAR: 'Revisa tu celular',
  MSG_TITLE_REVISA_CORREO: 'Revisa tu correo electrónico',
  MSG_DESCRIPCION_RECUPERA_PASSWORD_CORREO_CELULAR:
    'Hemos enviado un código de confirmación de seis dígitos. No olvides ingresar el código lo antes posible.',
  MSG_NO_RECIBI_CODIGO: 'No recibí el código de confirmación',
  MSG_CODIGO_CONFIRMACION_VENCIDO:
    'El código ingresado ha vencido. Solicita uno nuevo e inténtalo otra vez.',
  MSG_ERROR_INVALID_CODE: 'El código ingresado no es válido. Verifica e inténtalo de nuevo.',
  MSG_CODIGO_VENCIDO_TITLE: 'Código vencido',
  MSG_TITLE_CODIGO_INCORRECTO: 'Código incorrecto',
  MSG_AUTORIZACIONES_SOLO_NUMEROS: 'Ingresa solo números.',
  MSG_TITLE_VALIDATE_REGISTER_DEVICE: '¿Registrar dispositivo seguro?',
  MSG_TITLE_CONFIRMATION_BIOMETRIC: 'No podrás activar el ingreso con huella',
  MSG_TITLE_CONFIRMATION_BIOMETRIC_FACE_ID:
    'No podrás activar el ingreso con reconocimiento facial',
  MSG_CONFIRMATION_BIOMETRIC:
    'Para activar el ingreso con huella, debes registrar este dispositivo como seguro.',
  MSG_CONFIRMATION_BIOMETRIC_FACE_ID:
    'Para activar el ingreso con reconocimiento facial, debes registrar este dispositivo como seguro.',
  MSG_TITLE_DEVICE_REGISTER: 'Dispositivo registrado',
  MSG_DEVICE_REGISTER:
    'Recuerda que desde tu cuenta puedes agregar o eliminar tus dispositivos seguros.',
  MSG_TITLE_VALIDATE_IDENTITY: '¡Verifica tu identidad!',
  MSG_VALIDATE_IDENTITY:
    'Cualquier huella registrada en este celular podrá ser usada para ingresar a tu cuenta Brimora desde este dispositivo.',
  MSG_VALIDATE_IDENTITY_TERMS:
    'Ten en cuenta la sección de datos biométricos en los Términos y Condiciones.',
  MSG_TITLE_ACTIVATE_CANCEL: 'Activación cancelada',
  MSG_ACTIVE_CANCEL: 'Los datos de tu cuenta no fueron guardados.',
  MSG_NOTIFY_BIOMETRIC:
    'Para activar el ingreso con tu huella, debes ingresar con tus datos de acceso: tipo de documento, número de documento y contraseña.',
  MSG_NOTIFY_BIOMETRIC_FACE_ID:
    'Para activar el ingreso con reconocimiento facial, debes ingresar con tus datos de acceso: tipo de documento, número de documento y contraseña.',
  MSG_VALIDATE_IDENTITY_FACE_ID:
    'Cualquier rostro registrado en este celular podrá ser usado para ingresar a tu cuenta Brimora desde este dispositivo.',
  MSG_TITLE_CONFIRMATION_SUCCESS: '¡Activación exitosa!',
  MSG_CONFIRMATION_SUCCESS:
    'Los datos de tu cuenta se han guardado. Podrás utilizar tu huella para iniciar sesión en este dispositivo de aquí en adelante.',
  MSG_CONFIRMATION_SUCCESS_FACE_ID:
    'Los datos de tu cuenta se han guardado. Podrás utilizar tu reconocimiento facial para iniciar sesión en este dispositivo de aquí en adelante.',
  MSG_ALERT_ACTIVE_BIOMETRIC:
    'El ingreso con huella esta habilitado, si deseas ingresar con contraseña puedes desmarcar esta opción.',
  MSG_ALERT_ACTIVE_BIOMETRIC_FACE_ID:
    'El ingreso con reconocimiento facial esta habilitado, si deseas ingresar con contraseña puedes desmarcar esta opción.',
  MSG_REMINDER_DEVICE: 'No volver a preguntar en este dispositivo',
  MSG_ACEPT_TERMS_CONDITIONS: 'Aceptar Términos y Condiciones',
  MSG_TITLE_READING_ERROR: 'Error de lectura',
  MSG_READING_ERROR: 'No se puede verificar tu identidad. Ingresa con tu contraseña.',
  MSG_TITLE_NO_COULD_REGISTER: 'No se podrá registrar',
  MSG_HAVE_NO_COULD_REGISTER:
    'Para registrar el dispositivo como seguro se requiere acceder a la ubicación.',
  MSG_TITLE_ERROR_IDENTITY: 'Identidad no verificada',
  MSG_ERROR_IDENTITY_BIOMETRIC_FACE_ID:
    'No se pudo completar la configuración de tu reconocimiento facial, vuelve a intentarlo.',
  MSG_ERROR_IDENTITY_BIOMETRIC:
    'No se pudo completar la configuración de tu huella, vuelve a intentarlo. ',
  MSG_TITLE_DELETE_DEVICE: '¿Desea eliminar el dispositivo?',
  MSG_DELETE_DEVICE:
    'Al eliminar el dispositivo deberás ingresar a tu cuenta con tu contraseña. Si deseas agregar el dispositivo como seguro de nuevo debes realizar la asociación de datos biométricos nuevamente.',
  MSG_TITLE_DEVICE_SUCCESS_DELETE: 'Dispositivo eliminado',
  MSG_DEVICE_SUCCESS_DELETE:
    'El dispositivo {1} ha sido eliminado de tu lista de dispositivos seguros.',
  MSG_TITLE_REGISTER_DEVICE_SECURE: '¿Registrar este dispositivo como seguro?',
  MSG_REGISTER_DEVICE_SECURE:
    'Al registrar este dispositivo como seguro te permitirá ingresar a tu cuenta Brimora sin pedirte el código de seguridad cada vez que inicies sesión.',
  MSG_TITLE_COD_SEGURITY: 'Código de seguridad',
  MSG_TITLE_REGISTER_SUCCESS_DEVICE_SECURE: 'Dispositivo registrado como seguro',
  MSG_REGISTER_SUCCESS_DEVICE_SECURE:
    'Recuerda que desde tu cuenta puedes agregar o eliminar tus dispositivos seguros.',
  MSG_ADD_DEVICE_SECURE: 'Agregar este dispositivo',
  MSG_LOCKOUT_PERMANENT: 'Demasiados intentos fallidos, no se puede verificar tu identidad.',
};
