/*
 * Checks the decisions of the flows that create portfolios, from the first question to the payment
 * offered at the end. `given` builds a store state from a short description, and the tests pass it
 * with parameters and an event to `answerStart`, `answerReport` or `showCreated`. No screens are
 * rendered: the returned steps are compared as data. The states are built once and shared between
 * tests, and each call gets its whole situation, so nothing carries over from one answer to the
 * next.
 */
import type { Client, ClientBankAccount, Contact, Portfolio, QuickStart } from '@/api'
import type { FlowEvent, FlowScreen } from '@/services'
import { dashboard } from '@/services'
import type { FlowParameters, RootState } from '@/store'
import {
  BankAccountActions,
  ClientActions,
  ContactActions,
  FeatureActions,
  PortfolioActions,
  stateAfter,
} from '@/store'
import { aBankAccount, aClient, aContact, aPortfolio, aQuickStart } from '@/testing'
import type { Flow } from '../engine/createFlow'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import {
  completeOn,
  end,
  inOrder,
  offer,
  onceSettled,
  open,
  portfolioAlone,
  resetTo,
  showAlone,
  start,
  tabAlone,
} from '../engine/steps'
import { takeGeneralAccount } from '../parts/accountPart'
import { showCreated } from '../parts/afterCreation'
import { createPortfolioFlow } from './createPortfolioFlow'
import { createSelfSelectedDashboardFlow } from './createSelfSelectedDashboardFlow'
import { createSelfSelectedETFRangeFlow } from './createSelfSelectedETFRangeFlow'
import { editDIYETFRangeFlow } from './editDIYETFRangeFlow'
import { editDIYQuickStartFlow } from './editDIYQuickStartFlow'
import { editManagedFlow } from './editManagedFlow'

const portfolioId = 21

/**
 * What differs from the ordinary client; a field left out takes the default in `given`.
 */
interface Situation {
  client?: Partial<Client>
  owner?: Partial<Contact>
  portfolio?: Partial<Portfolio>
  frequency?: QuickStart['frequency']
  bank?: ClientBankAccount['state']
  isQuestionnaireNew?: boolean
}

/**
 * By default both declarations are signed, the bank account is approved, no payment is planned and
 * the new questionnaire is on. Overrides are spread after these defaults, so `client: unsigned`
 * replaces both signatures and leaves the other fields alone.
 */
const given = ({ client, owner, portfolio, frequency, bank, isQuestionnaireNew = true }: Situation = {}) =>
  stateAfter(
    ClientActions.setClient({
      client: aClient({
        should_sign_isa_declaration: false,
        agreed_with_sipp_declaration: '2024-05-01T10:00:00Z',
        ...client,
      }),
    }),
    ContactActions.setContacts({ contacts: [aContact({ role: 'OWNER', ...owner })] }),
    PortfolioActions.setPortfolios({
      portfolios: [aPortfolio({ id: portfolioId, manage_type: 'DIY', ...portfolio })],
    }),
    PortfolioActions.setPortfolioQuickStart({
      portfolioId,
      quickStart: aQuickStart({ frequency: frequency ?? null }),
    }),
    BankAccountActions.setBankAccounts({
      accounts: [aBankAccount({ is_nominated: true, state: bank ?? 'APPROVED' })],
    }),
    FeatureActions.setFeatures({
      features: { 'master-feature': true, 'new-questionnaire': isQuestionnaireNew },
    }),
  )

/**
 * Both declarations are due, so an ISA and a pension alike stop at the declaration check.
 */
const unsigned = { should_sign_isa_declaration: true, agreed_with_sipp_declaration: null }
const anna = given()
const ben = given({ client: unsigned })
/**
 * Neither approved nor registered: a pension sends him to register before the declaration, and so
 * does a finished portfolio. A general account needs no declaration, so he can still go on to
 * choose the service.
 */
const milo = given({ client: { ...unsigned, state: 'NOT_COMPLETED' } })
/**
 * A business has no choice of account, which is why its rows expect the general one.
 */
const business = given({ client: { ...unsigned, type: 'SME' } })
/**
 * The signature must be due as well: `checkDeclaration` looks at whether a pension is allowed only
 * while one is. She may still hold an ISA, so the journey doesn't fall back to the general
 * account.
 */
const elderly = given({ client: unsigned, owner: { age: 75 } })

