import { settings } from '../settings';

const middleware = `${settings.middlewareUrl}/jwe`;
const { pagesUrl, pagesBackupUrl, pagesPreviewUrl, companySiteUrl } = settings;

/** The document store's root: an address of a document in it is this and the document's path. */
export const documentStoreUrl = `${settings.documentStoreUrl}/v1/projects/${settings.documentStoreProject}/databases/(default)/documents/`;

const enabledCountries = `${documentStoreUrl}enable_countries/countries`;

/**
 * Whole addresses. A build knows the hosts of its own environment only, so the names for
 * pre-production and production hold the same.
 */
export const addresses = {
  MIDDLEWARE_URL: middleware,
  URL_FIRESTORE_PRE: enabledCountries,
  URL_FIRESTORE_PROD: enabledCountries,

  PUBLIC_MC_ONBOARDING: `${pagesUrl}/onBoarding`,
  PUBLIC_MC_LOGIN: `${pagesUrl}/login`,
  PUBLIC_MC_INACTIVITY: `${pagesUrl}/inactividad`,
  PUBLIC_MC_REGISTER: `${pagesUrl}/registro`,
  PUBLIC_MC_CHANGE_PASS: `${pagesUrl}/cambiarClave`,
  PUBLIC_MC_PRIVATE_PRE: `${pagesUrl}/`,
  PUBLIC_MC_PRIVATE_PROD: `${pagesUrl}/`,
  PUBLIC_MC_PRIVATE: `${pagesUrl}/`,
  PUBLIC_MC_MAP: `${pagesUrl}/map`,

  PUBLIC_MC_ONBOARDING_BACKUP: `${pagesBackupUrl}/onBoarding`,
  PUBLIC_MC_LOGIN_BACKUP: `${pagesBackupUrl}/login`,
  PUBLIC_MC_INACTIVITY_BACKUP: `${pagesBackupUrl}/inactividad`,
  PUBLIC_MC_REGISTER_BACKUP: `${pagesBackupUrl}/registro`,
  PUBLIC_MC_CHANGE_PASS_BACKUP: `${pagesBackupUrl}/cambiarClave`,
  PUBLIC_MC_PRIVATE_BACKUP: `${pagesBackupUrl}/`,
  PUBLIC_MC_MAP_BACKUP: `${pagesBackupUrl}/map`,

  PUBLIC_MC_VERCEL_ONBOARDING: `${pagesPreviewUrl}/onBoarding`,
  PUBLIC_MC_VERCEL_LOGIN: `${pagesPreviewUrl}/login`,
  PUBLIC_MC_VERCEL_INACTIVITY: `${pagesPreviewUrl}/inactividad`,
  PUBLIC_MC_VERCEL_REGISTER: `${pagesPreviewUrl}/registro`,
  PUBLIC_MC_VERCEL_CHANGE_PASS: `${pagesPreviewUrl}/cambiarClave`,
  PUBLIC_MC_VERCEL_PRIVATE: `${pagesPreviewUrl}/`,

  PUBLIC_MC_VERCEL_ONBOARDING_BACKUP: `${pagesBackupUrl}/onBoarding`,
  PUBLIC_MC_VERCEL_LOGIN_BACKUP: `${pagesBackupUrl}/login`,
  PUBLIC_MC_VERCEL_INACTIVITY_BACKUP: `${pagesBackupUrl}/inactividad`,
  PUBLIC_MC_VERCEL_REGISTER_BACKUP: `${pagesBackupUrl}/registro`,
  PUBLIC_MC_VERCEL_CHANGE_PASS_BACKUP: `${pagesBackupUrl}/cambiarClave`,
  PUBLIC_MC_VERCEL_PRIVATE_BACKUP: `${pagesBackupUrl}/`,

  URL_FORM_ADD_PAY: `${companySiteUrl}/paymentez-tokenizacion-app`,
  URL_TERMINOS_CONDICIONES: `${companySiteUrl}/teminos-y-condiciones-web`,
  URL_PROTECCION_DATOS: `${companySiteUrl}/ley-de-proteccion-de-datos`,
  URL_DERECHOS_PRIVACIDAD: `${companySiteUrl}/en/politicas-privacidad-app`,
  URL_PUNTOS_CORRESPONSAL: `${settings.collectingBankUrl}/BuscadordePuntosBogota/?entidad=bogota`,
  URL_STORE_IOS: settings.iosStoreUrl,
  URL_STORE_ANDROID: settings.androidStoreUrl,

  URL_SERVICE_ACTIVACION_SEGURO_VIAJE: `${settings.travelInsurerUrl}/QA/WebApi/ActivateBeneficiary`,
  URL_SERVICE_CONSULTA_ESTADO_SEGURO_VIAJE: `${settings.travelInsurerUrl}/QA/WebApi/GetActivationState`,
  TELEREHABILITACION_MICROFRONT_BASE_URL: settings.telerehabilitationUrl,
  TELEREHABILITACION_MICROFRONT_CSS: `${settings.telerehabilitationUrl}/telerehabilitation-microfront.css`,
  TELEREHABILITACION_MICROFRONT_SCRIPT: `${settings.telerehabilitationUrl}/telerehabilitation-microfront.js`,
  URL_TOKEN_CARIAI: `${settings.assistantUrl}/hsmapi/createtoken`,
  URL_CARIAI: `${settings.assistantUrl}/hsmapi/sendhsm`,
  URL_TELEFONO_CARIAI_WHATSAPP: settings.assistantChatUrl,

  // Nothing in the application reads what follows. The company's remote lists may name it.
  MIDDLEWARE_URL_PRE: middleware,
  MIDDLEWARE_URL_PROD: middleware,
};
