import { SERVICE_LINES } from './lines';

export const passwordsTexts = {
  MSG_SAME_PASS_ADOVE: 'La contraseña debe ser distinta a las 3 anteriores registradas.',
  PASS_INVALID_POLITICS:
    'Tu contraseña no cumple con los criterios de seguridad. Consulta la fortaleza de la contraseña %b*AQUÍ*%b',
  MSG_SERVICE_ERROR_DATA_LOGIN_TITLE: 'Datos Incorrectos',
  MSG_SERVICE_ERROR_CURRENT_PASS_BODY: 'La contraseña actual no coincide. Vuelve a intentarlo.',
  MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY:
    'Tu nueva contraseña no puede ser igual a la anterior. Vuelve a intentarlo.',
  MSG_SERVICE_ERROR_DATA_LOGIN_BODY:
    'Tus datos no coinciden con nuestros registros. Verifica e inténtalo de nuevo.',
  MSG_NUEVAS_POLITICAS_CAMBIO_CONTRASENA:
    'Querido usuario, de acuerdo a nuestras nuevas políticas de seguridad, debes cambiar la contraseña para poder ingresar a tu Nembra.',
  MSG_ERROR_AUTENTICACION: 'Error en la autenticación por favor intente más tarde',
  MSG_SERVICE_ERROR_NO_REGISTER_BODY:
    'El tipo y número de documento no coinciden con nuestros registros. Verifica e inténtalo de nuevo.',
  MSG_SERVICE_ERROR_SIN_CONTRATO_PREPAGADA_BODY:
    'Lo sentimos, debes ser usuario de medicina prepagada para poder registrarte.',
  USER_ALREADY_REGISTERED: 'Usuario registrado',
  MSG_CAMBIO_CONTRASENA_EXITOSO_TITLE: 'Cambio exitoso de contraseña',
  MSG_CAMBIO_CONTRASENA_EXITOSO_BODY: 'Tu contraseña ha sido cambiada exitosamente',
  MSG_USER_EXISTS:
    'Los datos ingresados ya se encuentran registrados. Ingresa con tu usuario y contraseña.',
  MSG_PASSWORD_STRENGTH: 'Fortaleza de la contraseña',
  NEW_MSG_INFO_REGISTER: `Lo sentimos, no tenemos registrada la información de tu correo electrónico o número celular. Te invitamos a actualizar tus datos comunicándote a la línea de atención al ${SERVICE_LINES}`,
  MSG_FORCE_PASSWORD_TITLE: 'Recuerda que tu contraseña debe:',
  MSG_FORCE_PASSWORD_BODY: [
    'Ser diferente a tu documento de identidad',
    'Tener mínimo 10 caracteres (entre números, letras y caracteres especiales)',
    'Incluir por lo menos uno de estos símbolos !*@$=?.-',
    'Incluir por lo menos un número',
    'Incluir por lo menos un letra mayúscula',
    'Incluir por lo menos una minúscula',
  ] as readonly string[],
  MSG_PASSWORD_RECOMMENDATIONS: [
    'No uses combinaciones de meses y años',
    'No uses palabras de fácil recordación',
    'No uses nombres y apellidos',
    'No realices combinaciones de los anteriores items.',
    'La contraseña debe cambiarse cada 6 meses (180 días)',
  ] as readonly string[],
  MSG_TITLE_PASSWORD_EXPIRED: 'Contraseña vencida',
  MSG_PASSWORD_EXPIRED:
    'Lo sentimos, tu contraseña se encuentra vencida. Para restablecerla ingresa a la opción Olvidé mi contraseña.',
  MSG_TITLE_BLOCKED_ACCOUNT: 'Cuenta bloqueada',
  MSG_BLOCKED_ACCOUNT:
    'Has ingresado tus datos 5 veces de manera incorrecta. Por condiciones de seguridad hemos bloqueado tu cuenta. ',
  MSG_NOTIFICATION_TIME_BLOCKED:
    'Te invitamos a iniciar sesión nuevamente en 5 minutos , si no recuerdas tu contraseña la podrás restaurar en la opción Olvidé mi contraseña.',
};
