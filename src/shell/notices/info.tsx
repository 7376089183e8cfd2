import { builtInConstants } from '@/core/constants/catalogue';
import { GlobalData } from '@/core/global-data';
import type { PropsModal } from '../notice-types';
import {
  AccountDeletionText,
  BiometricConfirmation,
  CentredText,
  RegisterSecureDeviceContent,
} from './contents';
import { closes, leaves, makeNotice, type NoticeCatalogue, staysOpen } from './make-notice';
import { marks } from './marks';
import { NoticePiece } from './pieces';

const texts = () => GlobalData.StringConstants;

const cancelOr = (text: string, action: string) => [
  leaves('Cancelar', 'cancel'),
  closes(text, action),
];

/** Remote texts hold their line breaks as a backslash and an n, and indent what follows. */
export const withLineBreaks = (text: string) =>
  text.replaceAll('\\n', '\n').replace(/\n\n\s+/g, '\n\n');

const cardDeletion = (text: string): PropsModal => ({
  icon: marks.warning,
  title: texts().MSG_TITLE_DELETE_CARD,
  content: withLineBreaks(text),
  actions: cancelOr('Eliminar', 'delete'),
});

/** Information and questions. */
export const Info = {
  /** The button leads to the store. The notice stays until its caller closes it. */
  updateVersion: () =>
    makeNotice('MSG_NO_ACCESS_TITLE', 'NEW_VERSION_MSG_BODY_NEW', [
      staysOpen(texts().NEW_VERSION_BTN_TEXT, 'goToStore'),
    ]),
  changePassword: () =>
    makeNotice('MSG_AVISO_IMPORTANTE_TITLE', 'MSG_NUEVAS_POLITICAS_CAMBIO_CONTRASENA', [
      closes('Aceptar'),
    ]),
  selectPaymentMethodAsMain: () => ({
    title: 'Selecciona método de pago como principal',
    content: '¿Estás seguro de marcar este método de pago como principal?',
    actions: cancelOr('Aceptar', 'accept'),
  }),
  deletePaymentMethod: () =>
    makeNotice(
      'MSG_AVISO_IMPORTANTE_TITLE',
      'MSG_ELIMINAR_METODO_PAGO',
      cancelOr('Aceptar', 'accept'),
    ),
  deleteAccount: () => ({
    icon: marks.notification,
    title: builtInConstants.MSG_AVISO_ESTAS_SEGURO_TITLE,
    content: <AccountDeletionText />,
    actions: cancelOr('Continuar', 'continue'),
  }),
  registerSecureDevice: () =>
    makeNotice(
      'MSG_TITLE_VALIDATE_REGISTER_DEVICE',
      <RegisterSecureDeviceContent />,
      [leaves('No'), closes('Sí')],
      marks.mobile,
    ),
  successRegisterSecureDevice: () =>
    makeNotice(
      'MSG_TITLE_DEVICE_REGISTER',
      'MSG_DEVICE_REGISTER',
      [closes('Continuar')],
      marks.success,
    ),
  notificationBiometricDataIncomplete: () => ({
    icon: marks.biometricFailed,
    content: (
      <NoticePiece name="StructureParametersBiometrics" infoModal="notificationDataIncomplete" />
    ),
    actions: [closes('Cerrar')],
  }),
  warningEntryBiometric: () =>
    makeNotice(
      'MSG_TITLE_CONFIRMATION_BIOMETRIC',
      <BiometricConfirmation />,
      [leaves('No registrar'), closes('Sí registrar')],
      marks.warning,
    ),
  requiredGeoLocationPermissions: () =>
    makeNotice(
      'MSG_TITLE_NO_COULD_REGISTER',
      'MSG_HAVE_NO_COULD_REGISTER',
      [leaves('No permitir'), closes('Permitir')],
      marks.warning,
    ),
  neverAskAgainLocationPermissions: () =>
    makeNotice('MSG_TITLE_NO_COULD_REGISTER', 'MSG_HAVE_NO_COULD_REGISTER', [leaves('Cerrar')]),
  deleteDeviceSecure: () =>
    makeNotice(
      'MSG_TITLE_DELETE_DEVICE',
      'MSG_DELETE_DEVICE',
      [leaves('Cancelar'), closes('Aceptar')],
      marks.warning,
    ),
  deleteDeviceSuccess: () => ({
    icon: marks.success,
    title: texts().MSG_TITLE_DEVICE_SUCCESS_DELETE,
    actions: [leaves('Aceptar')],
  }),
  registerDeviceSecure: () =>
    makeNotice(
      'MSG_TITLE_REGISTER_DEVICE_SECURE',
      'MSG_REGISTER_DEVICE_SECURE',
      [leaves('Cancelar'), staysOpen('Aceptar')],
      marks.warning,
    ),
  codeSecure: ({ onPressAction }) =>
    makeNotice(
      'MSG_TITLE_COD_SEGURITY',
      <NoticePiece name="SelectMethodVerifyCode" onPressAction={onPressAction} />,
      [],
    ),
  enterSecureCode: () =>
    makeNotice('MSG_TITLE_COD_SEGURITY', <NoticePiece name="EnterSecureCode" />, []),
  successRegisterDeviceSecure: () =>
    makeNotice(
      'MSG_TITLE_REGISTER_SUCCESS_DEVICE_SECURE',
      'MSG_REGISTER_SUCCESS_DEVICE_SECURE',
      [closes('Aceptar')],
      marks.secured,
    ),
  notificationPasswordWillExpire: () =>
    makeNotice('MSG_TITLE_PASSWORD_EXPIRED', 'MSG_PASSWORD_EXPIRED', [closes('Aceptar')]),
  notificationBlockedAccount: () => ({
    title: texts().MSG_TITLE_BLOCKED_ACCOUNT,
    content: texts().MSG_BLOCKED_ACCOUNT + texts().MSG_NOTIFICATION_TIME_BLOCKED,
    actions: [closes('Olvide mi contraseña'), leaves('Aceptar')],
  }),
  firstAccess: () =>
    makeNotice('MSG_FIRST_ACCESS_TITLE_UPDATE', 'MSG_FIRST_ACCESS_BODY_UPDATE', [
      leaves('Cerrar'),
      closes('Cambiar datos'),
    ]),
  filterAutorithazion: () => ({
    title: 'Filtro',
    content: <NoticePiece name="AuthorizationsFilter" />,
    actions: [leaves('Cancelar'), staysOpen('Aceptar')],
  }),
  ratedApp: () =>
    makeNotice('MSG_TITLE_RATED_APP', 'MSG_RATED_APP', [leaves('Cancelar'), closes('Enviar')]),
  noEBill: () => makeNotice('MSG_TITLE_NO_E_BILL', 'MSG_NO_E_BILL', [closes('Aceptar')]),
  contractInactivity: () =>
    makeNotice('NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY', [
      closes('Llamar'),
      leaves('Cerrar'),
    ]),
  noVouchersAvailable: () =>
    makeNotice('MSG_NO_RESULTADOS_TITLE', <CentredText name="MSG_NO_VALES_DISPONIBLES" />, [
      leaves('Cerrar'),
    ]),
  noVouchersConsumed: () =>
    makeNotice('MSG_NO_RESULTADOS_TITLE', <CentredText name="MSG_NO_VALES_CONSUMIDOS" />, [
      leaves('Cerrar'),
    ]),
  noVouchersConsumedFiltre: () =>
    makeNotice(
      'MSG_NO_VALES_DISPONIBLES_FILTRO_TITLE',
      <CentredText name="MSG_NO_VALES_CONSUMIDOS_FILTRO_BODY" />,
      [leaves('Cerrar')],
    ),
  deleteCardMethodPay: () => cardDeletion(texts().MSG_MODAL_DELETE_CARD),
  deleteCardMethodPayNoAutoPay: () => cardDeletion(texts().MSG_MODAL_DELETE_CARD_NOAUTOPAY),
  defaultCardMethodPay: () =>
    makeNotice(
      'MSG_TITLE_MODAL_DEFAULT_CARD',
      'MSG_CONT_MODAL_DEFAULT_CARD',
      cancelOr('Aceptar', 'accept'),
      marks.warning,
    ),
  defaultCardMethodPay2: () =>
    makeNotice(
      'MSG_TITLE_MODAL_DEFAULT_CARD',
      'MSG_MODAL_DEFAULT_CARD_2',
      [leaves('Cancelar')],
      marks.warning,
    ),
  planWithCardRegistered: () =>
    makeNotice(
      'MSG_TITLE_MODAL_YOUR_PLAN_REGISTERED',
      'MSG_MODAL_YOUR_PLAN_REGISTERED',
      [leaves('Cancelar', 'cancel'), staysOpen('Aceptar', 'accept')],
      marks.warning,
    ),
  planWithCardRegisteredSuccess: () =>
    makeNotice(
      'MSG_CAMBIO_EXITOSO_TITLE',
      'MSG_MODAL_YOUR_PLAN_REGISTERED_SUCCESS',
      [closes('Aceptar', 'accept')],
      marks.success,
    ),
  monthlyDebit: () =>
    makeNotice(
      'MSG_TITLE_MODAL_DEBIT_MONTH',
      'MSG_MODAL_DEBIT_MONTH',
      [closes('Aceptar', 'accept')],
      marks.warning,
    ),
  onlyTargetChangeCard: () =>
    makeNotice(
      'MSG_TITLE_MODAL_CONFIRM_CHANGE_CARD',
      'MSG_MODAL_CONFIRM_CHANGE_CARD',
      cancelOr(texts().MSG_BTN_CHANGES_CARD, 'accept'),
      marks.warning,
    ),
  notListBeneficiaryActivateinsurrence: () =>
    makeNotice('MSG_AVISO_IMPORTANTE_TITLE', 'NEW_MSG_NO_LIST_ACTIVATEINSURENCE', [
      leaves('llamar', 'llamar'),
      closes('cerrar', 'accept'),
    ]),
} satisfies NoticeCatalogue;
