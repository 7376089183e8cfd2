/*
 * Exports that stay although the application doesn't use them. `npm test -- lint` reports all others:
 * take away the word "export" or the whole thing, or name it here under its reason.
 */

/* Services of the back end that no screen asks yet: screens to come, or pages that we host, may. */

export {
  getHomologateIdentificationType,
  requestCertificateFile,
} from '@/features/certificates/tax-certificates';
export { getTokenBukeala } from '@/features/health-services/appointments';
export { AccesoOrientacionSaludN } from '@/features/health-services/assistant';
export { consultarDirectorio } from '@/features/medical-directory/directory-service';
export {
  agregarPrestadorFavorito,
  calificarPrestador,
  notificacionElectronica,
} from '@/features/medical-directory/provider-feedback';
export { getHistoricoUsuario } from '@/features/member-data/person-data';
export { consultarPersona } from '@/features/plans/persons';
export { getIdentificadoresActivarSeguroViaje } from '@/features/travel-insurance/insurance-services';
export { obtenerExamenes } from '@/services/laboratory-orders';
export { createOauthToken } from '@/services/oauth-token';
export { useCover } from '@/session/cover';
export { usePatientBasic, usePatientContactInformation } from '@/session/patients';
export {
  generatePdfMedicalOrders,
  respuestaGetFile,
  respuestaGetFileLaboratorios,
} from '@/shell/files/requested-documents';
export { getUserVitalSignsResults } from '@/shell/menus/menu-document';

/* Tools for screens to come. Each belongs to a set of which the others are in use. */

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
export { validarBeneficiarios } from '@/features/card/allowed-people';
export { animationTypes } from '@/kit/modal/modal';
export { GradientContainer } from '@/kit/screen-frame/screen-frame';
export { verificacionCausales } from '@/session/access-by-day';
export { getDireccionResidencial } from '@/session/contact-data';
export { titleBiometricsSaveDevice, validateBiometricType } from '@/session/keychain';
export { eliminarDatosCierreSesion } from '@/session/login';
export {
  type StoredContractModule,
  storedContractModuleAccess,
} from '@/session/stored-contract-access';
export { containerCases } from '@/shell/container/screen-states';
export { exitApp, goToIndexInStack, lastRouteInStack } from '@/shell/navigation';
export {
  ModalSelectRadioList,
  useModalSelectRadioList,
} from '@/shell/pickers/modal-select-radio-list';
export { microfrontsKeys } from '@/web-apps/bridge';

/* Names that others use for something with a better name here. */

export { isUserBeneficiaryOfContract } from '@/session/access-by-day';

/* Parts that only their own module uses, and that tests call directly. */

export { h45h1ngM3t40d } from '@/core/cipher';
export {
  consultarCiudadesAutorizaciones,
  consultarServiciosNoAutorizados,
} from '@/features/authorisations/request/request-options';
export { informacionUsuarioByParams } from '@/features/card/allowed-people';
export { settlementSummary } from '@/features/invoices/advance/advance-payment';
export { obtenerServicioDirectorio } from '@/features/medical-directory/directory-service';
export { formatearLista } from '@/features/travel-insurance/activation/notices';
export { filterErrors } from '@/features/vouchers/lists/modal-filter-calendar';
export { opacities } from '@/kit/theme/theme';
export { filterValidContracts } from '@/session/cover';
