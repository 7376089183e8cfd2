// What a member may come to see, each with a text that stands there and the way to it: screens from
// the middle of a road begin on another one, others are told something by the page that opens them.
const { expo } = require('../../app.json');

const ELENA = {
  userSel: {
    userName: 'MORALES_PEÑA,ELENA',
    documentType: 'CC',
    documentNumber: '10100001',
    userRelation: 'Titular',
    lengthPatient: '2',
  },
  totalAceptados: 2,
};
const DOCUMENT = {
  html: '<p>Resultado</p>',
  nameFile: 'resultado',
  title: 'Resultado',
  subtitle: 'TOMÁS VARGAS',
  relationship: 'hijo',
  userId: 'TI 10100016',
};
const REQUEST = {
  autorizationType: 'servicios',
  medicoA: 'Clínica del Parque',
  medicoB: '',
  ciudad: 'MEDELLIN',
  direccion: '',
  infoUser: ELENA.userSel,
  contrato_seleccionado: {},
};

const BILL = {
  facturaSeleccionada: {
    fechaInicioPeriodo: '01/01/2027',
    fechaFinPeriodo: '31/01/2027',
    valorPeriodo: '265000',
  },
};

const press = (name) => (phone) => phone.press(name);
const ask = (event, details) => (phone) => phone.ask(event, details);
const type = (field, text) => (phone) => phone.type(field, text);
const told = (params) => ({ params });
const from = (route, ...steps) => ({ from: route, steps });

const chooseMethod = (name) => [press(/^Selecciona tu método/), press(name), press(/^Aceptar$/)];
const request = [
  type(/^Número de solicitud/i, '4568'),
  type(/^Valor/, '50000'),
  press(/^Continuar$/),
];

const pick = (field, option) => [press(field), press(option), press(/^(Aceptar|Aplicar)$/)];
const newContract = [
  ...pick(/^Compañía.$/, /^BRIMORA$/),
  ...pick(/^Tipo de solicitud.$/, /^Plan integral$/),
  ...request,
];