const askAccount = open('RegulatoryTypeScreen')
const askService = open('ManageTypeScreen')
const introduce = open('InitQuestionnaireScreen')
const create = open('PortfolioCreatingScreen')
/**
 * Where a cancelled journey lands when no `cancelScreen` is given.
 */
const toDashboard = completeOn('Main', 'DashboardScreen')

const isa = { regulatoryType: 'ISA' } as const
const sipp = { regulatoryType: 'SIPP' } as const
const managed = { manageType: 'MANAGED' } as const

/**
 * The screen, its event, the parameters, the state and the expected step.
 */
type Row = [FlowScreen, FlowEvent, FlowParameters, RootState, Step]

describe('opening a portfolio', () => {
  // A given account leads to the question about the service, unless a declaration is due. The last
  // row cancels, since a client of 75 may not open the pension that was asked for.
  test.each<[string, FlowParameters, RootState, Step]>([
    ['a client with a choice', {}, anna, askAccount],
    ['a business, whatever was asked for', isa, business, takeGeneralAccount],
    ['a given account', isa, anna, askService],
    ['an ISA without its declaration', isa, ben, open('ISADeclarationScreen')],
    ['a pension without its declaration', sipp, ben, open('SIPPDeclarationScreen')],
    ['a pension that the client is too old for', sipp, elderly, toDashboard],
  ])('begins for %s', (_, parameters, state, step) => {
    const journey = { parameters, state, event: '' as const }
    expect(answerStart(createPortfolioFlow, journey)).toEqual(step)
    // A report from the dashboard begins the journey in the same way as its start, so each row
    // checks both entries.
    expect(answerReport(createPortfolioFlow, 'DashboardScreen', journey)).toEqual(step)
  })

  // The managed rows differ in one condition at a time: with the new questionnaire the
  // introduction comes first, while the old one or the default preset leads straight to creation.
  // After the introduction the account is asked for if it is still missing.
  test.each<Row>([
    ['RegulatoryTypeScreen', 'next', { regulatoryType: 'GIA' }, milo, askService],
    ['RegulatoryTypeScreen', 'next', { ...isa, ...managed }, anna, introduce],
    [
      'RegulatoryTypeScreen',
      'next',
      { ...sipp, ...managed },
      milo,
      start({
        flowName: 'client-registration',
        parameters: {
          from: 'sipp',
          nextFlow: {
            flowName: 'portfolio-create',
            screen: 'RegulatoryTypeScreen',
            parameters: { ...sipp, ...managed },
          },
        },
      }),
    ],
    ['ISADeclarationScreen', 'next', isa, anna, askService],
    ['SIPPDeclarationScreen', 'next', { ...sipp, ...managed }, anna, introduce],
    ['ManageTypeScreen', 'next', { ...isa, ...managed }, given({ isQuestionnaireNew: false }), create],
    ['ManageTypeScreen', 'next', { ...sipp, ...managed, isDefaultPresetUsed: true }, anna, create],
    ['ManageTypeScreen', 'next', { ...isa, manageType: 'DIY' }, anna, create],
    [
      'ManageTypeScreen',
      'next',
      { ...isa, manageType: 'SELF_SELECTED' },
      anna,
      inOrder(end, start({ flowName: 'portfolio-create-self-selected-dashboard', parameters: isa })),
    ],
    ['InitQuestionnaireScreen', 'next', managed, anna, askAccount],
    [
      'PortfolioCreatingScreen',
      'next',
      { portfolioId, manageType: 'DIY' },
      anna,
      start({
        flowName: 'portfolio-edit-diy-universe',
        parameters: { portfolioId, cancelScreen: 'DashboardScreen' },
      }),
    ],
    [
      'PortfolioCreatingScreen',
      'next',
      { portfolioId, ...managed, cancelScreen: 'ETFRangeScreen' },
      anna,
      start({
        flowName: 'portfolio-edit-managed',
        parameters: { portfolioId, cancelScreen: 'ETFRangeScreen' },
      }),
    ],
    [
      'PortfolioCreatingScreen',
      'cancel',
      { cancelScreen: 'ETFRangeScreen' },
      anna,
      completeOn('Main', 'ETFRangeScreen'),
    ],
  ])('%s reports %s (%#)', (screen, event, parameters, state, step) => {
    // `register` copies each kept name, so Milo's parameters also hold an undefined `portfolioId`.
    // `toEqual` ignores undefined properties; `toStrictEqual` would fail here.
    expect(answerReport(createPortfolioFlow, screen, { parameters, state, event })).toEqual(step)
  })
})

