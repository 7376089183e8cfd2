import { settings } from '../settings';

const middleware = `${settings.middlewareUrl}/jwe`;
const { pages, backupPages, previewPages, companySiteUrl } = settings;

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

  PUBLIC_MC_ONBOARDING: `${pages.login}/onBoarding`,
  PUBLIC_MC_LOGIN: `${pages.login}/login`,
  PUBLIC_MC_INACTIVITY: `${pages.login}/inactividad`,
  PUBLIC_MC_REGISTER: `${pages.register}/registro`,
  PUBLIC_MC_CHANGE_PASS: `${pages.password}/cambiarClave`,
  PUBLIC_MC_PRIVATE_PRE: `${pages.home}/`,
  PUBLIC_MC_PRIVATE_PROD: `${pages.home}/`,
  PUBLIC_MC_PRIVATE: `${pages.home}/`,
  PUBLIC_MC_MAP: `${pages.map}/map`,

  PUBLIC_MC_ONBOARDING_BACKUP: `${backupPages.login}/onBoarding`,
  PUBLIC_MC_LOGIN_BACKUP: `${backupPages.login}/login`,
  PUBLIC_MC_INACTIVITY_BACKUP: `${backupPages.login}/inactividad`,
  PUBLIC_MC_REGISTER_BACKUP: `${backupPages.register}/registro`,
  PUBLIC_MC_CHANGE_PASS_BACKUP: `${backupPages.password}/cambiarClave`,
  PUBLIC_MC_PRIVATE_BACKUP: `${backupPages.home}/`,
  PUBLIC_MC_MAP_BACKUP: `${backupPages.home}/map`,

  PUBLIC_MC_VERCEL_ONBOARDING: `${previewPages.login}/onBoarding`,
  PUBLIC_MC_VERCEL_LOGIN: `${previewPages.login}/login`,
  PUBLIC_MC_VERCEL_INACTIVITY: `${previewPages.login}/inactividad`,
  PUBLIC_MC_VERCEL_REGISTER: `${previewPages.register}/registro`,
  PUBLIC_MC_VERCEL_CHANGE_PASS: `${previewPages.password}/cambiarClave`,
  PUBLIC_MC_VERCEL_PRIVATE: `${previewPages.home}/`,

  PUBLIC_MC_VERCEL_ONBOARDING_BACKUP: `${backupPages.login}/onBoarding`,
  PUBLIC_MC_VERCEL_LOGIN_BACKUP: `${backupPages.login}/login`,
  PUBLIC_MC_VERCEL_INACTIVITY_BACKUP: `${backupPages.login}/inactividad`,
  PUBLIC_MC_VERCEL_REGISTER_BACKUP: `${backupPages.register}/registro`,
  PUBLIC_MC_VERCEL_CHANGE_PASS_BACKUP: `${backupPages.password}/cambiarClave`,
  PUBLIC_MC_VERCEL_PRIVATE_BACKUP: `${backupPages.home}/`,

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
