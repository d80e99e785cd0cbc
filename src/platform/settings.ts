/**
 * What a build of the module can set. Each setting has an `EXPO_PUBLIC_MIRVO_…` variable that the
 * bundler writes into the bundle; the addresses under ".example" only say what belongs there.
 */
export const settings = {
  /** A development build: console output and the monitoring's development keys. */
  isDevelopment: process.env.EXPO_PUBLIC_MIRVO_DEVELOPMENT === 'true',
  /** A build for tests: the REST client shows the state of its token refresh. */
  isTest: process.env.EXPO_PUBLIC_MIRVO_TEST === 'true',

  /** The name under which the host opens the module's root component itself. */
  mainApplicationName: process.env.EXPO_PUBLIC_MIRVO_APPLICATION_NAME ?? 'MirvoModule',
  /** The host application's package identifier, shared with the host's own background tasks. */
  hostPackageId: process.env.EXPO_PUBLIC_MIRVO_HOST_PACKAGE_ID ?? 'com.mirvo.host',
  /** The domain below which every tenant has its own host. */
  tenantDomain: process.env.EXPO_PUBLIC_MIRVO_TENANT_DOMAIN ?? 'mirvo.example',

  /** The address of the service that renews access tokens; it ends with "/". */
  authGatewayUrl: process.env.EXPO_PUBLIC_MIRVO_AUTH_GATEWAY_URL ?? 'https://auth.mirvo.example/',
  commercialAgreementsUrl:
    process.env.EXPO_PUBLIC_MIRVO_AGREEMENTS_URL ?? 'https://agreements.mirvo.example',
  selloutUrl: process.env.EXPO_PUBLIC_MIRVO_SELLOUT_URL ?? 'https://sellout.mirvo.example',
  selloutAnalyticsUrl:
    process.env.EXPO_PUBLIC_MIRVO_SELLOUT_ANALYTICS_URL ??
    'https://sellout-analytics.mirvo.example',
  lastVisitInformationUrl:
    process.env.EXPO_PUBLIC_MIRVO_LAST_VISIT_URL ?? 'https://mobile.mirvo.example/mix-webview',
  /** The last-visit page's query; "{posId}" and "{distinctId}" stand for the shop and the user. */
  lastVisitQueryPattern:
    process.env.EXPO_PUBLIC_MIRVO_LAST_VISIT_QUERY ?? 'posId={posId}&distinctId={distinctId}',
  /** Where the last-visit page goes when the user closes it. */
  lastVisitExitUrl:
    process.env.EXPO_PUBLIC_MIRVO_LAST_VISIT_EXIT_URL ??
    'https://mobile.mirvo.example/mix-webview/exit',
  /** The global object of the last-visit page that holds the module's functions. */
  lastVisitInterfaceName: process.env.EXPO_PUBLIC_MIRVO_LAST_VISIT_INTERFACE ?? 'mirvoModule',
  trainingDocumentUrl:
    process.env.EXPO_PUBLIC_MIRVO_TRAINING_URL ?? 'https://media.mirvo.example/training.pdf',
  tutorialMediaUrl: process.env.EXPO_PUBLIC_MIRVO_MEDIA_URL ?? 'https://media.mirvo.example',
  /** The address of a service that answers any picture for a seed and a size. */
  samplePhotosUrl:
    process.env.EXPO_PUBLIC_MIRVO_SAMPLE_PHOTOS_URL ?? 'https://photos.mirvo.example',
  /** The address of the recognition service; "{api}" stands for the API's identifier. */
  graphqlUrlPattern:
    process.env.EXPO_PUBLIC_MIRVO_GRAPHQL_URL ??
    'https://{api}.appsync-api.us-east-1.amazonaws.com/graphql',

  monitoringUrl:
    process.env.EXPO_PUBLIC_MIRVO_MONITORING_URL ?? 'https://monitoring.mirvo.example/mobile',
  monitoringKeys: {
    ios: process.env.EXPO_PUBLIC_MIRVO_MONITORING_KEY_IOS ?? '',
    android: process.env.EXPO_PUBLIC_MIRVO_MONITORING_KEY_ANDROID ?? '',
    iosDevelopment: process.env.EXPO_PUBLIC_MIRVO_MONITORING_KEY_IOS_DEVELOPMENT ?? '',
    androidDevelopment: process.env.EXPO_PUBLIC_MIRVO_MONITORING_KEY_ANDROID_DEVELOPMENT ?? '',
  },
  /**
   * Tells the recognition service which kind of corrections it gets; its owner gives the number.
   */
  surveyEditMethodVersion: Number(process.env.EXPO_PUBLIC_MIRVO_EDIT_METHOD_VERSION ?? 1),
  /** Where people write about the privacy of their data; the privacy notice ends with it. */
  privacyContact: process.env.EXPO_PUBLIC_MIRVO_PRIVACY_CONTACT ?? 'privacy@mirvo.example',
  cloudProjectName: process.env.EXPO_PUBLIC_MIRVO_CLOUD_PROJECT ?? 'mirvo',
  cloudCredentials: {
    android: {
      clientId: process.env.EXPO_PUBLIC_MIRVO_CLOUD_CLIENT_ID_ANDROID ?? '',
      appId: process.env.EXPO_PUBLIC_MIRVO_CLOUD_APP_ID_ANDROID ?? '',
      apiKey: process.env.EXPO_PUBLIC_MIRVO_CLOUD_API_KEY_ANDROID ?? '',
      databaseURL: process.env.EXPO_PUBLIC_MIRVO_CLOUD_DATABASE_ANDROID ?? '',
      storageBucket: process.env.EXPO_PUBLIC_MIRVO_CLOUD_STORAGE_ANDROID ?? '',
      messagingSenderId: process.env.EXPO_PUBLIC_MIRVO_CLOUD_SENDER_ID_ANDROID ?? '',
    },
    ios: {
      clientId: process.env.EXPO_PUBLIC_MIRVO_CLOUD_CLIENT_ID_IOS ?? '',
      appId: process.env.EXPO_PUBLIC_MIRVO_CLOUD_APP_ID_IOS ?? '',
      apiKey: process.env.EXPO_PUBLIC_MIRVO_CLOUD_API_KEY_IOS ?? '',
      databaseURL: process.env.EXPO_PUBLIC_MIRVO_CLOUD_DATABASE_IOS ?? '',
      storageBucket: process.env.EXPO_PUBLIC_MIRVO_CLOUD_STORAGE_IOS ?? '',
      messagingSenderId: process.env.EXPO_PUBLIC_MIRVO_CLOUD_SENDER_ID_IOS ?? '',
    },
  },
  /** The stand-in for the cloud project, used only in a browser. */
  cloudDocumentsUrl: 'https://documents.mirvo.example',
  /** The `layer` that Store Hub's analytics events carry. */
  analyticsLayer: process.env.EXPO_PUBLIC_MIRVO_ANALYTICS_LAYER ?? 'mobile',
};

export type Settings = typeof settings;

/** For a host that knows its addresses only when it runs; call it before the module is loaded. */
export function configureSettings(changes: Partial<Settings>): void {
  Object.assign(settings, changes);
}
