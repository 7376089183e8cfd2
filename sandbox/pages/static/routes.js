// The native screens by subject: a title, what the tour says about it, and the routes.
export const SUBJECTS = [
  [
    'Tus datos',
    'Aquí revisas y cambias tu información personal.',
    'InicioMisDatos MisDatos EditarBasicos EditarContacto HistoricoDatos EditarPassword SecureDevices MotivoEliminarCuenta',
  ],
  [
    'Plan y carné',
    'Aquí están tu carné digital, tu plan y las personas que cubre.',
    'MiCarne MostrarCarne InicioMiPlan DatosCorrespondencia Beneficiarios PagoDuplicado EnvioDatos ListaDuplicado DetalleDuplicadoCarne',
  ],
  [
    'Citas y salud',
    'Aquí pides una cita o hablas con alguien que te orienta.',
    'Citas CitasOld OrientacionSalud WebViewTelerehabilitacion SdkAnura GenericWebView',
  ],
  [
    'Autorizaciones',
    'Aquí consultas, pides y cambias autorizaciones.',
    'solicitudAutorizacion solicitudDatosBasicos ServiciosAutorizaciones ServiciosCambiarAutorizaciones FormAuthorization DataContact detalleAutorizacion',
  ],
  [
    'Directorios',
    'Aquí encuentras médicos, clínicas y nuestras oficinas.',
    'InicioDirectorio listadoPrestadoresServicios detallePrestador detalleEspecialidad WebViewDirectorioMedico InicioDirectorioOficinas listadoOficinas DetalleOficina',
  ],
  [
    'Pagos',
    'Aquí pagas tu plan, ves tus pagos y guardas tus tarjetas.',
    'InicioPago PagarFactura DetallePago DetalleFactura pagoAutomatico MetodosPago AgregarMetodoPago DatosPagador ConfirmacionPago pagoPse DetallesTransaccion DetallesCorresponsal DetallesWebView HistorialPagos PagoAnticipado DetallePagoAnticipado SolicitudInclusion ListaAbonosInclusion DetallePagoInclusion PagoContratoNuevo ListaAbonos detallePagoContratoNuevo ReactivacionContrato ComprarReactivacion',
  ],
  [
    'Vales',
    'Aquí compras vales y ves los que tienes.',
    'InicioVales ComprarVales ComprarValesConfirmacion ValesDisponibles ValesConsumidos',
  ],
  [
    'Certificados y seguro de viaje',
    'Aquí descargas certificados y activas tu seguro antes de viajar.',
    'indexMyInsurance CertificadosRetencionPago SolicitarCertificado certificateTravelInsurance updateCertificateTravelInsurance activateInsurance listaBeneficiariosActivateInsurance',
  ],
  [
    'Ayuda e información',
    'Aquí resuelves dudas y conoces tus derechos.',
    'Ayuda Configuracion InfoApp inicioNormatividad DerechosPrivacidad proteccionDatos Terminos Microfront',
  ],
].map(([title, text, routes]) => ({ title, text, routes: routes.split(' ') }));
