/*
 * Maps each private route's name to a function that loads its screen, and feeds the same table
 * into the app's navigation types. Calling an entry runs its require, which yields the component;
 * the feature imports at the top are types alone, so reading the table loads none of those
 * screens. An entry wrapped in taking carries the type of its parameters, and ParamsOf reads that
 * type back to fill the global RootParamList. What require returns is unchecked, so a misspelt
 * export shows up only when the entry is called, as routes.test.ts does for each one.
 */
import type { ChangeParams, DescribedChange } from '@/features/authorisations/change/change-screen';
import type { AuthorisationDetailParams } from '@/features/authorisations/consultation/detalle-autorizacion';
import type { PatientParams } from '@/features/authorisations/patient';
import type { RequestParams } from '@/features/authorisations/request/solicitud-autorizacion';
import type { RequestContactParams } from '@/features/authorisations/request/solicitud-datos-basicos';
import type { OrderParams } from '@/features/card/duplicate-payment';
import type { ShippingParams } from '@/features/card/envio-datos';
import type { CardsParams } from '@/features/card/mostrar-carne';
import type { OrderAddress } from '@/features/card/shipping';
import type { CertificateParams } from '@/features/certificates/solicitar-certificado';
import type { BankTransferParams } from '@/features/checkout/bank/pago-pse';
import type { CashParams } from '@/features/checkout/cash/detalles-corresponsal';
import type { ResultParams } from '@/features/checkout/result/detalles-transaccion';
import type { BillDetailParams } from '@/features/invoices/bills/detalle-pago';
import type { SpecialityParams } from '@/features/medical-directory/detalle-especialidad';
import type { ProviderParams } from '@/features/medical-directory/detalle-prestador';
import type { PrestadorRecord } from '@/features/medical-directory/providers';
import type { BasicDataParams } from '@/features/member-data/basic-data/editar-basicos';
import type { ReturnParams } from '@/features/member-data/contact-data/editar-contacto';
import type { HistoryParams } from '@/features/member-data/history/historico-datos';
import type { OfficeSearch, OfficeWithServices } from '@/features/offices/offices';
import type { CardFormParams } from '@/features/payment-methods/card-form/agregar-metodo-pago';
import type { LettersParams } from '@/features/plans/datos-correspondencia';
import type { PlanEntry } from '@/features/plans/plan-entry';
import type { ReactivationParams } from '@/features/reactivation/reactivation-payment';
import type { ActivationFormParams } from '@/features/travel-insurance/activation/order';
import type { FailedCertificate } from '@/features/travel-insurance/update-certificate-travel-insurance';
import type { ReactivacionParams } from '@/session/reactivation';
import type { CheckoutRouteParams, PaymentStartParams } from '@/shell/payments/payment-context';
import type { GenericWebViewParams } from './generic-web-view';
import { type navigateStackPublic, type ParamsOf, type RouteTable, taking } from './public-routes';

/**
 * Merges these names into React Navigation's own global types, so useNavigation knows them without
 * a type argument at the call. A name present in both tables would have to take the same
 * parameters in each, or the interface would not compile.
 */
declare global {
  namespace ReactNavigation {
    /** Every name and parameter that is used to open a screen is checked against the table below. */
    interface RootParamList
      extends ParamsOf<typeof navigateStackPublic>,
        ParamsOf<typeof navigateStackPrivate> {}
  }
}

