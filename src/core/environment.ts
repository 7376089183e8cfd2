import { Platform } from 'react-native';
import { expo } from '../../app.json';
import { SPECIAL_FEATURES_MODES, type SpecialFeatures } from './build-modes';
import { settings } from './settings';

const AMBIENTES = Object.freeze({ DESARROLLO: 'DEV', PREPRODUCCION: 'PRE', PRODUCCION: 'PROD' });

/**
 * Hosted pages get this whole record, so no secret may stand in it. Two addresses end without a
 * slash, `PRODUCCION_URL_BRIMORA` and `URL_MFT_API`: the paths that follow them begin with one.
 * `PRODUCCION_` and `PREPRODUCCION_` in these names tell nothing of the environment.
 */
export const EnvironmentConfig = Object.freeze({
  AMBIENTES,
  AMBIENTE: settings.ambiente,
  PREPRODUCCION_URL_LIFERAY: `${settings.gatewayUrl}/ulvex/api/portalservicedxp/v1.0.0/`,
  PREPRODUCCION_URL_LIFERAY_PUT: `${settings.gatewayUrl}/ulvex/api/portales/1.0.0/`,
  PRODUCCION_URL_BRIMORA: settings.gatewayUrl,
  PREPRODUCCION_URL_BRIMORA: `${settings.gatewayUrl}/ulvex/api/`,
  PREPRODUCCION_URL_BUKEALA: `${settings.appointmentsUrl}/brimora/`,
  PREPRODUCCION_URL_CONECTOR_ULVEX: `${settings.connectorUrl}/`,
  VERSION_FOR_VALIDATION: Platform.OS === 'ios' ? '9.7.4' : '19.7.4',
  VERSION_TEXT: `Versión ${expo.version} ${expo.extra.releaseDate}`,
  FILESERVER_IS_PRODUCTION: settings.ambiente === AMBIENTES.PRODUCCION,
  APPDYNAMICS: Object.freeze({
    appKey: settings.agentKey,
    collectorURL: settings.agentCollectorUrl,
  }),
  URL_MFT_API: settings.fileTransferUrl,
});

/** This application's version. The company's list must name it, or the member is asked to update. */
export const UPDATE_VERSION = expo.version;

/** By this name the Android shop knows the application. */
export const ANDROID_PACKAGE = expo.android.package;

function activeMode(): SpecialFeatures {
  const mode = SPECIAL_FEATURES_MODES[settings.buildMode as keyof typeof SPECIAL_FEATURES_MODES];
  if (!mode) throw new Error(`There is no build mode "${settings.buildMode}"`);
  return mode;
}

/** One shared record: a change by the developers' modal is seen by every reader. */
export const specialFeatures = activeMode();
