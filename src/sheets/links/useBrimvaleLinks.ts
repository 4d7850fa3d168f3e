/*
 * Turns each named link of the app into a function that opens it. Hosts, article ids and phone
 * numbers come from the endpoints, while the paths are fixed here. The builders page and article
 * return functions, so the endpoints are read on each press and not when the module loads. Web
 * addresses go through the browser, phone numbers through the system's links, and the promise of
 * either is handed back to the caller.
 */
import { browser, encodeFields, links } from '@/device'
import type { Endpoints } from '@/services'
import { getEndpoints } from '@/services'

/**
 * Limits a link to the hosts that the endpoints define, so a misspelt site fails to compile.
 */
type Site = keyof Endpoints['pages']['hosts']

/**
 * Host and path are joined with nothing between them, so a path has to bring its own leading
 * slash. An empty path opens the host's entry as it stands.
 */
const openAt = (site: Site, path: string) => browser.open(getEndpoints().pages.hosts[site] + path)
/**
 * Takes no arguments when pressed, so it can be given to onPress directly: a press event passed
 * along is ignored.
 */
const page = (site: Site, path: string) => () => openAt(site, path)

// Dialled from abroad a number has no "(0)"; the text that the client reads keeps it. Before iOS 17 an address with a
// blank is none.
const call = (number: string) => links.openURL(`tel:${number.replace(/\(0\)|\s/g, '')}`)

/**
 * Carries the language, and starts the path of every help centre link below.
 */
const helpCentre = '/hc/en-gb'

/**
 * Picks the keys that end in "Article", which keeps ids of another kind, such as
 * isaTransferSection or removeAccountForm, out of article links.
 */
type Article = Extract<keyof Endpoints['pages'], `${string}Article`>

/** The help centre finds an article by its id alone. */
const article =
  (name: Article, title = '') =>
  () =>
    openAt('helpCentre', `${helpCentre}/articles/${getEndpoints().pages[name]}${title}`)

/**
 * Built once for the module, so the hook returns the same object and functions on each drawing,
 * and they are stable as dependencies. Paths are sent as written: a blank in a file name must
 * already stand here as %20.
 */
const brimvaleLinks = {
  handlePressOnRiskDisclosure: page('site', '/risk-disclosure/'),
  handlePressOnTerms: page('site', '/terms/'),
  handlePressOnAutoInvestTerms: page('site', '/terms/#autoinvest'),
  handlePressOnOrderExecutionPolicy: page('site', '/terms/#order-execution-policy'),
  handlePressOnPortfoliosKeyFeatures: page('site', '/key-features-documents/'),
  handlePressOnHelpLink: page('site', '/accounts/'),
  handlePressOnPrivacyPolicy: page('site', '/privacy/'),
  handlePressOnCosts: page('site', '/costs/'),
  handlePressOnTermsReferral: page('site', '/terms-incentives/#referral_program'),
  handlePressOnTermsVariableBonus: page('site', '/terms-incentives/#variable-partner-welcome-bonus'),
  handlePressOnESG: page('site', '/esg/'),
  handlePressOnManaged: page('site', '/managed/'),
  handlePressOnWhyFree: page('site', '/why-we-are-free/'),
  handlePressOnImportantDocuments: page('site', '/important-documents/'),
  handleEffectsOfInflation: page('site', '/effects-of-inflation/'),
  handleTermsAndConditions: page('site', '/terms-sipp/'),

  // The two files with "%3F" are stored under these very names.
  handleSIPPKeyFeaturesDocument: page('documents', '/pdf/Key-Features-Document-SIPP%3Fdate%3D301123.pdf'),
  handlePreRetirementIllustration: page('documents', '/pdf/Pre-Retirement-Illustration%3Fdate%3D121223.pdf'),
  handleDefaultSIPPKeyFeaturesDocument: page('documents', '/pdf/Retirement%20Portfolio%20KFD.pdf'),
  handleDIYKeyFeaturesDocument: page('documents', '/pdf/DIY%20Portfolio%20KFD.pdf'),

  handleHelpCentreAsync: page('helpCentre', helpCentre),
  handleHelpCentreRequestAsync: page('helpCentre', `${helpCentre}/requests/new`),
  handlePressOnSettlementRisk: article('settlementArticle', '-What-is-Settlement-and-how-long-does-it-take-'),
  handlePressOnManualTransfers: article('manualTransferArticle'),
  handlePressOnOrderExecution: article('orderExecutionArticle'),
  handlePressOnNewFunds: article('newFundsArticle'),
  handlePressOnCloseAccount: article('closeAccountArticle', '-How-do-I-close-my-account-'),
  // A section, not an article, hence a path of its own. The id is read inside the function, at the
  // time of the press.
  handlePressOnISATransfers: () =>
    openAt('helpCentre', `${helpCentre}/sections/${getEndpoints().pages.isaTransferSection}`),
  // Opens the request form with its kind, sender and subject filled in. The field names are the
  // help centre's and must stay as they are.
  handlePressOnRemoveAccount: ({ email }: { email: string }) => {
    // Encoding matters for the e-mail above all: a "+" in it has to become %2B to survive the
    // trip.
    const query = encodeFields({
      ticket_form_id: getEndpoints().pages.removeAccountForm,
      tf_anonymous_requester_email: email,
      tf_subject: 'Removing an account',
    })
    return openAt('helpCentre', `${helpCentre}/requests/new?${query}`)
  },
  // Without a string it answers false and opens nothing. Being async, it gives a promise in that
  // case too, like the other links.
  handlePressOnReferFriend: async ({ email }: { email?: string | null }) =>
    typeof email === 'string' && openAt('referral', `/?${encodeFields({ grsf_email: email })}`),

  handlePressOnFeaturedPartners: page('blog', '/featured-partners/'),
  handlePressOnTrueLayerPrivacyPolicy: page('trueLayer', '/legal/privacy/'),
  handlePressOnTrueLayerEndUserTerms: page('trueLayer', '/legal/enduser_tos/'),
  handlePressOnSustainabilityLabels: page(
    'regulator',
    '/consumers/sustainable-investment-labels-greenwashing',
  ),
  handleIrs: page('irs', ''),
  handleUnbiased: page('advisers', '/unbiased/'),

  // The number may be stored as it is shown to the client: "+44 (0)20" is dialled as "+4420".
  handlePhone: () => call(getEndpoints().pages.supportPhone),
  // The number for callers from abroad, where dropping "(0)" matters.
  handleAlternativePhone: () => call(getEndpoints().pages.supportPhoneAbroad),
}

/** What a press opens outside the app. Each answers whether it could be opened, and none fails. */
export const useBrimvaleLinks = () => brimvaleLinks
