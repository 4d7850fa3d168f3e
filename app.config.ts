import { existsSync } from 'node:fs'
import type { ExpoConfig } from 'expo/config'
import { version } from './package.json'
import recallSettings from './plugins/recallSettings'
import type { BuildSettings, Endpoints, Environment } from './src/services'

// Every key and address comes from the environment: .env.example names them all.
// Expo reads these files by itself, but `expo export` asks for this config first. What is set already stays.
for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file)
recallSettings()
const { env } = process

const variants: Record<Environment, { name: string; suffix: string; scheme: string }> = {
  release: { name: 'Brimvale', suffix: '', scheme: 'brimvale' },
  staging: { name: 'Brimvale Staging', suffix: '.staging', scheme: 'brimvale-staging' },
  test: { name: 'Brimvale Test', suffix: '.test', scheme: 'brimvale-development' },
}
const environment: Environment = env.APP_ENV === 'release' || env.APP_ENV === 'test' ? env.APP_ENV : 'staging'
const { name, suffix, scheme } = variants[environment]

const missing: string[] = []
/** A setting that a release can't do without. Any other build has a sample in its place. */
const needed = (setting: string, sample = '') => {
  if (!env[setting] && environment === 'release') missing.push(setting)
  return env[setting] || sample
}

const appId = needed('APP_ID', 'example.brimvale.app')
const buildNumber = needed('BUILD_NUMBER', '1')
const clientId = needed('OAUTH_CLIENT_ID')
const applicationKey = needed('PUSH_APPLICATION_KEY')

const platform = (host: string, api: string): Endpoints['brimvale'] => ({
  host,
  baseURL: `${host}/api/${api}`,
  clientId,
  applicationKey,
})
const releaseHost = needed('RELEASE_HOST', 'https://www.brimvale.example')
const stagingHost = env.STAGING_HOST || 'https://staging.brimvale.example'
const localHost = env.PLATFORM_URL || `http://localhost:${env.PLATFORM_PORT || 4010}`

const release: Endpoints = {
  brimvale: platform(releaseHost, 'v0.31'),
  postcodesIO: { baseURL: needed('POSTCODES_URL', 'https://postcodes.brimvale.example/') },
  customerIO: { siteId: env.CUSTOMERIO_KEY ? needed('RELEASE_CUSTOMERIO_SITE_ID') : '' },
  onFido: { baseURL: needed('IDENTITY_URL', 'https://identity.brimvale.example/v3.4/') },
  appsFlyer: { appId: env.APPSFLYER_KEY ? needed('RELEASE_APPSFLYER_APP_ID') : '' },
  strapi: {
    baseURL: needed('RELEASE_CONTENT_URL', 'https://content.brimvale.example/api/'),
    token: needed('RELEASE_CONTENT_TOKEN'),
  },
  zendesk: {
    baseURL: needed('HELP_URL', 'https://help.brimvale.example/api/v2'),
    sippSection: needed('HELP_SIPP_SECTION'),
  },
  appStore: {
    lookupURL: needed('STORE_LOOKUP_URL', 'https://store.brimvale.example/'),
    bundleId: env.STORE_BUNDLE_ID || appId,
    playURL: needed('PLAY_URL', 'https://play.brimvale.example/'),
    packageId: env.PLAY_PACKAGE_ID || appId,
  },
  pensionOperator: needed('PENSION_OPERATOR', 'Riro Investment Services Limited'),
  clientMoney: {
    accountNumber: needed('CLIENT_MONEY_ACCOUNT', '87654321'),
    sortCode: needed('CLIENT_MONEY_SORT_CODE', '04-11-22'),
  },
  pages: {
    hosts: {
      site: releaseHost,
      helpCentre: needed('HELP_SITE', 'https://help.brimvale.example'),
      documents: needed('DOCUMENTS_SITE', 'https://documents.brimvale.example'),
      blog: needed('BLOG_SITE', 'https://blog.brimvale.example'),
      referral: needed('REFERRAL_SITE', 'https://share.brimvale.example'),
      trueLayer: env.TRUELAYER_SITE || 'https://truelayer.com',
      irs: env.IRS_SITE || 'https://www.irs.gov',
      regulator: env.REGULATOR_SITE || 'https://www.fca.org.uk',
      advisers: needed('ADVISERS_SITE', 'https://advisers.brimvale.example'),
    },
    settlementArticle: needed('HELP_SETTLEMENT_ARTICLE', '1001'),
    manualTransferArticle: needed('HELP_MANUAL_TRANSFER_ARTICLE', '1003'),
    orderExecutionArticle: needed('HELP_ORDER_EXECUTION_ARTICLE', '1004'),
    newFundsArticle: needed('HELP_NEW_FUNDS_ARTICLE', '1005'),
    isaTransferSection: needed('HELP_ISA_TRANSFER_SECTION', '2002'),
    closeAccountArticle: needed('HELP_CLOSE_ACCOUNT_ARTICLE', '1002'),
    removeAccountForm: needed('HELP_REMOVE_ACCOUNT_FORM', '2001'),
    supportEmail: needed('SUPPORT_EMAIL', 'support@brimvale.example'),
    supportPhone: needed('SUPPORT_PHONE', '0808 157 0123'),
    supportPhoneAbroad: needed('SUPPORT_PHONE_ABROAD', '+44 (0)20 7946 0123'),
  },
}
if (missing.length) throw new Error(`A release needs these settings too: ${missing.join(', ')}`)

