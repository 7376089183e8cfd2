import { GlobalData } from '@/core/global-data';
import { ObserverContracts } from '@/session/observer-contracts';

interface StateTexts {
  title: string;
  body: string;
  subtitle?: string;
}

type Constants = typeof GlobalData.StringConstants;
type TextName = {
  [Name in keyof Constants]-?: Constants[Name] extends string ? Name : never;
}[keyof Constants];

/** The texts in force when the state is drawn: the remote ones may have arrived since. */
const constants = (title: TextName, body: TextName) => (): StateTexts => ({
  title: GlobalData.StringConstants[title],
  body: GlobalData.StringConstants[body],
});

const sinPermisos = constants('NEW_SIN_PERMISO', 'NEW_MSG_NO_ACCESS_BODY');

/** "6010123456" becomes "601 0123456", and "018000000321" becomes "01 8000 000321". */
const displayed = (line: string) =>
  line.replace(/^(60\d)(\d{7})$/, '$1 $2').replace(/^(01)(8000)(\d+)$/, '$1 $2 $3');

function notAccess(): StateTexts {
  const { NOT_ACCESS, NUMERO_LLAMADA_EMERGENCIA, LINEA_NACIONAL } = GlobalData.StringConstants;
  if (ObserverContracts.contractSelected.nameRol === 'Beneficiario') return sinPermisos();
  return {
    title: NOT_ACCESS,
    subtitle: 'Verifica el plan elegido e inténtalo nuevamente.',
    body: [
      'Si tienes dudas comunícate con nuestras líneas de atención: ',
      `Línea en Bogotá ${displayed(NUMERO_LLAMADA_EMERGENCIA)} `,
      `o línea nacional ${displayed(LINEA_NACIONAL)}`,
    ].join('\n'),
  };
}

/** Some texts hold the short form of the service line, which can't be dialled from everywhere. */
const withFullLine = (title: TextName, body: TextName) => (): StateTexts => {
  const { DEFAULT_TELEFONO_EMERGENCIA, NUMERO_LLAMADA_EMERGENCIA } = GlobalData.StringConstants;
  const texts = constants(title, body)();
  return {
    ...texts,
    body: texts.body.replace(DEFAULT_TELEFONO_EMERGENCIA, () => NUMERO_LLAMADA_EMERGENCIA),
  };
};

/** Why a screen shows no content of its own. */
export const keys = {
  notAccess,
  inMora: constants('NEW_MSG_NO_ACTIVE_CONTRACT_IN_MORA', 'NEW_MSG_CONTRACT_SUSPENDED_MORA_BODY'),
  inActivo: withFullLine('NEW_MSG_NO_ACTIVE_USER', 'NEW_MSG_NO_ACTIVE_CONTRACT_BODY'),
  notAccessBcoRepublica: constants(
    'MSG_AVISO_IMPORTANTE_TITLE',
    'NEW_MSG_NO_ACCESS_BODY_BANCO_REPUBLICA',
  ),
  sinPermisos,
  NotPermissions: withFullLine('NEW_SIN_PERMISO', 'NEW_MSG_RESTRICCION_MENOR_EDAD'),
  noAccessContract: constants('NEW_MSG_CONTRACT_SIN_BENE', 'NEW_MSG_NO_ACCESS_MIS_SEGUROS'),
  notServiceEnabled: constants('MSG_TITLE_SERVICE_INHABILITADO', 'MSG_ORIENTACION_NO_HABILITADO'),
  notAccessBeneficiario: constants(
    'NEW_SIN_PERMISO_BENEFICIARIO',
    'NEW_MSG_NO_ACCESS_BODY_BENEFICIARIO',
  ),
};

export type ScreenState = keyof typeof keys;

export const containerCases = Object.fromEntries(Object.keys(keys).map((key) => [key, key])) as {
  [State in ScreenState]: State;
};
