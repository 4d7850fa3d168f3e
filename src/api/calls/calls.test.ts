import { setUpApp } from '@/testing'
import type { ApiResponse } from '../ApiResponse'
import * as api from '../index'
import type { Id } from '../records/common'
import { fetchAppVersions } from './fetchAppVersions'

// Every call is made once, with arguments that the platform accepts: a slip in a path, a method or the name of a field
// that must be there is refused. Any other field is ignored when its name is wrong. The types see to it that no call is
// missing.

/** Other servers answer these, or a client who isn't signed in yet. */
type TriedElsewhere = 'AuthApi' | 'ContentApi' | 'HelpCentreApi' | 'IdentityDocumentsApi'
type SetName = Exclude<Extract<keyof typeof sets, `${string}Api`>, TriedElsewhere | 'authApi'> | 'AppVersions'

const sets = { ...api, AppVersions: { fetchAppVersions } }

type Answers = Record<
  string,
  { id: Id; raw: string; auth_uri: string; authorise_url: string; items: { id: Id }[] }
>
/** The arguments, or how they follow from the answers so far, by the name of the call. */
type Given<Call> = Call extends (...given: infer Values) => unknown
  ? Partial<Values> | Values | ((answers: Answers) => Values)
  : never
type Call = (...given: unknown[]) => Promise<ApiResponse<unknown>>
type Calls = {
  [Set in SetName]: { [Call in keyof (typeof sets)[Set]]: Given<(typeof sets)[Set][Call]> }
}

const file = 'data:image/jpeg;base64,/9j/'
const person = {
  first_name: 'Nina',
  last_name: 'Example',
  gender: 'FEMALE',
  birthday: '1990-01-02',
  phone: '+447700900779',
}
const days = { date_from: '2026-01-01', date_to: '2026-12-31' }
const address = {
  street: '1 High Street',
  street2: '',
  city: 'London',
  postcode: 'SW1A 1AA',
  country: 2635167,
  months_at_address: 14,
  is_current: true,
}
const draft = [{ security_id: 1, weight: 100 }]
const plan = { amount: '25.00', frequency: 'MONTHLY', day_of_month: 1, start_day_week: null } as const
const returnLink = 'brimvale://true-layer/back'

/** The id of what the client approves on that page of the bank. */
const getBankId = (address: string) => Number(address.split('/').at(-2))

