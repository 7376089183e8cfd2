import { TryAgainComponent } from './contents';
import { closes, leaves, makeNotice, type NoticeCatalogue, staysOpen } from './make-notice';
import { marks } from './marks';

/** What went wrong. Hosted pages may ask for these, too. */
export const Errors = {
  noInternetConnection: () =>
    makeNotice('MSG_NO_INTERNET_CONNECTION_TITLE', 'MSG_NO_INTERNET_CONNECTION_BODY', [
      staysOpen('Reintentar'),
    ]),
  notRegistered: () =>
    makeNotice('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_SERVICE_ERROR_NO_REGISTER_BODY', [
      closes('Cerrar'),
    ]),
  authError: () =>
    makeNotice('MSG_SERVICE_ERROR_TITLE', 'MSG_ERROR_AUTENTICACION', [closes('Cerrar')]),
  incorrectData: () =>
    makeNotice('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_SERVICE_ERROR_DATA_LOGIN_BODY', [
      closes('Cerrar'),
    ]),
  errorService: () =>
    makeNotice('MSG_SERVICE_ERROR_TITLE', 'MSG_SERVICE_ERROR_BODY', [closes('Cerrar')]),
  biometryAuthFailed: () =>
    makeNotice('MSG_TITLE_READING_ERROR', 'MSG_READING_ERROR', [leaves('Cerrar')], marks.biometric),
  tooManyAttemptsTryAgain: ({ onPressAction }) =>
    makeNotice(
      'MSG_TITLE_READING_ERROR',
      <TryAgainComponent onPressAction={onPressAction} />,
      [],
      marks.biometric,
    ),
  lockoutPermanent: () =>
    makeNotice(
      'MSG_TITLE_READING_ERROR',
      'MSG_LOCKOUT_PERMANENT',
      [closes('Ingresa con contraseña')],
      marks.biometric,
    ),
  errorInvalidCode: () =>
    makeNotice('MSG_TITLE_CODIGO_INCORRECTO', 'MSG_ERROR_INVALID_CODE', [staysOpen('Cerrar')]),
} satisfies NoticeCatalogue;