/** Every native screen, by its route. */
const SCREENS = {
  Microfront: [/^Inicio$/],
  GenericWebView: [/^Tomás Vargas$/i, told(DOCUMENT)],
  WebViewDirectorioMedico: [/^Directorio Médico$/],
  WebViewTelerehabilitacion: [/^Tele-rehabilitación$/],
  SdkAnura: [/^Inicio$/, told({ uri: 'https://example.com' })],
  Citas: [/^Citas$/],
  CitasOld: [/^Inicio$/],
  solicitudAutorizacion: [/^Servicios$/, told(ELENA)],
  solicitudDatosBasicos: [/^Información de contacto$/, told({ draft: REQUEST })],
  ServiciosAutorizaciones: [/^HEMOGRAMA COMPLETO$/, told(ELENA)],
  ServiciosCambiarAutorizaciones: [/^No\. 80003$/, told(ELENA)],
  FormAuthorization: [
    /^Motivo cambio autorización/,
    from('ServiciosCambiarAutorizaciones', press(/^Otro cambio/)),
  ],
  DataContact: [
    /^Correo/,
    told({ ...ELENA, title: 'Otro cambio', dataForm: {}, dataAuthorization: {} }),
  ],
  detalleAutorizacion: [/^Detalle/, from('ServiciosAutorizaciones', press(/^Ver detalle/))],
  InicioDirectorioOficinas: [/^Buscar$/],
  listadoOficinas: [/CHAPINERO/, told({ municipality: '11001' })],
  DetalleOficina: [/^Ver mapa$/i, from('listadoOficinas', press(/CHAPINERO/))],
  InicioMisDatos: [/^Mis datos$/],
  MisDatos: [/^Información básica$/],
  EditarBasicos: [/^Guardar$/],
  EditarContacto: [/^Guardar$/],
  HistoricoDatos: [/^Histórico$/],
  MiCarne: [/^Elena Sofia/],
  MostrarCarne: [/^Descargar$/, from('MiCarne', press(/^Elena Sofia/))],
  InicioMiPlan: [/^Beneficiarios$/],
  DatosCorrespondencia: [/^Dirección/, from('InicioMiPlan', press(/^Datos de correspondencia/))],
  Beneficiarios: [/^Morales Pena/, from('InicioMiPlan', press(/^Beneficiarios/))],
  InicioPago: [/^Pagar factura$/],
  AgregarMetodoPago: [/^Tarjeta débito o crédito$/],
  PagarFactura: [/^Detalle de pago$/],
  DetallePago: [/^Periodo Facturado$/i, from('PagarFactura', press(/^Continuar$/))],
  DatosPagador: [
    /^Número de documento/,
    from('DetallePago', ...chooseMethod(/PSE$/), press(/^Continuar$/)),
  ],
  SolicitudInclusion: [/^Número de solicitud/i],
  ListaAbonosInclusion: [/^Continuar$/, from('SolicitudInclusion', ...request)],
  DetallePagoInclusion: [/^Total a pagar/i, from('ListaAbonosInclusion', press(/^Continuar$/))],
  PagoContratoNuevo: [/^Número de solicitud/i],
  PagoAnticipado: [/^Información cuota del mes$/],
  DetallePagoAnticipado: [/^Total a pagar/i, from('PagoAnticipado', press(/^Continuar$/))],
  pagoAutomatico: [/^Pago automático$/],
  MetodosPago: [/^Tus tarjetas$/],
  ConfirmacionPago: [/^Pagar$/, from('DetallePago', press(/^No, no/), press(/^Continuar$/))],
  DetallesTransaccion: [/^Pago exitoso$/, from('ConfirmacionPago', press(/^Pagar$/))],
  DetallesCorresponsal: [/^4567$/, told({ convenio: '123', numReferenciaPago: '4567' })],
  DetallesWebView: [/^Inicio$/, told({ convenio: '123', numReferenciaPago: '4567' })],
  PagoDuplicado: [/^Datos para el envío de carnés$/],
  EnvioDatos: [/^Datos de envío$/, from('PagoDuplicado', press(/^Cambiar datos de envío$/i))],
  ListaDuplicado: [/^Solicitar carné$/, from('PagoDuplicado', press(/^Solicitar carnés$/i))],
  DetalleDuplicadoCarne: [
    /^Total a pagar/i,
    from('ListaDuplicado', press(/^Aumentar/), press(/^Continuar$/)),
  ],
  HistorialPagos: [/^Historial de pagos$/],
  ReactivacionContrato: [/^Reactiva/, from('InicioPago', press(/^Reactivar contrato$/))],
  ComprarReactivacion: [/^Total a pagar$/, from('ReactivacionContrato', press(/^Continuar$/))],
  SolicitarCertificado: [/^Enviar$/, told({ contratoSeleccionado: { numContrato: '200300' } })],
  indexMyInsurance: [/^Trámites y certificados$/],
  CertificadosRetencionPago: [/^Buscar$/i],
  certificateTravelInsurance: [/^Generar$/],
  updateCertificateTravelInsurance: [/^Enviar$/],
  activateInsurance: [/^Detalles del viaje$/],
  listaBeneficiariosActivateInsurance: [
    /^Activar$/,
    from(
      'activateInsurance',
      type(/^Nombres y apellidos/, 'Rosa Peña'),
      type(/^Teléfono/, '3001112233'),
      type(/^Correo/, 'rosa@correo.test'),
      press(/^Continuar$/),
    ),
  ],
  DetalleFactura: [/^Periodo Facturado$/i, told({ pagoInfo: { datosAdicionales: BILL } })],
  InicioVales: [/^Comprar vales$/],
  ComprarVales: [/^Vale General$/],
  ComprarValesConfirmacion: [/^Continuar$/, told({ tipoVale: 'especial' })],
  ValesDisponibles: [/^No\. /],
  ValesConsumidos: [/^No\. /],
  OrientacionSalud: [/^Orientación en salud$/],
  ListaAbonos: [/^Continuar$/, from('PagoContratoNuevo', ...newContract)],
  InicioDirectorio: [/^Buscar$/],
  listadoPrestadoresServicios: [
    /^CENTRO MEDICO LA ARBOLEDA/i,
    from('InicioDirectorio', type(/^Médico o institución/, 'centro medico'), press(/^Buscar$/)),
  ],
  detallePrestador: [
    /^Medicina general$/i,
    from('listadoPrestadoresServicios', press(/CENTRO MEDICO LA ARBOLEDA/)),
  ],
  detalleEspecialidad: [
    /^Solicitar cita$/i,
    from('detallePrestador', press(/^Medicina general$/i)),
  ],
  Ayuda: [/^Ayuda$/],
  Configuracion: [/^Configuración de la APP$/],
  DerechosPrivacidad: [/^Aviso de privacidad$/],
  InfoApp: [new RegExp(`^Versión ${expo.version}`)],
  inicioNormatividad: [/^Términos y condiciones$/],
  proteccionDatos: [/^Ley de protección de datos$/],
  detallePagoContratoNuevo: [/^Total a pagar/i, from('ListaAbonos', press(/^Continuar$/))],
  EditarPassword: [/^Guardar$/],
  MotivoEliminarCuenta: [/^Eliminar$/],
  SecureDevices: [/^Mis dispositivos/],
  Terminos: [/^Términos y condiciones$/],
  // Last: whoever has a transfer under way can't pay the next thing.
  pagoPse: [
    /^Pagar factura$/,
    from(
      'DetallePago',
      ...chooseMethod(/PSE$/),
      press(/^Continuar$/),
      press(/^Continuar$/),
      press(/^Pagar$/),
    ),
  ],
};