// The questionnaire and the failure screen replace each other, so a retry doesn't pile up screens.
// The two rows that end the journey differ in the tab: the given one, or the dashboard when there
// is none.
test.each<Row>([
  ['QuestionnaireScreen', 'FAILED', {}, anna, showAlone('ManagedPortfolioFailedScreen', { portfolioId })],
  [
    'QuestionnaireScreen',
    'cancel',
    { cancelScreen: 'ETFRangeScreen' },
    anna,
    inOrder(end, tabAlone('ETFRangeScreen')),
  ],
  ['ManagedPortfolioFailedScreen', 'next', {}, anna, showAlone('QuestionnaireScreen', { portfolioId })],
  ['SecurityScreen', 'next', {}, anna, inOrder(end, tabAlone('DashboardScreen'))],
])('the questionnaire’s journey: %s reports %s', (screen, event, more, state, step) => {
  // The portfolio is added here, which is why the rows leave it out and the expected steps still
  // name it.
  expect(
    answerReport(editManagedFlow, screen, { parameters: { portfolioId, ...more }, state, event }),
  ).toEqual(step)
})

describe('a portfolio that is put together in the ETF range', () => {
  // Each call is a single `next` report with its own state, not a continuation of an earlier one.
  const answer = (screen: FlowScreen, state: RootState, more: FlowParameters = {}) =>
    answerReport(editDIYETFRangeFlow, screen, { parameters: { portfolioId, ...more }, state, event: 'next' })
  const portfolio = { state: 'NEW' } as const

  // The account is asked for only when the portfolio is new and the client has a choice; the
  // second and third rows each take away one of these conditions.
  test.each<[string, RootState, Step]>([
    ['a new one', given({ portfolio }), open('RegulatoryTypeScreen', { portfolioId })],
    ['one that the client has', anna, takeGeneralAccount],
    ['that of a business', given({ portfolio, client: { type: 'SME' } }), takeGeneralAccount],
  ])('is asked for its account, or not: %s', (_, state, step) => {
    expect(answer('DIYPortfolioReviewScreen', state)).toEqual(step)
  })

  test('is finished only after its declaration', () => {
    expect(answer('RegulatoryTypeScreen', ben, isa)).toEqual(open('ISADeclarationScreen'))
    // The state changes from Ben to Anna because the signature is stored by the time the
    // declaration's screen reports. The answer itself doesn't sign anything.
    expect(answer('ISADeclarationScreen', anna, isa)).toEqual(
      showAlone('DIYPortfolioCreatedScreen', { portfolioId }),
    )
  })
})

// Calls `showCreated` directly, as its answer depends on the state and the portfolio, not on the
// flow around it.
describe('after a creation with a quick start', () => {
  const [flowName, screen] = ['portfolio-edit-diy-quick-start', 'QuickStartCreatingScreen'] as const
  const page = portfolioAlone(portfolioId)
  // 500 is the delay in milliseconds before the client is asked for a first payment. The offer of
  // a savings plan has no such delay.
  const addFunds = onceSettled(offer('addFunds', portfolioId), 500)
  // After the registration the client returns to the creating screen, where `showCreated` decides
  // again with the new state.
  const nextFlow = { flowName, screen, parameters: { portfolioId } }

  // An offer needs an approved client and an approved bank account. With either missing the page
  // is still shown, but nothing follows it; a client who isn't registered doesn't see the page
  // yet.
  test.each<[string, Situation, Step[]]>([
    ['a lump sum is asked for', {}, [page, addFunds]],
    [
      'a savings plan is set up',
      { frequency: 'MONTHLY' },
      [page, onceSettled(offer('savingsPlan', portfolioId))],
    ],
    ['also on a ready-made one', { portfolio: { manage_type: 'SELF_SELECTED' } }, [page, addFunds]],
    ['nothing is offered without an approved bank account', { bank: 'AWAITING_APPROVAL' }, [page]],
    ['nor to a client who waits for approval', { client: { state: 'COMPLETED' } }, [page]],
    [
      'a new client registers first',
      { client: { state: 'NEW' } },
      [start({ flowName: 'client-registration', parameters: { portfolioId, nextFlow } })],
    ],
  ])('%s', (_, situation, steps) => {
    const journey = { parameters: { portfolioId }, state: given(situation), event: 'next' as const }
    // The journey ends first in each case, so the rows list just the steps after that.
    expect(showCreated(flowName, screen)(journey)).toEqual(inOrder(end, ...steps))
  })
})

