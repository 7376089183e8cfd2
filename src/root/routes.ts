import type { RouteTable } from './public-routes';

/** In the order of the stack: the first one is its default. */
export const navigateStackPrivate = {
  Microfront: () => require('./private-host').Microfront,
  GenericWebView: () => require('./generic-web-view').GenericWebView,
  WebViewDirectorioMedico: () =>
    require('@/features/medical-directory/web-view-directorio-medico').WebViewDirectorioMedico,
  WebViewTelerehabilitacion: () =>
    require('@/features/health-services/web-view-telerehabilitacion').WebViewTelerehabilitacion,
  SdkAnura: () => require('@/features/health-services/sdk-anura').SdkAnura,
  Citas: () => require('@/features/health-services/citas').Citas,
  CitasOld: () => require('@/features/health-services/citas').CitasOld,
  solicitudAutorizacion: () =>
    require('@/features/authorisations/request/solicitud-autorizacion').SolicitudAutorizacion,
  solicitudDatosBasicos: () =>
    require('@/features/authorisations/request/solicitud-datos-basicos').SolicitudDatosBasicos,
  ServiciosAutorizaciones: () =>
    require('@/features/authorisations/consultation/servicios').Servicios,
  ServiciosCambiarAutorizaciones: () =>
    require('@/features/authorisations/change/servicios-cambiar-autorizaciones')
      .ServiciosCambiarAutorizaciones,
  FormAuthorization: () =>
    require('@/features/authorisations/change/form-authorization').FormAuthorization,
  DataContact: () => require('@/features/authorisations/change/data-contact').DataContact,
  detalleAutorizacion: () =>
    require('@/features/authorisations/consultation/detalle-autorizacion').DetalleAutorizacion,
  InicioDirectorioOficinas: () =>
    require('@/features/offices/inicio-directorio-oficinas').InicioDirectorioOficinas,
  listadoOficinas: () => require('@/features/offices/listado-oficinas').ListadoOficinas,
  DetalleOficina: () => require('@/features/offices/detalle-oficina').DetalleOficina,
  InicioMisDatos: () => require('@/features/member-data/home/inicio-mis-datos').InicioMisDatos,
  MisDatos: () => require('@/features/member-data/record/mis-datos').MisDatos,
  EditarBasicos: () => require('@/features/member-data/basic-data/editar-basicos').EditarBasicos,
  EditarContacto: () =>
    require('@/features/member-data/contact-data/editar-contacto').EditarContacto,
  HistoricoDatos: () => require('@/features/member-data/history/historico-datos').HistoricoDatos,
  MiCarne: () => require('@/features/card/mi-carne').MiCarne,
  MostrarCarne: () => require('@/features/card/mostrar-carne').MostrarCarne,
  InicioMiPlan: () => require('@/features/plans/inicio-mi-plan').InicioMiPlan,
  DatosCorrespondencia: () =>
    require('@/features/plans/datos-correspondencia').DatosCorrespondencia,
  Beneficiarios: () => require('@/features/plans/beneficiarios').Beneficiarios,
  InicioPago: () => require('@/features/invoices/home/inicio-pago').InicioPago,
  AgregarMetodoPago: () =>
    require('@/features/payment-methods/card-form/agregar-metodo-pago').AgregarMetodoPago,
  pagoPse: () => require('@/features/checkout/bank/pago-pse').PagoPse,
  PagarFactura: () => require('@/features/invoices/bills/pagar-factura').PagarFactura,
  DetallePago: () => require('@/features/invoices/bills/detalle-pago').DetallePago,
  DatosPagador: () => require('@/features/checkout/payer/datos-pagador').DatosPagador,
  SolicitudInclusion: () =>
    require('@/features/invoices/inclusion/solicitud-inclusion').SolicitudInclusion,
  ListaAbonosInclusion: () =>
    require('@/features/invoices/inclusion/lista-abonos-inclusion').ListaAbonosInclusion,
  DetallePagoInclusion: () =>
    require('@/features/invoices/inclusion/detalle-pago-inclusion').DetallePagoInclusion,
  PagoContratoNuevo: () =>
    require('@/features/invoices/new-contract/pago-contrato-nuevo').PagoContratoNuevo,
  PagoAnticipado: () => require('@/features/invoices/advance/pago-anticipado').PagoAnticipado,
  DetallePagoAnticipado: () =>
    require('@/features/invoices/advance/detalle-pago-anticipado').DetallePagoAnticipado,
  pagoAutomatico: () =>
    require('@/features/payment-methods/automatic-debit/pago-automatico').PagoAutomatico,
  MetodosPago: () => require('@/features/payment-methods/saved-cards/metodos-pago').MetodosPago,
  ConfirmacionPago: () =>
    require('@/features/checkout/confirmation/confirmacion-pago').ConfirmacionPago,
  DetallesTransaccion: () =>
    require('@/features/checkout/result/detalles-transaccion').DetallesTransaccion,
  DetallesCorresponsal: () =>
    require('@/features/checkout/cash/detalles-corresponsal').DetallesCorresponsal,
  DetallesWebView: () => require('@/features/checkout/cash/detalles-web-view').DetallesWebView,
  PagoDuplicado: () => require('@/features/card/pago-duplicado').PagoDuplicado,
  EnvioDatos: () => require('@/features/card/envio-datos').EnvioDatos,
  ListaDuplicado: () => require('@/features/card/lista-duplicado').ListaDuplicado,
  DetalleDuplicadoCarne: () =>
    require('@/features/card/detalle-duplicado-carne').DetalleDuplicadoCarne,
  HistorialPagos: () =>
    require('@/features/payment-methods/history/historial-pagos').HistorialPagos,
  ReactivacionContrato: () =>
    require('@/features/reactivation/reactivacion-contrato').ReactivacionContrato,
  ComprarReactivacion: () =>
    require('@/features/reactivation/comprar-reactivacion').ComprarReactivacion,
  SolicitarCertificado: () =>
    require('@/features/certificates/solicitar-certificado').SolicitarCertificado,
  indexMyInsurance: () => require('@/features/certificates/inicio-seguro-viaje').InicioSeguroViaje,
  CertificadosRetencionPago: () =>
    require('@/features/certificates/certificados-retencion').CertificadosRetencion,
  certificateTravelInsurance: () =>
    require('@/features/travel-insurance/certificate-travel-insurance').CertificateTravelInsurance,
  updateCertificateTravelInsurance: () =>
    require('@/features/travel-insurance/update-certificate-travel-insurance')
      .UpdateCertificateTravelInsurance,
  activateInsurance: () =>
    require('@/features/travel-insurance/activation/activate-insurance').ActivateInsurance,
  listaBeneficiariosActivateInsurance: () =>
    require('@/features/travel-insurance/activation/lista-beneficiarios-activate-insurance')
      .ListaBeneficiariosActivateInsurance,
  DetalleFactura: () => require('@/features/invoices/bills/detalle-pago').DetallePago,
  InicioVales: () => require('@/features/vouchers/home/inicio-vales').InicioVales,
  ComprarVales: () => require('@/features/vouchers/purchase/comprar-vales').ComprarVales,
  ComprarValesConfirmacion: () =>
    require('@/features/vouchers/purchase/comprar-vales-confirmacion').ComprarValesConfirmacion,
  ValesDisponibles: () => require('@/features/vouchers/lists/vales-disponibles').ValesDisponibles,
  ValesConsumidos: () => require('@/features/vouchers/lists/vales-consumidos').ValesConsumidos,
  OrientacionSalud: () => require('@/features/health-services/orientacion-salud').OrientacionSalud,
  ListaAbonos: () => require('@/features/invoices/new-contract/lista-abonos').ListaAbonos,
  InicioDirectorio: () =>
    require('@/features/medical-directory/inicio-directorio').InicioDirectorio,
  listadoPrestadoresServicios: () =>
    require('@/features/medical-directory/listado-prestadores').ListadoPrestadores,
  detallePrestador: () =>
    require('@/features/medical-directory/detalle-prestador').DetallePrestador,
  detalleEspecialidad: () =>
    require('@/features/medical-directory/detalle-especialidad').DetalleEspecialidad,
  Ayuda: () => require('@/features/information/ayuda').Ayuda,
  Configuracion: () => require('@/features/information/configuracion').Configuracion,
  DerechosPrivacidad: () => require('@/features/information/legal-pages').DerechosPrivacidad,
  InfoApp: () => require('@/features/information/info-app').InfoApp,
  inicioNormatividad: () =>
    require('@/features/information/inicio-normatividad').InicioNormatividad,
  proteccionDatos: () => require('@/features/information/legal-pages').ProteccionDatos,
  detallePagoContratoNuevo: () =>
    require('@/features/invoices/new-contract/detalle-pago-contrato-nuevo')
      .DetallePagoContratoNuevo,
  EditarPassword: () => require('@/features/member-data/password/editar-password').EditarPassword,
  MotivoEliminarCuenta: () =>
    require('@/features/member-data/deletion/motivo-eliminar-cuenta').MotivoEliminarCuenta,
  SecureDevices: () => require('@/features/trusted-devices/secure-devices').SecureDevices,
  Terminos: () => require('@/features/information/legal-pages').Terminos,
} satisfies RouteTable;
