export type Environment = 'staging' | 'test' | 'release'

/** Addresses, ids and tokens of one environment. Base addresses end as their comment shows. */
export interface Endpoints {
  brimvale: {
    /** The platform's web host, without a final slash. */
    host: string
    /** ".../api/v0.31" */
    baseURL: string
    /** The OAuth client id, the same in every environment. */
    clientId: string
    /** Names this kind of client app when it registers for pushes. */
    applicationKey: string
  }
  /** The public postcode lookup: ".../" */
  postcodesIO: { baseURL: string }
  customerIO: { siteId: string }
  /** Identity documents: ".../v3.4/" */
  onFido: { baseURL: string }
  appsFlyer: { appId: string }
  /** The content service: ".../api/" */
  strapi: { baseURL: string; token: string }
  /** The help centre, ".../api/v2", and the id of its section on pension transfers. */
  zendesk: { baseURL: string; sippSection: string }
  appStore: {
    /** The public lookup of releases: ".../" */
    lookupURL: string
    bundleId: string
    /** The shop where Android clients update: ".../" */
    playURL: string
    packageId: string
  }
  /** The account into which a mandate pays, as its terms name it. */
  clientMoney: { accountNumber: string; sortCode: string }
  /** The legal name of the firm that operates the pension scheme. */
  pensionOperator: string
  /** What the app opens outside itself. */
  pages: {
    /** Web hosts, without a final slash. */
    hosts: {
      /** The public web site, the same in every environment. */
      site: string
      helpCentre: string
      documents: string
      blog: string
      /** Where a client shares an invitation. */
      referral: string
      trueLayer: string
      irs: string
      /** A directory of independent advisers. */
      advisers: string
      /** The UK's financial regulator. */
      regulator: string
    }
    /** Ids of the help centre. */
    settlementArticle: string
    manualTransferArticle: string
    orderExecutionArticle: string
    newFundsArticle: string
    isaTransferSection: string
    closeAccountArticle: string
    removeAccountForm: string
    /** As the client reads them. */
    supportEmail: string
    supportPhone: string
    supportPhoneAbroad: string
  }
}

/** What app.config.ts hands to the app as `extra`. */
export interface BuildSettings {
  environment: Environment
  /** The publishing date, ISO 8601. */
  date?: string
  /** Keys of outside services; one without its key is off. */
  keys: {
    amplitudeKey?: string
    appsFlyerKey?: string
    cdpApiKey?: string
    facebookAppId?: string
    sentryDsn?: string
  }
  /** The addresses of this build's environment. */
  endpoints: Endpoints
}