/** The calls that Anna makes, in this order. */
const calls: Calls = {
  AppVersions: { fetchAppVersions: [] },
  FeaturesApi: { getFeatures: [] },
  DictionaryApi: {
    fetchOptions: [],
    fetchTexts: [],
    fetchYields: [],
    fetchRequisites: [],
    fetchTransfersProviders: [],
  },
  HintApi: { fetchHints: [], updateHint: [{ key: 'dashboard', is_viewed: true }] },
  MarketingApi: {
    fetchReview: [],
    updateReview: [{ left_review: true, review_type: 'TRUSTPILOT' }],
    fetchReferralCode: [],
  },
  NotificationApi: {
    fetchNotifications: [],
    updateNotification: ['PROMO', true],
    fetchNotificationPanels: [{ scope: 'PORTFOLIO', portfolio_id: 14 }],
    closeNotificationPanel: ['impact'],
  },
  SecuritiesApi: {
    fetchSecurities: [
      { asset_class: ['STOCK', 'BOND'], provider: [], esg: [true, null], ordering: ['-ter', null] },
    ],
    fetchSecurity: [1],
    fetchSecurityHistory: [1],
    fetchSecurityTotalReturns: [1],
    fetchCollections: [],
    fetchRecentlyViewed: [],
    setSecurityAsViewed: [1],
  },
  AnalyticsApi: {
    fetchPortfolioAnalyticsData: [{ portfolio_id: 12 }],
    fetchSecurityAnalyticsData: [{ security_id: 1 }],
    fetchPresetAnalyticsData: [{ preset_id: 5 }],
    fetchHoldingAnalyticsData: ['REGION', 1, { portfolio_id: 12 }],
    fetchSecuritiesAnalyticsData: [draft, 12],
    fetchSecuritiesHoldingAnalyticsData: ['SECTOR', 1, draft],
  },
  ProjectionsApi: {
    growthProjections: [
      { initial_deposit: '100', one_off_payment: '', monthly_deposit: '25', preset: 5, term: 10 },
    ],
  },
  ReportApi: {
    fetchReports: [],
    fetchOldReports: [],
    fetchReportTypes: [],
    createReportRequest: [{ type: 'TRANSACTIONS', format: 'CSV', portfolio_ids: [12], ...days }],
  },
  ClientApi: {
    fetch: [],
    fetchClientStats: [],
    fetchAllowances: [],
    fetchPromocodeStatus: [],
    update: [{ agreed_with_terms: 4 }],
    resetPassword: [{ email: 'anna@example.com' }],
    changePassword: ['Password123', 'Password1234', 'Password1234'],
    registerPushToken: ['device-token', 'gcm', 'granted'],
    sendMessage: [{ email: 'anna@example.com', name: 'Anna', message: 'Hello' }],
    resendEmail: [{ email: 'anna@example.com' }],
    signDeclaration: [{ declaration: 'ISA' }],
    applyPromocode: [{ promocode: 'WELCOME' }],
    uploadAvatar: [file],
    create: [
      {
        type: 'INDIVIDUAL',
        email: 'new@example.com',
        password: 'Password123',
        agreed_with_privacy_policy: 1,
        agreed_with_promo_notifications: false,
      },
    ],
  },
  ContactApi: {
    getContacts: [],
    createContact: [person],
    updateContact: [11, { middle_name: 'Maria' }],
    createAddress: [11, address],
    setAddresses: [11, [{ ...address, years: 1, months: 2 }]],
    uploadFile: [11, 'document_bill', file],
    confirmPhone: ['+447700900777'],
    checkContact: [11],
    startCheckDocumentContact: [11],
    checkDocumentContact: [11],
    generateOnFidoToken: [11],
  },
  Auth2FAApi: {
    getDetails: [],
    getAuthFactors: [],
    getRequests: [],
    resend: [],
    getStatus: [],
    confirm: ['another-key', 'deny', false],
    sendAuthorizationSms: [],
    confirmSmsCode: ['123456'],
    confirmPhoneOnSetup: ['+447700900778'],
    confirmPhoneCode: ['123456'],
    setupEmail: [],
    setup: [{ factor: 'PUSH', token: 'setup-1', action: 'enable' }],
    setupDeprecated: [{ password: 'Password1234', action: 'enable', type: 'push_and_sms' }],
    generateRecoveryCode: [],
    confirmRecoveryCode: ({ generateRecoveryCode }) => [generateRecoveryCode!.id],
    setupRecoveryCode: ({ generateRecoveryCode }) => [generateRecoveryCode!.id],
    loginWithRecoveryCode: ({ generateRecoveryCode }) => [generateRecoveryCode!.raw],
  },
  CompanyApi: { getCompany: [] },
  // Both know none there.
  PostcodesApi: { autocompletePostcode: ['XX'], searchByPostcode: ['XX1 1XX'] },
  SignificantControlApi: { getSignificantControls: [] },
  BonusApi: { fetchNewBonuses: [], claimBonus: [] },
  PortfolioApi: {
    fetchPortfolios: [],
    fetchPortfolio: [12],
    fetchSecurities: [12],
    setPortfolioSecurities: [12, [{ security_id: 1, target_weight: '100' }]],
    fetchPresets: [],
    recommendedPreset: [16, 10],
    create: [{ regulatoryType: 'GIA', manageType: 'SELF_SELECTED', presetType: 'SELF_SELECTED' }, 21, true],
    update: [12, { title: 'Growth' }],
    deletePortfolio: [23],
    fetchQuickStarts: [],
    fetchQuickStart: [12],
    createQuickStart: [12, plan],
    updateQuickStart: [12, { status: 'FINISHED' }],
    fetchOnboardingProgress: [12],
    fetchPortfolioISATransferProgress: [15],
    fetchActiveSIPPTransfers: [],
    sendTransferISAForm: [
      {
        portfolio_id: 15,
        isa_provider_id: 3,
        isa_provider_name: null,
        isa_account: '12345678',
        transfer_current_year: 'YES',
        transfer_previous_years: 'ALL',
        previous_years_amount: null,
        transfer_details: true,
      },
    ],
    sendTransferSIPPForm: [
      {
        portfolio: 24,
        provider: 11,
        plan_number: '1234567',
        amount: '1000',
        part_type: 'FULL',
        asset_transfer_type: 'ENCASH',
      },
    ],
    closeISAPanel: [15],
    changePortfoliosDisplaySettings: [{ portfolios: { 12: { position: 1, is_hidden: false } } }],
    topup: [12, '50.00'],
    withdrawFunds: [12, '10.00'],
    getPaidHistory: [12],
    getPerformanceHistory: [12],
    getContributionsHistory: [12],
    getPresetPerformanceHistory: [5],
    getPortfolioSecurityDividends: [12, 1],
    getPortfolioEvents: [12],
    getPortfolioSecurityEvents: [12, 1],
    changePortfolioSharing: [12, { is_enabled: true }],
    getPortfolioSharingData: [12],
  },
  QuestionnaireApi: {
    fetchQuestions: [{ manageType: 'MANAGED', regulatoryType: 'GIA', presetType: 'GROWTH' }, 'INDIVIDUAL'],
    fetchPortfolioAnswers: [16],
    setClientAnswer: [{ id: null, question_id: 101, goal_id: 17, answer_ids: [], value: '40' }],
    deleteClientAnswers: [17],
    recommendedPreset: [
      {
        client_type: 'INDIVIDUAL',
        regulatory_type: 'GIA',
        preset_type: 'GROWTH',
        answers: [{ question_id: 106, answer_ids: [1063], value: null }],
      },
    ],
    clientAnswersBatch: [{ goal_id: 17, answers: [{ question_id: 106, answer_ids: [1063], value: null }] }],
  },
  PendingOrdersApi: {
    fetchPendingOrders: [],
    createPendingOrder: [{ portfolio_id: 24, type: 'BUY', amount: '100.00', security_id: 1, cash_from: 5 }],
    submitPendingOrder: ({ createPendingOrder }) => [createPendingOrder!.id],
    cancelPendingOrders: [24],
    checkIsHoliday: [],
  },
  TransactionApi: {
    fetchTransactions: [{ portfolio_id: [12, 13], types: ['topup', 'fee'] }],
    fetchTransfers: [days],
    fetchTransactionSecurities: [],
    cancelTransaction: ({ fetchTransactions }) => [fetchTransactions!.items[0]!.id],
    moveCashBetweenPortfolios: [{ transfer_from: 3, transfer_to: 12, amount: 5 }],
  },
  BankAccountsApi: {
    getBankAccounts: [],
    getTrueLayerAccounts: [],
    createBankAccount: [{ sort_code: '04-00-09', account_number: '12121212' }],
    updateBankAccount: [3, { sort_code: '04-00-09', account_number: '13131313' }],
    setNominatedBankAccount: [2],
    uploadFile: [3, file],
    checkBankAccountStatus: [3],
    setupBank: [{ redirect_uri: returnLink }],
    getSetupBankStatus: ({ setupBank }) => [getBankId(setupBank!.auth_uri)],
    checkBankAccount: [1],
    createInstantPayment: [{ goal_id: 12, bank_account_id: 1, redirect_uri: returnLink, amount: '20.00' }],
    getInstantPaymentStatus: ({ createInstantPayment }) => [getBankId(createInstantPayment!.auth_uri)],
  },
  RecurringPaymentApi: {
    getOpenBankingPayments: [],
    createDirectDebit: [{ goal: 13, amount: '25.00', day_of_month: 5, enable_autoinvest: false }],
    updateDirectDebit: [1, { amount: '30.00' }],
    removeDirectDebit: [1],
    createOpenBankingPayment: [
      {
        ...plan,
        amount: '300.00',
        portfolio_id: 13,
        is_confirm: true,
        enable_autoinvest: false,
        return_uri: returnLink,
      },
    ],
    getMandateStatus: ({ createOpenBankingPayment }) => [getBankId(createOpenBankingPayment!.authorise_url)],
    removeOpenBankingPayment: [1],
  },
}

