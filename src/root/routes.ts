import type { ComponentType } from 'react';

/** A screen's code is loaded when its route is first opened. */
type RouteTable = Record<string, () => ComponentType>;

const pending = () => require('./placeholder').Placeholder;

export const navigateStackPublic: RouteTable = {
  MicrofrontPublic: () => require('./public-host').PublicMicrofront,
};

/** In the order of the stack: the first one is its default. */
export const navigateStackPrivate = {
  Microfront: () => require('./private-host').Microfront,
  GenericWebView: () => require('./generic-web-view').GenericWebView,
  WebViewDirectorioMedico: pending,
  WebViewTelerehabilitacion: pending,
  SdkAnura: pending,
  Citas: pending,
  CitasOld: pending,
  solicitudAutorizacion: () =>
    require('@/features/authorisations/request/solicitud-autorizacion').SolicitudAutorizacion,
  solicitudDatosBasicos: () =>
    require('@/features/authorisations/request/solicitud-datos-basicos').SolicitudDatosBasicos,
  ServiciosAutorizaciones: () =>
    require('@/features/authorisations/consultation/servicios').Servicios,
  ServiciosCambiarAutorizaciones: pending,
  FormAuthorization: pending,
  DataContact: pending,
  detalleAutorizacion: () =>
    require('@/features/authorisations/consultation/detalle-autorizacion').DetalleAutorizacion,
  InicioDirectorioOficinas: pending,
  listadoOficinas: pending,
  DetalleOficina: pending,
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
  InicioPago: pending,
  AgregarMetodoPago: pending,
  pagoPse: pending,
  PagarFactura: pending,
  DetallePago: pending,
  DatosPagador: pending,
  SolicitudInclusion: pending,
  ListaAbonosInclusion: pending,
  DetallePagoInclusion: pending,
  PagoContratoNuevo: pending,
  PagoAnticipado: pending,
  DetallePagoAnticipado: pending,
  pagoAutomatico: pending,
  MetodosPago: pending,
  ConfirmacionPago: pending,
  DetallesTransaccion: pending,
  DetallesCorresponsal: pending,
  DetallesWebView: pending,
  PagoDuplicado: () => require('@/features/card/pago-duplicado').PagoDuplicado,
  EnvioDatos: () => require('@/features/card/envio-datos').EnvioDatos,
  ListaDuplicado: () => require('@/features/card/lista-duplicado').ListaDuplicado,
  DetalleDuplicadoCarne: () =>
    require('@/features/card/detalle-duplicado-carne').DetalleDuplicadoCarne,
  HistorialPagos: pending,
  ReactivacionContrato: pending,
  ComprarReactivacion: pending,
  SolicitarCertificado: pending,
  indexMyInsurance: pending,
  CertificadosRetencionPago: pending,
  certificateTravelInsurance: pending,
  updateCertificateTravelInsurance: pending,
  activateInsurance: pending,
  listaBeneficiariosActivateInsurance: pending,
  DetalleFactura: pending,
  InicioVales: pending,
  ComprarVales: pending,
  ComprarValesConfirmacion: pending,
  ValesDisponibles: pending,
  ValesConsumidos: pending,
  OrientacionSalud: pending,
  ListaAbonos: pending,
  InicioDirectorio: pending,
  listadoPrestadoresServicios: pending,
  detallePrestador: pending,
  detalleEspecialidad: pending,
  Ayuda: () => require('@/features/information/ayuda').Ayuda,
  Configuracion: () => require('@/features/information/configuracion').Configuracion,
  DerechosPrivacidad: () => require('@/features/information/legal-pages').DerechosPrivacidad,
  InfoApp: () => require('@/features/information/info-app').InfoApp,
  inicioNormatividad: () =>
    require('@/features/information/inicio-normatividad').InicioNormatividad,
  proteccionDatos: () => require('@/features/information/legal-pages').ProteccionDatos,
  detallePagoContratoNuevo: pending,
  EditarPassword: () => require('@/features/member-data/password/editar-password').EditarPassword,
  MotivoEliminarCuenta: () =>
    require('@/features/member-data/deletion/motivo-eliminar-cuenta').MotivoEliminarCuenta,
  SecureDevices: () => require('@/features/trusted-devices/secure-devices').SecureDevices,
  Terminos: () => require('@/features/information/legal-pages').Terminos,
} satisfies RouteTable;