/** In the order of the stack: the first one is its default. */
export const navigateStackPrivate = {
  // The require sits inside the arrow function, which puts off loading the screen until the entry
  // is called; outside it, the screen would load together with this table. Without taking,
  // ParamsOf gives the route undefined, so it is opened by name alone. A name added to this table
  // also has to be added to SCREENS in tools/phone/ways and to SUBJECTS in the sandbox's routes,
  // since routes.test.ts compares both with it.
  Microfront: () => require('./private-host').Microfront,
  GenericWebView: taking<GenericWebViewParams>(() => require('./generic-web-view').GenericWebView),
  WebViewDirectorioMedico: () =>
    require('@/features/medical-directory/web-view-directorio-medico').WebViewDirectorioMedico,
  WebViewTelerehabilitacion: () =>
    require('@/features/health-services/web-view-telerehabilitacion').WebViewTelerehabilitacion,
  SdkAnura: taking<{ uri?: string } | undefined>(
    () => require('@/features/health-services/sdk-anura').SdkAnura,
  ),
  // Citas and CitasOld are two exports of one module, so calling either entry loads the code of
  // both; the second require gets the module that is already loaded.
  Citas: () => require('@/features/health-services/citas').Citas,
  CitasOld: () => require('@/features/health-services/citas').CitasOld,
  solicitudAutorizacion: taking<RequestParams>(
    () => require('@/features/authorisations/request/solicitud-autorizacion').SolicitudAutorizacion,
  ),
  solicitudDatosBasicos: taking<RequestContactParams>(
    () =>
      require('@/features/authorisations/request/solicitud-datos-basicos').SolicitudDatosBasicos,
  ),
  ServiciosAutorizaciones: taking<PatientParams>(
    () => require('@/features/authorisations/consultation/servicios').Servicios,
  ),
  ServiciosCambiarAutorizaciones: taking<PatientParams>(
    () =>
      require('@/features/authorisations/change/servicios-cambiar-autorizaciones')
        .ServiciosCambiarAutorizaciones,
  ),
  FormAuthorization: taking<ChangeParams>(
    () => require('@/features/authorisations/change/form-authorization').FormAuthorization,
  ),
  DataContact: taking<DescribedChange>(
    () => require('@/features/authorisations/change/data-contact').DataContact,
  ),
  detalleAutorizacion: taking<AuthorisationDetailParams>(
    () =>
      require('@/features/authorisations/consultation/detalle-autorizacion').DetalleAutorizacion,
  ),
  // Opens with nothing, whereas DetalleOficina below has to be handed the office itself under
  // detalleOficina: whoever opens it must already hold the office with its services.
  InicioDirectorioOficinas: () =>
    require('@/features/offices/inicio-directorio-oficinas').InicioDirectorioOficinas,
  listadoOficinas: taking<OfficeSearch>(
    () => require('@/features/offices/listado-oficinas').ListadoOficinas,
  ),
  DetalleOficina: taking<{ detalleOficina: OfficeWithServices }>(
    () => require('@/features/offices/detalle-oficina').DetalleOficina,
  ),
  InicioMisDatos: () => require('@/features/member-data/home/inicio-mis-datos').InicioMisDatos,
  // Takes nothing at all, while the three entries after it accept undefined beside their
  // parameters: they can be opened by name alone or with an object, so their screens have to cope
  // with both.
  MisDatos: () => require('@/features/member-data/record/mis-datos').MisDatos,
  EditarBasicos: taking<BasicDataParams | undefined>(
    () => require('@/features/member-data/basic-data/editar-basicos').EditarBasicos,
  ),
  EditarContacto: taking<ReturnParams | undefined>(
    () => require('@/features/member-data/contact-data/editar-contacto').EditarContacto,
  ),
  HistoricoDatos: taking<HistoryParams | undefined>(
    () => require('@/features/member-data/history/historico-datos').HistoricoDatos,
  ),
  MiCarne: () => require('@/features/card/mi-carne').MiCarne,
  MostrarCarne: taking<CardsParams>(() => require('@/features/card/mostrar-carne').MostrarCarne),
  InicioMiPlan: () => require('@/features/plans/inicio-mi-plan').InicioMiPlan,
  DatosCorrespondencia: taking<LettersParams>(
    () => require('@/features/plans/datos-correspondencia').DatosCorrespondencia,
  ),
  Beneficiarios: taking<{ datos: PlanEntry }>(
    () => require('@/features/plans/beneficiarios').Beneficiarios,
  ),
  // Held to a rule by reading-ahead.test.tsx: the screen sends its home/menu request before the
  // server has decided on access, but for a refused member it must leave storage unchanged and
  // report no event of its own.
  InicioPago: () => require('@/features/invoices/home/inicio-pago').InicioPago,
  AgregarMetodoPago: taking<CardFormParams | undefined>(
    () => require('@/features/payment-methods/card-form/agregar-metodo-pago').AgregarMetodoPago,
  ),
  pagoPse: taking<BankTransferParams>(() => require('@/features/checkout/bank/pago-pse').PagoPse),
  // DetallePago, the next entry, and DetalleFactura, further down, load the same component with
  // the same BillDetailParams. They are two names for one screen, so a change to it reaches both
  // routes.
  PagarFactura: () => require('@/features/invoices/bills/pagar-factura').PagarFactura,
  DetallePago: taking<BillDetailParams>(
    () => require('@/features/invoices/bills/detalle-pago').DetallePago,
  ),
  DatosPagador: taking<CheckoutRouteParams>(
    () => require('@/features/checkout/payer/datos-pagador').DatosPagador,
  ),
  // Begins without parameters; the two entries after it take PaymentStartParams for 'inclusion'.
  // That literal picks the variant of the type: DetallePagoAnticipado uses 'advance', ListaAbonos
  // and detallePagoContratoNuevo use 'newContract'.
  SolicitudInclusion: () =>
    require('@/features/invoices/inclusion/solicitud-inclusion').SolicitudInclusion,
  ListaAbonosInclusion: taking<PaymentStartParams<'inclusion'>>(
    () => require('@/features/invoices/inclusion/lista-abonos-inclusion').ListaAbonosInclusion,
  ),
  DetallePagoInclusion: taking<PaymentStartParams<'inclusion'>>(
    () => require('@/features/invoices/inclusion/detalle-pago-inclusion').DetallePagoInclusion,
  ),
  PagoContratoNuevo: () =>
    require('@/features/invoices/new-contract/pago-contrato-nuevo').PagoContratoNuevo,
  PagoAnticipado: () => require('@/features/invoices/advance/pago-anticipado').PagoAnticipado,
  DetallePagoAnticipado: taking<PaymentStartParams<'advance'>>(
    () => require('@/features/invoices/advance/detalle-pago-anticipado').DetallePagoAnticipado,
  ),
  // The key starts with a small letter and the component with a capital. Callers must spell the
  // route as the key does, because names are matched exactly.
  pagoAutomatico: () =>
    require('@/features/payment-methods/automatic-debit/pago-automatico').PagoAutomatico,
  MetodosPago: () => require('@/features/payment-methods/saved-cards/metodos-pago').MetodosPago,
  ConfirmacionPago: taking<CheckoutRouteParams>(
    () => require('@/features/checkout/confirmation/confirmacion-pago').ConfirmacionPago,
  ),
  DetallesTransaccion: taking<ResultParams>(
    () => require('@/features/checkout/result/detalles-transaccion').DetallesTransaccion,
  ),
  DetallesCorresponsal: taking<CashParams>(
    () => require('@/features/checkout/cash/detalles-corresponsal').DetallesCorresponsal,
  ),
  DetallesWebView: taking<CashParams>(
    () => require('@/features/checkout/cash/detalles-web-view').DetallesWebView,
  ),
  PagoDuplicado: taking<OrderAddress | undefined>(
    () => require('@/features/card/pago-duplicado').PagoDuplicado,
  ),
  EnvioDatos: taking<ShippingParams>(() => require('@/features/card/envio-datos').EnvioDatos),
  ListaDuplicado: () => require('@/features/card/lista-duplicado').ListaDuplicado,
  DetalleDuplicadoCarne: taking<OrderParams>(
    () => require('@/features/card/detalle-duplicado-carne').DetalleDuplicadoCarne,
  ),
  // The event view_payment_history is expected even when the member is refused, so reporting it
  // must not depend on being let in.
  HistorialPagos: () =>
    require('@/features/payment-methods/history/historial-pagos').HistorialPagos,
  ReactivacionContrato: taking<ReactivacionParams>(
    () => require('@/features/reactivation/reactivacion-contrato').ReactivacionContrato,
  ),
  ComprarReactivacion: taking<ReactivationParams>(
    () => require('@/features/reactivation/comprar-reactivacion').ComprarReactivacion,
  ),
  SolicitarCertificado: taking<CertificateParams>(
    () => require('@/features/certificates/solicitar-certificado').SolicitarCertificado,
  ),
  // Key and component share no word here, and the module lies under certificates rather than
  // travel-insurance. Callers know only the key, so the component can be renamed as long as this
  // line follows.
  indexMyInsurance: () => require('@/features/certificates/inicio-seguro-viaje').InicioSeguroViaje,
  CertificadosRetencionPago: () =>
    require('@/features/certificates/certificados-retencion').CertificadosRetencion,
  certificateTravelInsurance: () =>
    require('@/features/travel-insurance/certificate-travel-insurance').CertificateTravelInsurance,
  updateCertificateTravelInsurance: taking<FailedCertificate | undefined>(
    () =>
      require('@/features/travel-insurance/update-certificate-travel-insurance')
        .UpdateCertificateTravelInsurance,
  ),
  // The next entry wants the values of the activation form wrapped in an object under trip, not
  // passed as the parameters themselves.
  activateInsurance: () =>
    require('@/features/travel-insurance/activation/activate-insurance').ActivateInsurance,
  listaBeneficiariosActivateInsurance: taking<{ trip: ActivationFormParams }>(
    () =>
      require('@/features/travel-insurance/activation/lista-beneficiarios-activate-insurance')
        .ListaBeneficiariosActivateInsurance,
  ),
  DetalleFactura: taking<BillDetailParams>(
    () => require('@/features/invoices/bills/detalle-pago').DetallePago,
  ),
  // The two purchase screens that follow differ in what they demand. ComprarVales may be opened
  // with nothing or without tipoVale; ComprarValesConfirmacion requires it, for example {
  // tipoVale: 'estandar' } as in reading-ahead.test.tsx, where both send consulta/concepto and
  // report Comprar_Vale.
  InicioVales: () => require('@/features/vouchers/home/inicio-vales').InicioVales,
  ComprarVales: taking<{ tipoVale?: string } | undefined>(
    () => require('@/features/vouchers/purchase/comprar-vales').ComprarVales,
  ),
  ComprarValesConfirmacion: taking<{ tipoVale: string }>(
    () =>
      require('@/features/vouchers/purchase/comprar-vales-confirmacion').ComprarValesConfirmacion,
  ),
  ValesDisponibles: () => require('@/features/vouchers/lists/vales-disponibles').ValesDisponibles,
  ValesConsumidos: () => require('@/features/vouchers/lists/vales-consumidos').ValesConsumidos,
  OrientacionSalud: () => require('@/features/health-services/orientacion-salud').OrientacionSalud,
  ListaAbonos: taking<PaymentStartParams<'newContract'>>(
    () => require('@/features/invoices/new-contract/lista-abonos').ListaAbonos,
  ),
  // Needs nothing from its opener, whereas listadoPrestadoresServicios is given the records
  // themselves under prestadores, so the list must be at hand before that route is opened.
  InicioDirectorio: () =>
    require('@/features/medical-directory/inicio-directorio').InicioDirectorio,
  listadoPrestadoresServicios: taking<{ prestadores: PrestadorRecord[] }>(
    () => require('@/features/medical-directory/listado-prestadores').ListadoPrestadores,
  ),
  detallePrestador: taking<ProviderParams>(
    () => require('@/features/medical-directory/detalle-prestador').DetallePrestador,
  ),
  detalleEspecialidad: taking<SpecialityParams>(
    () => require('@/features/medical-directory/detalle-especialidad').DetalleEspecialidad,
  ),
  Ayuda: () => require('@/features/information/ayuda').Ayuda,
  Configuracion: () => require('@/features/information/configuracion').Configuracion,
  // One of three routes served by legal-pages, with proteccionDatos and Terminos: whichever is
  // opened first loads the module for all three, and each picks its own export.
  DerechosPrivacidad: () => require('@/features/information/legal-pages').DerechosPrivacidad,
  InfoApp: () => require('@/features/information/info-app').InfoApp,
  inicioNormatividad: () =>
    require('@/features/information/inicio-normatividad').InicioNormatividad,
  proteccionDatos: () => require('@/features/information/legal-pages').ProteccionDatos,
  detallePagoContratoNuevo: taking<PaymentStartParams<'newContract'>>(
    () =>
      require('@/features/invoices/new-contract/detalle-pago-contrato-nuevo')
        .DetallePagoContratoNuevo,
  ),
  EditarPassword: () => require('@/features/member-data/password/editar-password').EditarPassword,
  MotivoEliminarCuenta: () =>
    require('@/features/member-data/deletion/motivo-eliminar-cuenta').MotivoEliminarCuenta,
  SecureDevices: () => require('@/features/trusted-devices/secure-devices').SecureDevices,
  // Closing with satisfies checks that each entry is a loader yet keeps the exact keys and the
  // types given to taking. Annotated as RouteTable instead, the table would allow any string as a
  // route name and ParamsOf would find no parameters.
  Terminos: () => require('@/features/information/legal-pages').Terminos,
} satisfies RouteTable;