const staging: Endpoints = {
  ...release,
  brimvale: platform(stagingHost, 'v0.31'),
  customerIO: { siteId: env.STAGING_CUSTOMERIO_SITE_ID || '' },
  appsFlyer: { appId: env.STAGING_APPSFLYER_APP_ID || '' },
  strapi: {
    baseURL: env.STAGING_CONTENT_URL || 'https://content.staging.brimvale.example/api/',
    token: env.STAGING_CONTENT_TOKEN || '',
  },
}
// The local platform stands in for every service: the app derives their addresses from its host.
const test: Endpoints = {
  ...staging,
  brimvale: platform(localHost, 'v0.27'),
  strapi: { ...release.strapi, token: '' },
}

const hasFacebook = Boolean(env.FACEBOOK_APP_ID && env.FACEBOOK_CLIENT_TOKEN)

const extra: BuildSettings = {
  environment,
  date: env.BUILD_DATE || new Date().toISOString(),
  keys: {
    sentryDsn: env.SENTRY_DSN,
    amplitudeKey: env.AMPLITUDE_KEY,
    appsFlyerKey: env.APPSFLYER_KEY,
    cdpApiKey: env.CUSTOMERIO_KEY,
    facebookAppId: hasFacebook ? env.FACEBOOK_APP_ID : undefined,
  },
  // Whoever has a build can read it: no other environment's tokens go along.
  endpoints: { release, staging, test }[environment],
}

const ifThere = (file: string) => (existsSync(file) ? file : undefined)
const googleServices = {
  android: ifThere(env.GOOGLE_SERVICES_ANDROID || './google-services.json'),
  ios: ifThere(env.GOOGLE_SERVICES_IOS || './GoogleService-Info.plist'),
}

type Plugins = NonNullable<ExpoConfig['plugins']>
/** What an outside service adds to the native project: left out while its keys or files are missing. */
const having = (isThere: unknown, ...plugins: Plugins): Plugins => (isThere ? plugins : [])

// Web links open the app only where it has a screen for them: the rest of the site stays in the browser. This is no
// regular expression: ".*" ends at the first character that is the one after it.
const webPaths = [
  '/dashboard/',
  '/dashboard/etfs/',
  '/dashboard/etfs/collections/.*/',
  '/dashboard/etfs/collections/.*/story/.*/',
  '/dashboard/story/.*/',
  '/dashboard/portfolio/.*/',
  '/dashboard/analytics/.*regions/',
  '/dashboard/analytics/.*sectors/',
  '/dashboard/analytics/.*holdings/',
  '/dashboard/analytics/.*assets/',
  '/dashboard/reports/',
  '/dashboard/reports/create-report/',
  '/dashboard/transactions/',
  '/dashboard/transfer-isa/',
  '/dashboard/profile/invite/',
  '/create-new-portfolio/',
  '/claim-bonus',
  '/true-layer/instant-payment',
  '/true-layer/recurring-payment',
  '/true-layer/setup-bank',
  '/two-factor-auth-setup/',
]
const webHost = new URL(environment === 'release' ? releaseHost : stagingHost).host

// What iOS shows when it asks the client.
const faceIDPermission = 'Use Face ID to unlock Brimvale.'
const cameraPermission = 'Brimvale uses the camera for photos of you and of your documents.'
const photosPermission = 'Brimvale uses only the photos that you choose, such as those of your documents.'
const userTrackingPermission = 'This lets Brimvale measure which of its adverts bring new clients.'

