/*
 * Turns names of text constants into the props of notices. Plain notices are rows in tables, which
 * two helpers turn into functions; those with a composed body, a changed text or handlers of their
 * own are written out and mostly go through titled or describe. Texts are looked up while a notice
 * is being made, so the same factory can give other words after the remote texts arrive.
 * Properties are merged by spreading, where the later one wins, so the place of a caller's
 * overrides decides what he may change.
 */
import { View } from 'react-native';
import { GlobalData, type TextConstant } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import { ModalSpecialContent } from './notice';
import type { NoticeBody, PropsModal } from './notice-types';
import { FIXED_NOTICES, NOTICES, NOTICES_WITH_CALL, type NoticeRow } from './notices/factory-rows';
import { goToLogin, goToStore } from './notices/links';
import {
  UNOPENED_FIXED_NOTICES,
  UNOPENED_NOTICES,
  UNOPENED_NOTICES_WITH_CALL,
} from './notices/unopened-rows';

type NoticeFactory = (overrides?: PropsModal) => PropsModal;

/**
 * A function and not a constant, because a reference taken when the module loads could miss texts
 * that are added later.
 */
const texts = () => GlobalData.StringConstants;

/**
 * The first two places of a row are names of constants, the third is the button's text itself. The
 * default steps in for undefined alone; an empty text would stay empty.
 */
const describe = ([title, body, textoBtn = 'Cerrar']: NoticeRow): PropsModal => ({
  titulo: texts()[title],
  cuerpo: texts()[body],
  textoBtn,
});

/**
 * The order of the spreads is the rule: row, then what the table shares, then the caller. With {
 * showCall: true } for the table, a caller's { showCall: false } gives false.
 */
function factories<Table extends Record<string, NoticeRow>>(table: Table, more?: PropsModal) {
  const entries = Object.entries(table).map(([name, row]): [string, NoticeFactory] => [
    name,
    (overrides) => ({ ...describe(row), ...more, ...overrides }),
  ]);
  // Object.fromEntries forgets the names of the keys. The cast brings them back, so that a
  // misspelt notice is a type error.
  return Object.fromEntries(entries) as { [Name in keyof Table]: NoticeFactory };
}

/**
 * These take no overrides: whatever a caller passes is ignored and the row stays as it is.
 */
function fixedFactories<Table extends Record<string, NoticeRow>>(table: Table) {
  const entries = Object.entries(table).map(([name, row]) => [name, () => describe(row)]);
  return Object.fromEntries(entries) as { [Name in keyof Table]: () => PropsModal };
}

/** For a body that is no plain constant. */
const titled = (title: TextConstant, cuerpo?: NoticeBody, overrides?: PropsModal): PropsModal => ({
  titulo: texts()[title],
  cuerpo,
  textoBtn: 'Cerrar',
  ...overrides,
});

/** Some texts name the customer-service line in its short form, which can't be dialled. */
function withWholeLine(title: TextConstant, body: TextConstant): NoticeFactory {
  // The optional call leaves a missing text undefined instead of throwing. The replacement is a
  // function so that a $ in the number is taken literally, and the first occurrence alone is
  // replaced. Overrides come after showCall, so a caller can still remove the call button.
  return (overrides) => {
    const { DEFAULT_TELEFONO_EMERGENCIA, NUMERO_LLAMADA_EMERGENCIA } = texts();
    const text = texts()[body]?.replace(
      DEFAULT_TELEFONO_EMERGENCIA,
      () => NUMERO_LLAMADA_EMERGENCIA,
    );
    return titled(title, text, { showCall: true, ...overrides });
  };
}

/** The remote list brings this one as a text: ['first', 'second']. */
function passwordRecommendations(): readonly string[] {
  // Splitting "['first', 'second']" at the quotes gives [, first, a comma with a space, second and
  // ]. The filter drops the pieces with brackets or commas, which leaves first and second. A value
  // that is already a list passes unchanged.
  const list = texts().MSG_PASSWORD_RECOMMENDATIONS;
  return typeof list === 'string' ? list.split("'").filter((piece) => !/[[\],]/.test(piece)) : list;
}