const app = setUpApp()

test('the platform understands every call', async () => {
  await app.logIn('anna')
  const answers: Answers = {}
  const refused: string[] = []
  for (const [set, given] of Object.entries(calls)) {
    for (const [name, values] of Object.entries(given)) {
      const call = (sets[set as SetName] as Record<string, Call>)[name]!
      const { ok, data } = await call(...(typeof values === 'function' ? values(answers) : values))
      answers[name] = data as Answers[string]
      if (!ok) refused.push(`${name} ${JSON.stringify(data)}`)
    }
  }
  expect(refused).toEqual([
    'createContact {"errors":[{"code":"owner_exists","message":"This account already has an owner"}]}',
    // No login on another device waits for an answer.
    'confirm {"error":"expired"}',
    'getCompany {"error":"not_found"}',
    'claimBonus {"errors":[{"code":"no_bonus","message":"There is no bonus to claim"}]}',
  ])
})

test.each<[string, () => Promise<ApiResponse<unknown>>]>([
  ['nina', () => api.ContactApi.createContact(person)],
  ['olive', () => api.CompanyApi.getCompany()],
  ['ben', () => api.BonusApi.claimBonus()],
])('the platform understands what only %s can call', async (name, call) => {
  await app.logIn(name)
  expect((await call()).ok).toBe(true)
})