describe('a ready-made portfolio, and "Invest now"', () => {
  const fromRange = createSelfSelectedETFRangeFlow
  const fromDashboard = createSelfSelectedDashboardFlow
  const quickStart = editDIYQuickStartFlow
  const preset = { presetId: 23 }
  const etf = { securityId: 1, cancelScreen: 'ETFRangeScreen' } as const
  const toRange = inOrder(end, tabAlone('ETFRangeScreen'))
  // The whole set of parameters is expected back, so a row may use only names that the flow keeps
  // for its return. Dropping one of them from `keeps` makes its row fail.
  const registerFor = ({ name }: Flow, parameters: FlowParameters) =>
    start({
      flowName: 'client-registration',
      parameters: { from: 'sipp', nextFlow: { flowName: name, screen: 'RegulatoryTypeScreen', parameters } },
    })

  // The terms are answered differently by the two flows: from the range the account is asked for
  // even when one is given, while from the dashboard a missing account cancels. Cancelling also
  // differs, as each flow returns to the place it was started from.
  test.each<[FlowScreen, FlowEvent | '', FlowParameters, Flow, RootState, Step]>([
    ['SelfSelectedTermsScreen', 'next', { ...preset, ...isa }, fromRange, anna, askAccount],
    ['SelfSelectedTermsScreen', 'next', preset, fromRange, business, takeGeneralAccount],
    ['SelfSelectedTermsScreen', 'next', preset, fromDashboard, anna, inOrder(end, resetTo(dashboard))],
    [
      'RegulatoryTypeScreen',
      'next',
      { ...preset, ...sipp },
      fromRange,
      milo,
      registerFor(fromRange, { ...preset, ...sipp }),
    ],
    ['RegulatoryTypeScreen', 'next', { ...preset, ...sipp }, fromRange, elderly, toRange],
    [
      'MarketplaceCreatingScreen',
      'cancel',
      { ...preset, ...isa },
      fromDashboard,
      anna,
      inOrder(end, resetTo(dashboard)),
    ],
    ['SecurityScreen', '', etf, quickStart, business, takeGeneralAccount],
    [
      'SecurityScreen',
      '',
      { securityId: 1, portfolioId },
      quickStart,
      anna,
      open('QuickStartCreatingScreen', { securityId: 1, portfolioId }),
    ],
    [
      'RegulatoryTypeScreen',
      'next',
      { ...etf, ...sipp },
      quickStart,
      milo,
      registerFor(quickStart, { ...etf, ...sipp }),
    ],
    [
      'QuickStartCreatingScreen',
      'cancel',
      { portfolioId, cancelScreen: 'DashboardScreen' },
      quickStart,
      anna,
      toDashboard,
    ],
  ])('%s reports "%s" with %j', (screen, event, parameters, flow, state, step) => {
    expect(answerReport(flow, screen, { parameters, state, event })).toEqual(step)
  })

  // Each flow names itself and its screen in the call of `showCreated`. Comparing with `flow.name`
  // catches a name copied from another flow, which would bring the client back to the wrong
  // journey.
  test.each([
    [fromRange, 'MarketplaceCreatingScreen'],
    [fromDashboard, 'MarketplaceCreatingScreen'],
    [quickStart, 'QuickStartCreatingScreen'],
  ] as const)('a client who has yet to register comes back to the same end, case %#', (flow, screen) => {
    // The portfolio exists by now, so its id is enough to come back; the preset and the account
    // are no longer needed.
    const parameters = { portfolioId }
    const nextFlow = { flowName: flow.name, screen, parameters }
    expect(answerReport(flow, screen, { parameters, state: milo, event: 'next' })).toEqual(
      inOrder(end, start({ flowName: 'client-registration', parameters: { portfolioId, nextFlow } })),
    )
    // The return after the registration is an answer with an empty event and a registered client.
    // No payment is planned in Anna's state, so the delayed offer to add funds follows the page.
    const back = answerReport(flow, screen, { parameters, state: anna, event: '' })
    expect(back).toEqual(
      inOrder(end, portfolioAlone(portfolioId), onceSettled(offer('addFunds', portfolioId), 500)),
    )
  })
})