/**
 * A component, so its texts are read when it is drawn, whereas the title of forcePassword is read
 * when the notice is made.
 */
function PasswordRules() {
  return (
    <View style={{ gap: 6, marginBottom: 24 }}>
      <Text bold>{texts().MSG_FORCE_PASSWORD_TITLE}</Text>
      <ModalSpecialContent content={texts().MSG_FORCE_PASSWORD_BODY} />
      <Text bold style={{ marginTop: 8 }}>
        Recomendaciones:
      </Text>
      <ModalSpecialContent content={passwordRecommendations()} />
    </View>
  );
}

interface BiometricNotice {
  message: string;
  /** The phone's kind of biometry, in words. */
  type: string;
  /**
   * Not a list of buttons, in spite of the name: further properties for the notice, together with
   * the handler for changeData.
   */
  actions?: PropsModal & { changeData?: () => void };
}

/**
 * The two names are also the keys of the buttons, so a press finds its handler by its key. A
 * change of name has to be made in both places.
 */
interface TermsHandlers extends PropsModal {
  AceptarBiometricas?: () => void;
  CancelarBiometricas?: () => void;
}

/**
 * Both buttons close the sheet. The given names are the keys that onPressAction hears.
 */
const choice = (cancel: string, accept: string): PropsModal['actions'] => [
  { text: 'Cancelar', action: cancel, variant: 'outlined', closeModal: true },
  { text: 'Aceptar', action: accept, closeModal: true },
];

