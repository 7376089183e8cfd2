/**
 * What the build was told from outside. Whatever stands here can be read in the shipped bundle.
 * The names are written out because the bundler replaces them one by one.
 */
export const settings = {
  ambiente: process.env.EXPO_PUBLIC_AMBIENTE as 'PRE' | 'PROD',
  buildMode: process.env.EXPO_PUBLIC_BUILD_MODE ?? '',
  /** The API gateway's root, without a slash at the end, like the other roots. */
  gatewayUrl: process.env.EXPO_PUBLIC_GATEWAY_URL ?? '',
  appointmentsUrl: process.env.EXPO_PUBLIC_APPOINTMENTS_URL ?? '',
  connectorUrl: process.env.EXPO_PUBLIC_CONNECTOR_URL ?? '',
  /** The back office's help desk, as requests for certificates name it. */
  helpDeskUrl: process.env.EXPO_PUBLIC_HELP_DESK_URL ?? '',
  fileTransferUrl: process.env.EXPO_PUBLIC_FILE_TRANSFER_URL ?? '',
  agentKey: process.env.EXPO_PUBLIC_AGENT_KEY ?? '',
  agentCollectorUrl: process.env.EXPO_PUBLIC_AGENT_COLLECTOR_URL ?? '',
  analyticsUrl: process.env.EXPO_PUBLIC_ANALYTICS_URL ?? '',
  reportsUrl: process.env.EXPO_PUBLIC_REPORTS_URL ?? '',
  /** Developers' aids; a build without them does without. */
  trackingServerUrl: process.env.EXPO_PUBLIC_TRACKING_SERVER_URL ?? '',
  testDocumentUrl: process.env.EXPO_PUBLIC_TEST_DOCUMENT_URL ?? '',
  microfrontLocalUrl: process.env.EXPO_PUBLIC_MICROFRONT_LOCAL_URL ?? '',
  encryptionKeyBase64: process.env.EXPO_PUBLIC_ENCRYPTION_KEY_BASE64 ?? '',

  middlewareUrl: process.env.EXPO_PUBLIC_MIDDLEWARE_URL ?? '',
  documentStoreUrl: process.env.EXPO_PUBLIC_DOCUMENT_STORE_URL ?? '',
  documentStoreProject: process.env.EXPO_PUBLIC_DOCUMENT_STORE_PROJECT ?? '',

  // Hosts of the web applications. The login's has onboarding and the inactivity page, too.
  pages: {
    login: process.env.EXPO_PUBLIC_PAGES_LOGIN_URL ?? '',
    register: process.env.EXPO_PUBLIC_PAGES_REGISTER_URL ?? '',
    password: process.env.EXPO_PUBLIC_PAGES_PASSWORD_URL ?? '',
    home: process.env.EXPO_PUBLIC_PAGES_HOME_URL ?? '',
    map: process.env.EXPO_PUBLIC_PAGES_MAP_URL ?? '',
  },
  /** Where to go when a main host fails. The home's has the map, too. */
  backupPages: {
    login: process.env.EXPO_PUBLIC_PAGES_LOGIN_BACKUP_URL ?? '',
    register: process.env.EXPO_PUBLIC_PAGES_REGISTER_BACKUP_URL ?? '',
    password: process.env.EXPO_PUBLIC_PAGES_PASSWORD_BACKUP_URL ?? '',
    home: process.env.EXPO_PUBLIC_PAGES_HOME_BACKUP_URL ?? '',
  },
  /** For the build modes that show previews. Only the remote lists know one of the map. */
  previewPages: {
    login: process.env.EXPO_PUBLIC_PAGES_LOGIN_PREVIEW_URL ?? '',
    register: process.env.EXPO_PUBLIC_PAGES_REGISTER_PREVIEW_URL ?? '',
    password: process.env.EXPO_PUBLIC_PAGES_PASSWORD_PREVIEW_URL ?? '',
    home: process.env.EXPO_PUBLIC_PAGES_HOME_PREVIEW_URL ?? '',
  },

  companySiteUrl: process.env.EXPO_PUBLIC_COMPANY_SITE_URL ?? '',
  /** The public site of the authority that watches over the company. */
  regulatorUrl: process.env.EXPO_PUBLIC_REGULATOR_URL ?? '',
  collectingBankUrl: process.env.EXPO_PUBLIC_COLLECTING_BANK_URL ?? '',
  iosStoreUrl: process.env.EXPO_PUBLIC_IOS_STORE_URL ?? '',
  androidStoreUrl: process.env.EXPO_PUBLIC_ANDROID_STORE_URL ?? '',
  geocodingUrl: process.env.EXPO_PUBLIC_GEOCODING_URL ?? '',
  ipLookupUrl: process.env.EXPO_PUBLIC_IP_LOOKUP_URL ?? '',
  travelInsurerUrl: process.env.EXPO_PUBLIC_TRAVEL_INSURER_URL ?? '',
  travelSalesUrl: process.env.EXPO_PUBLIC_TRAVEL_SALES_URL ?? '',
  travelBrokerMail: process.env.EXPO_PUBLIC_TRAVEL_BROKER_MAIL ?? '',
  telerehabilitationUrl: process.env.EXPO_PUBLIC_TELEREHABILITATION_URL ?? '',
  telerehabilitationService: process.env.EXPO_PUBLIC_TELEREHABILITATION_SERVICE ?? '',
  assistantUrl: process.env.EXPO_PUBLIC_ASSISTANT_URL ?? '',
  assistantChatUrl: process.env.EXPO_PUBLIC_ASSISTANT_CHAT_URL ?? '',

  // Digits only. The short form is the customer-service line as some message texts write it.
  serviceLine: process.env.EXPO_PUBLIC_SERVICE_LINE ?? '',
  serviceLineShort: process.env.EXPO_PUBLIC_SERVICE_LINE_SHORT ?? '',
  nationalLine: process.env.EXPO_PUBLIC_NATIONAL_LINE ?? '',
  corporateLine: process.env.EXPO_PUBLIC_CORPORATE_LINE ?? '',
  corporateNationalLine: process.env.EXPO_PUBLIC_CORPORATE_NATIONAL_LINE ?? '',

  nitBrimora: process.env.EXPO_PUBLIC_NIT_BRIMORA ?? '',
  nitOvelia: process.env.EXPO_PUBLIC_NIT_OVELIA ?? '',
  iosAppId: process.env.EXPO_PUBLIC_IOS_APP_ID ?? '',
  notificationSender: process.env.EXPO_PUBLIC_NOTIFICATION_SENDER ?? '',

  // The card gateway's two accounts: one for plan 10, one for the others.
  cardCodePlan10: process.env.EXPO_PUBLIC_CARD_CODE_PLAN_10 ?? '',
  cardKeyPlan10: process.env.EXPO_PUBLIC_CARD_KEY_PLAN_10 ?? '',
  cardCode: process.env.EXPO_PUBLIC_CARD_CODE ?? '',
  cardKey: process.env.EXPO_PUBLIC_CARD_KEY ?? '',

  // Enciphered with the key above. The last four are halves of the client credential: the first two
  // for PRE, the others for PROD.
  userToken: process.env.EXPO_PUBLIC_USER_TOKEN ?? '',
  passwordToken: process.env.EXPO_PUBLIC_PASSWORD_TOKEN ?? '',
  umbra: process.env.EXPO_PUBLIC_UMBRA ?? '',
  obsidian: process.env.EXPO_PUBLIC_OBSIDIAN ?? '',
  obsidian2: process.env.EXPO_PUBLIC_OBSIDIAN2 ?? '',
  umbra2: process.env.EXPO_PUBLIC_UMBRA2 ?? '',
};
