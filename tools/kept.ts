/*
 * Exports that stay although the application doesn't use them. `npm test -- lint` reports all others:
 * take away the word "export" or the whole thing, or name it here under its reason.
 */

// Parts of a whole that tests ask by themselves.
export { h45h1ngM3t40d } from '@/core/cipher';
// Tools for screens to come, which belong to a set that is in use.
export { DD_MM_YYToEpoch2 } from '@/core/dates';
export { NumberOfTypeDocumentOther, TypeDocumentForNumber } from '@/core/document-type-codes';
export { isEqualArrays } from '@/core/lists';
export {
  AddKeyForItem,
  AddKeyToObjInArr,
  deepCopy,
  deepEqual,
  excludeProperties,
} from '@/core/objects';
export { validarSeguridadPassword } from '@/core/password-score';
export { sleep } from '@/core/time';
export {
  consultarCiudadesAutorizaciones,
  consultarServiciosNoAutorizados,
} from '@/features/authorisations/request/request-options';
export { validarBeneficiarios } from '@/features/card/allowed-people';
export { getTokenBukeala } from '@/features/health-services/appointments';
// Services that no screen asks yet. The back end has them, and screens or hosted pages may want them.
export { AccesoOrientacionSaludN } from '@/features/health-services/assistant';
export { settlementSummary } from '@/features/invoices/advance/advance-payment';
export {
  consultarDirectorio,
  obtenerServicioDirectorio,
} from '@/features/medical-directory/directory-service';
export {
  agregarPrestadorFavorito,
  calificarPrestador,
  notificacionElectronica,
} from '@/features/medical-directory/provider-feedback';
export { consultarPersona } from '@/features/plans/persons';
export { formatearLista } from '@/features/travel-insurance/activation/notices';
export { getIdentificadoresActivarSeguroViaje } from '@/features/travel-insurance/insurance-services';
export { filterErrors } from '@/features/vouchers/lists/modal-filter-calendar';
export { animationTypes } from '@/kit/modal/modal';
export { GradientContainer } from '@/kit/screen-frame/screen-frame';
export { opacities } from '@/kit/theme/theme';
export { lastWindow } from '@/platform/modal-window';
export { obtenerExamenes } from '@/services/laboratory-orders';
export { createOauthToken } from '@/services/oauth-token';
export { verificacionCausales } from '@/session/access-by-day';
export { type StoredContractModule, storedContractModuleAccess } from '@/session/access-by-instant';
export { getDireccionResidencial } from '@/session/contact-data';
export { filterValidContracts, useCover } from '@/session/cover';
export { titleBiometricsSaveDevice, validateBiometricType } from '@/session/keychain';
export { eliminarDatosCierreSesion } from '@/session/login';
export { usePatientBasic, usePatientContactInformation } from '@/session/patients';
export { getHistoricoUsuario } from '@/session/person-data';
export { containerCases } from '@/shell/container/screen-states';
export {
  generatePdfMedicalOrders,
  respuestaGetFile,
  respuestaGetFileLaboratorios,
} from '@/shell/files/requested-documents';
export { getUserVitalSignsResults } from '@/shell/menus/menu-document';
export { exitApp, goToIndexInStack, lastRouteInStack } from '@/shell/navigation';
export {
  ModalSelectRadioList,
  useModalSelectRadioList,
} from '@/shell/pickers/modal-select-radio-list';
export { microfrontsKeys } from '@/web-apps/bridge';