/** The notices by name, each made anew with the texts in force. They show nothing themselves. */
export const ModalFactories = {
  ...factories(NOTICES),
  ...factories(NOTICES_WITH_CALL, { showCall: true }),
  ...fixedFactories(FIXED_NOTICES),

  // Taking tituloM out of the rest keeps it from becoming a property of the notice. The rest comes
  // last and may replace the button text or showCall.
  modelRestrictAccess: ({ tituloM, ...notice }: PropsModal & { tituloM: string }): PropsModal => ({
    titulo: tituloM,
    textoBtn: 'Cerrar',
    showCall: true,
    ...notice,
  }),
  unassociatedRequest: (overrides?: PropsModal) =>
    titled('MSG_NO_RESULTADOS_TITLE', undefined, overrides),
  dontBillsPendingPay: (overrides?: PropsModal) =>
    titled(
      'MSG_NO_RESULTADOS_TITLE',
      <Text align="center" style={{ marginBottom: 20 }}>
        {texts().MSG_PAGOS_SIN_FACTURAS_PENDIENTES}
      </Text>,
      overrides,
    ),
  // Here the overrides come first and the body second, the reverse of sendCertidficateEmail.
  successCertificateRetetion: (overrides: PropsModal | undefined, body: NoticeBody) =>
    titled('TITLE_SUCCESS_CERTIFICADORETENCION', body, overrides),
  sendCertidficateEmail: (body: NoticeBody, overrides?: PropsModal) =>
    titled('MSG_CERTIFICADO_ENVIAR_EMAIL_TITLE', body, overrides),
  // The textoBtn argument stands before the overrides, so a textoBtn among those wins over it.
  successAuthorization: (body: NoticeBody, overrides: PropsModal | undefined, textoBtn: string) =>
    titled('MSG_DATOS_BASICOS_SOLICITUD_CORRECTA_TITLE', body, { textoBtn, ...overrides }),
  forcePassword: () => titled('MSG_PASSWORD_STRENGTH', <PasswordRules />, { textoBtn: 'Aceptar' }),

  /* Nothing opens the following ones today. */

  ...factories(UNOPENED_NOTICES),
  ...factories(UNOPENED_NOTICES_WITH_CALL, { showCall: true }),
  ...fixedFactories(UNOPENED_FIXED_NOTICES),

  noActiveByContract: withWholeLine('MSG_NO_ACCESS_TITLE', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'),
  useContractNoActivo: withWholeLine('NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'),
  contractInMora: withWholeLine(
    'NEW_MSG_NO_ACTIVE_CONTRACT_IN_MORA',
    'NEW_MSG_RESTRICCION_MENOR_EDAD',
  ),
  noResultsPamentNewContract: (body: NoticeBody, overrides?: PropsModal) =>
    titled('MSG_NO_RESULTADOS_TITLE', body, overrides),
  // Puts the number of months in the place of XX, with 6 when the constant is missing. Without a
  // text the body stays undefined.
  noMedicalOrders: (overrides?: PropsModal) => {
    const months = texts().CONSULTA_ATENCIONES_ORDENES_MEDICAS_NUMERO_MESES ?? '6';
    const body = texts().CONSULTA_ATENCIONES_ORDENES_MEDICAS_NO_DATOS;
    return titled(
      'MSG_NO_RESULTADOS_TITLE',
      body?.replace('XX', () => months),
      overrides,
    );
  },
  sendCode: (medium: string): PropsModal => ({
    titulo: `Revisa tu ${medium}`,
    cuerpo: texts().MSG_DESCRIPCION_RECUPERA_PASSWORD_CORREO_CELULAR,
    textoBtn: 'Cerrar',
  }),
  notRegistered: (): PropsModal => ({
    ...describe(['MSG_SERVICE_ERROR_DATA_LOGIN_TITLE', 'MSG_SERVICE_ERROR_NO_REGISTER_BODY']),
    onPressBtn: goToLogin,
  }),
  // If the constant for the button is undefined, describe falls back to 'Cerrar'; the press leads
  // to the store either way.
  updateVersion: (): PropsModal => ({
    ...describe(['MSG_NO_ACCESS_TITLE', 'NEW_VERSION_MSG_BODY', texts().NEW_VERSION_BTN_TEXT]),
    onPressBtn: goToStore,
  }),
  // The caller's properties are spread before actions and onPressAction, so he can change the
  // title or body but not the two buttons or what they do.
  modalPermissionsBiometricApp: ({ actions, message, type }: BiometricNotice): PropsModal => ({
    titulo: message,
    cuerpo: `Antes de usar ${type} debes otorgarle los permisos adecuados a la aplicación.`,
    ...actions,
    actions: choice('close', 'changeData'),
    // Cancelling brings the key 'close', for which this returns false and calls nothing.
    onPressAction: (_, key) => key === 'changeData' && actions?.changeData?.(),
  }),
  // Here the caller's properties come last and may replace anything, including the button.
  modalInfoAutenticationBiometric: ({ actions, message, type }: BiometricNotice): PropsModal => ({
    titulo: message,
    cuerpo: `Vas a utilizar ${type} para iniciar sesión.`,
    textoBtn: 'Aceptar',
    ...actions,
  }),
  ModalBiometricTermsAndConditions: (
    handlers: TermsHandlers | undefined,
    titulo: string,
  ): PropsModal => ({
    titulo,
    cuerpo: [
      'Hemos implementado una nueva funcionalidad de autenticación por medio de huella o reconocimiento facial. ',
      'Ten en cuenta la sección Datos biométricos  en  los Términos y condiciones de la app.  ',
      '¿Quieres continuar con esta opción?',
    ].join('\n\n'),
    ...handlers,
    actions: choice('CancelarBiometricas', 'AceptarBiometricas'),
    // The key of the button is the name of the handler. Without handlers, or without the one
    // pressed, nothing is called.
    onPressAction: (_, key) => handlers?.[key as 'AceptarBiometricas' | 'CancelarBiometricas']?.(),
  }),
};