/** What opens over the screens. */
const SHEETS = {
  menu: [/^Autorizaciones$/, from('MisDatos', press(/^Menú$/))],
  profile: [/^Cambiar contraseña$/i, from('MisDatos', press(/^Tu perfil$/))],
  contracts: [/^Selecciona un contrato$/, from('MisDatos', press(/Contrato: /))],
  paymentMethods: [
    /^Selecciona el método de pago$/,
    from('DetallePago', press(/^Selecciona tu método/)),
  ],
  automaticPayment: [
    /^Tarjeta de pago automático$/i,
    from('MetodosPago', press(/^Agregar pago automático$/i)),
  ],
  cardDeletion: [/^¿Estás seguro/, from('MetodosPago', press(/^Eliminar tarjeta$/))],
  accountDeletion: [/^¿Estás seguro/, from('MisDatos', press(/^Eliminar cuenta$/))],
  department: [/^ANTIOQUIA$/, from('EditarContacto', press(/^Departamento/))],
  service: [/^Ecografías$/, from('solicitudAutorizacion', press(/^Servicio.$/))],
  birthday: [/^Selecciona la fecha de nacimiento$/, from('EditarBasicos', press(/^Fecha de nac/))],
  birthYear: [/^1984$/, from('EditarBasicos', press(/^Fecha de nacimiento/), press(/^Año/))],
  attachment: [/^Tomar fotografía$/, from('EditarBasicos', press(/^Agregar un archivo$/))],
  cameraRefused: [/^Elige permitir$/, from('attachment', press(/^Tomar fotografía$/))],
  authorisationFilter: [
    /^Filtrar autorizaciones$/,
    from('ServiciosAutorizaciones', press(/^Filtrar$/)),
  ],
  voucherFilter: [/^Filtrar vales/, from('ValesConsumidos', press(/^Filtrar$/))],
  providerReport: [/^Reportar información/, from('detalleEspecialidad', press(/^Reportar/))],
  officeMap: [/^Cerrar$/, from('DetalleOficina', press(/^Ver mapa$/i))],
  codeMethod: [
    /^Código de seguridad$/,
    from('SecureDevices', press(/^Agregar este/), press(/^Aceptar$/)),
  ],
  biometricOffer: [
    /^¡Verifica tu identidad!$/,
    from('Microfront', ask('openBottomSheetActiveBiometrics', { check: false })),
  ],
  alert: [/^Actualización exitosa$/, from('DatosCorrespondencia', press(/^Guardar$/))],
  tourOfMenu: [/^Menú/, from('Microfront', ask('navGuideHook', { useFn: 'start' }))],
  tourOfContract: [/^Verifica y cambia/, from('tourOfMenu', press(/^Paso siguiente$/))],
  tourOfProfile: [/^Menú de perfil/, from('tourOfContract', press(/^Paso siguiente$/))],
};

/** Whoever is new here is reminded of things, one after the other: each by its only button. */
const REMINDERS = { contractReminder: /^Continuar$/, paymentReminder: /^Entendido$/ };

module.exports = { SCREENS, SHEETS, REMINDERS };