// What Facebook gets to know if the client allows it. iOS shuts the way to the domains until then.
const trackingManifest: NonNullable<ExpoConfig['ios']>['privacyManifests'] = {
  NSPrivacyTracking: true,
  NSPrivacyTrackingDomains: ['ep1.facebook.com'],
  NSPrivacyCollectedDataTypes: ['UserID', 'DeviceID', 'ProductInteraction'].map((type) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: true,
    NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeDeveloperAdvertising'],
  })),
}

const config: ExpoConfig = {
  name,
  slug: env.APP_SLUG || 'brimvale',
  version,
  scheme,
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  experiments: { reactCompiler: true },
  // An update fits the builds with the same native side. To take its fingerprint slows down every build.
  runtimeVersion: env.UPDATES_URL ? { policy: 'fingerprint' } : undefined,
  // The app looks for updates itself and asks before it changes under the client's hands.
  updates: env.UPDATES_URL
    ? { url: env.UPDATES_URL, checkAutomatically: 'ON_ERROR_RECOVERY' }
    : { enabled: false },
  web: { bundler: 'metro', output: 'single', name: 'Brimvale', favicon: './assets/favicon.png' },
  android: {
    package: appId + suffix,
    versionCode: Number(buildNumber),
    googleServicesFile: googleServices.android,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#3B3BF5' },
    permissions: ['VIBRATE'],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: webPaths.map((pathPattern) => ({ scheme: 'https', host: webHost, pathPattern })),
      },
    ],
  },
  ios: {
    bundleIdentifier: appId + suffix,
    buildNumber,
    appleTeamId: env.APPLE_TEAM_ID || undefined,
    googleServicesFile: googleServices.ios,
    // The second lets iOS offer the password that the client has saved on the web site.
    associatedDomains: [`applinks:${webHost}`, `webcredentials:${webHost}`],
    infoPlist: { LSApplicationQueriesSchemes: ['tel', 'mailto'] },
    // HTTPS and the phone's own key store.
    config: { usesNonExemptEncryption: false },
    privacyManifests: hasFacebook ? trackingManifest : undefined,
  },
  plugins: [
    './plugins/withNotedSettings',
    ...having(environment === 'release', './plugins/withoutDebugKey'),
    './plugins/withMoreMemory',
    ['expo-secure-store', { faceIDPermission }],
    './plugins/withOwnBackupRules',
    'expo-sqlite',
    './plugins/withStateOutOfBackups',
    './plugins/withCoveredPreview',
    'expo-font',
    'expo-web-browser',
    '@react-native-community/datetimepicker',
    ['expo-local-authentication', { faceIDPermission }],
    // Still photos only: no sound, and no scanner of bar codes.
    [
      'expo-camera',
      {
        cameraPermission,
        microphonePermission: false,
        recordAudioAndroid: false,
        barcodeScannerEnabled: false,
      },
    ],
    ['expo-image-picker', { cameraPermission, photosPermission, microphonePermission: false }],
    'expo-document-picker',
    './plugins/withEachChangeOnce',
    './plugins/withEachIntentOnce',
    './plugins/withoutBlankWindow',
    './plugins/withOnePushService',
    ['expo-notifications', { icon: './assets/notification.png', color: '#3B3BF5' }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 160,
        backgroundColor: '#ffffff',
        dark: { backgroundColor: '#000000' },
      },
    ],
    './plugins/withSourceMaps',
    // Firebase's pods are linked also without its files, and only as frameworks can they import each other.
    './plugins/withFirebasePods',
    [
      'expo-build-properties',
      {
        // The local platform has no certificate. A debug build reaches it anyway.
        android: environment === 'test' ? { usesCleartextTraffic: true } : {},
        ios: {
          useFrameworks: 'static',
          // It may not be a framework: it includes React's headers.
          forceStaticLinking: ['react-native-appsflyer'],
          enableSceneSupport: true,
        },
      },
    ],
    // With Android's file alone, Expo sets Firebase up there by itself.
    ...having(googleServices.android && googleServices.ios, '@react-native-firebase/app'),
    ...having(env.APPSFLYER_KEY, 'react-native-appsflyer'),
    ...having(
      hasFacebook,
      ['expo-tracking-transparency', { userTrackingPermission }],
      [
        'react-native-fbsdk-next',
        {
          appID: env.FACEBOOK_APP_ID,
          clientToken: env.FACEBOOK_CLIENT_TOKEN,
          displayName: 'Brimvale',
          scheme: `fb${env.FACEBOOK_APP_ID}`,
          // An iPhone's app obeys only because package.json excludes an adapter that starts it all the same.
          isAutoInitEnabled: false,
        },
      ],
    ),
  ],
  extra,
}

export default config
