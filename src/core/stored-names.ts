/**
 * What removes a value, beside the code that keeps it: a logout, the login of another member, or the
 * deletion of the account.
 */
export type End = 'logout' | 'otherMember' | 'deletion';

/**
 * Everything that lies in the phone's store, and what removes it. A name without a row doesn't compile:
 * whoever stores something new decides here whether the next member finds it. A row that ends in a dash
 * is the beginning of several names.
 *
 * A phone may change hands without a logout: what the next member must not find needs `otherMember`,
 * unless each login writes it anew.
 *
 * Earlier versions and hosted pages rely on these names, also on those that nobody writes any more.
 */
const ENDS = {
  // The session. Its tickets outlive a deletion: the logout that follows ends them at the server.
  ticket_tgt: ['logout'],
  ticket_st: ['logout'],
  access_token: ['logout', 'deletion'],
  access_token_public: [],
  access_token_directorio: [],
  isSessionActive: ['deletion'],
  lastTime: ['deletion'],
  isLoginUnfinished: [],
  inFirstAccessProcess: [],
  // The logout removes this mark last: if the application is closed before, the deletion goes on later.
  isDeletingAccount: [],

  // Who is signed in.
  user_id: ['deletion'],
  user_codigo: ['deletion'],
  persona: ['deletion'],
  personaAge: ['deletion'],
  personaCoverage: ['otherMember', 'deletion'],
  foto_user: ['deletion'],
  fotoPerfil: ['otherMember', 'deletion'],
  tipoDocumento: ['deletion'],
  tipoIdentificacion: ['deletion'],
  identificacion: ['deletion'],
  codTipoDocumento: ['deletion'],
  labelTipoDocumento: ['deletion'],
  labelTipoDocumentoCoverage: ['otherMember'],
  nombreHeader: ['otherMember'],
  valityDays: ['otherMember', 'deletion'],

  // The member's contracts.
  contratosLogin: ['deletion'],
  contratoSeleccionado: ['deletion'],
  contratosServicio: ['otherMember'],
  hasMoreThanOneContract: ['otherMember'],
  numContrato: ['deletion'],
  producto: ['deletion'],
  idPlan: ['deletion'],
  codigoPlan: ['deletion'],
  beneficiariosContrato: ['otherMember', 'deletion'],
  // Pictures of earlier versions. A login reads what it removes, and Android may fail to read these.
  imagenesCarne: ['deletion'],

  // Payments and other orders.
  idMetodoPago: ['otherMember', 'deletion'],
  DatosPagador: ['otherMember', 'deletion'],
  DatosPagadorPse: ['otherMember', 'deletion'],
  KeyPSE: ['otherMember', 'deletion'],
  paidBills: ['otherMember', 'deletion'],
  metodosPagoSinFiltrar: ['otherMember', 'deletion'],
  'unansweredOrder-': ['otherMember', 'deletion'],
  // The last change of basic data, until the documents that prove it have arrived.
  unprovenChange: ['otherMember', 'deletion'],
  payloadid_fileserver: [],
  upload_filelink_fileserver: [],
  submit_formlink_fileserver: [],
  key_submit_formlink_fileserver_consultar_factura: [],
  payloadId: [],
  uploadFileLink: [],
  submitFormLink: [],

  // What the member has seen and allowed.
  yaInstalada: ['deletion'],
  tourStart: ['logout'],
  alreadyShowVerifyMessageContracts: ['logout'],
  activeBiometrics: ['logout'],
  useBiometrics: ['deletion'],
  'showNewMethodPay-': [],
  rateApp: [],
  ciudadSeleccionada: ['deletion'],
  requestAutorizationTry: [],
  trackingStatus: [],

  // The phone and the application.
  deviceIdMock: [],
  trackingSessionId: [],
  ip: [],
  routes: [],
  // The name under which a password is kept for finger or face holds this one: without it all are lost.
  deviceID: [],
  // Answers of services. `forgetPersonQueries` removes those about persons.
  queryCache: [],
  listaTipoDocumentos: ['deletion'],
  listaTiposDeDocumento: [],
} satisfies Record<string, readonly End[]>;

type Row = keyof typeof ENDS;

export type StoredName = {
  [Name in Row]: Name extends `${string}-` ? `${Name}${string}` : Name;
}[Row];

export type StoredValues = { readonly [Name in StoredName]?: unknown };

/** The names that this end removes. A row that ends in a dash stands for those of `names` that begin so. */
export const namesEndedBy = (end: End, names: readonly string[]) =>
  (Object.entries(ENDS) as [Row, readonly End[]][])
    .filter(([, ends]) => ends.includes(end))
    .flatMap(([row]) => (row.endsWith('-') ? names.filter((name) => name.startsWith(row)) : row))
    .map((name) => name as StoredName);
