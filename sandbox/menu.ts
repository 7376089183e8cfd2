/**
 * Describes the member's menus as plain data, built once when the module loads. The builders view
 * and page choose the kind of action, a screen of the application or a route of the private web
 * application, and both go through entry, which fills in what entries share. What an action
 * carries depends on its type: navigateToApp has a view and params, navigate a route, while
 * closeSession and navigateGuied have nothing further. The params are text that holds JSON, not an
 * object.
 */
type Action = { type: string; view?: string; route?: string; params?: string };
type Entry = {
  title: string;
  /**
   * Here the top entries of both sidebars have one; submenu entries and the legal information have
   * none.
   */
  iconName?: string;
  visible: boolean;
  /**
   * Required even where a submenu follows: Pagos opens InicioPago itself and also has six entries
   * below it.
   */
  action: Action;
  submenu?: Entry[];
  /**
   * Stands beside a submenu, not in its place: Trámites y certificados has both.
   */
  optionsNative?: Entry[];
};

/**
 * What comes in more is spread last and wins over the defaults, so { visible: false } there makes
 * an entry invisible. An entry given only { iconName: 'Ayuda' } stays visible and gets no submenu
 * key at all.
 */
const entry = (title: string, action: Action, more: Partial<Entry> = {}): Entry => ({
  title,
  visible: true,
  action,
  ...more,
});

/** Opens a screen of the application. */
const view = (title: string, name: string, more?: Partial<Entry>) =>
  entry(title, { type: 'navigateToApp', view: name, params: '{}' }, more);

/** Opens a page of the private web application. */
const page = (title: string, route: string, more?: Partial<Entry>) =>
  entry(title, { type: 'navigate', route }, more);

/** What the member finds in both sidebars and on the homes of several areas. */
export const menu = {
  menuLeft: [
    page('Autorizaciones', '/autorizaciones', { iconName: 'Autorizaciones' }),
    page('Mi salud', '/historialSalud', { iconName: 'MiSalud' }),
    view('Citas médicas', 'Citas', { iconName: 'CalendarioAgenda' }),
    view('Directorio médico', 'InicioDirectorio', { iconName: 'Directorio' }),
    view('Orientación en salud', 'OrientacionSalud', { iconName: 'OrientacionSalud' }),
    view('Telerehabilitación', 'WebViewTelerehabilitacion', { iconName: 'Rehabilitacion' }),
    view('Pagos', 'InicioPago', {
      iconName: 'PagosIndex',
      submenu: [
        view('Pagar factura', 'PagarFactura'),
        view('Pago anticipado', 'PagoAnticipado'),
        view('Inclusión de beneficiarios', 'SolicitudInclusion'),
        view('Contrato nuevo', 'PagoContratoNuevo'),
        view('Historial de pagos', 'HistorialPagos'),
        view('Reactivar contrato', 'ReactivacionContrato'),
      ],
    }),
    view('Vales', 'InicioVales', {
      iconName: 'Vales',
      submenu: [
        view('Comprar vales', 'ComprarVales'),
        view('Vales disponibles', 'ValesDisponibles'),
        view('Vales consumidos', 'ValesConsumidos'),
      ],
    }),
    view('Trámites y certificados', 'indexMyInsurance', {
      iconName: 'TramitesyCertificados',
      submenu: [
        view('Certificado tributario', 'CertificadosRetencionPago'),
        view('Certificado de seguro de viaje', 'certificateTravelInsurance'),
        view('Activar seguro de viaje', 'activateInsurance'),
        view('Duplicado de carné', 'PagoDuplicado'),
      ],
      optionsNative: [entry('Conoce la aplicación', { type: 'navigateGuied' })],
    }),
  ],
  menuRigth: [
    view('Mis datos', 'InicioMisDatos', {
      iconName: 'InfoPersonal',
      submenu: [
        view('Mis datos', 'MisDatos'),
        view('Mi carné', 'MiCarne'),
        view('Mi plan', 'InicioMiPlan'),
        view('Mis dispositivos seguros', 'SecureDevices'),
        view('Métodos de pago', 'MetodosPago'),
      ],
    }),
    view('Cambiar contraseña', 'EditarPassword', { iconName: 'Password' }),
    view('Ayuda', 'Ayuda', { iconName: 'GuiaNavegacion' }),
    entry('Cerrar sesión', { type: 'closeSession' }, { iconName: 'CerrarSesion' }),
  ],
  validateOptions: [
    view('Información legal', 'Terminos', {
      submenu: [
        view('Términos y condiciones', 'Terminos'),
        view('Derechos de privacidad', 'DerechosPrivacidad'),
        view('Protección de datos', 'proteccionDatos'),
      ],
    }),
  ],
};
