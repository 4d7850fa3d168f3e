/*
 * Checks the steps of a registration from its start to its last notice, and where each notice is
 * laid: above the dashboard or above a portfolio's page. All journeys come from one helper, which
 * fills the store with a client in the given state and two portfolios. The last test covers the
 * short support flow with the same helper.
 */
import type { Client } from '@/api'
import type { FlowEvent, FlowScreen } from '@/services'
import { ClientActions, PortfolioActions, stateAfter } from '@/store'
import { aClient, aPortfolio } from '@/testing'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { back, complete, giveUp, open, showAboveDashboard, showAbovePortfolio } from '../engine/steps'
import { registrationFlow } from './registrationFlow'
import { supportFlow } from './supportFlow'

/**
 * Portfolio 12 is open and 13 is closed, so a test chooses by the portfolioId alone whether there
 * is a page to lie above.
 */
const journey = (state: Client['state'], event: FlowEvent | '' = '', parameters = {}) => ({
  state: stateAfter(
    ClientActions.setClient({ client: aClient({ state }) }),
    PortfolioActions.setPortfolios({
      portfolios: [aPortfolio({ id: 12 }), aPortfolio({ id: 13, state: 'CLOSED' })],
    }),
  ),
  event,
  parameters,
})

// Only a client who is not yet registered sees the introduction, and skipIntro passes over it. An
// approved client completes without any screen.
test.each([
  ['NEW', false, showAboveDashboard('InitialScreen')],
  ['NOT_COMPLETED', true, open('RegistrationScreen')],
  ['COMPLETED', true, open('NotApprovedClientScreen')],
  ['APPROVED', false, complete],
] as const)('a client who is %s starts; without the introduction: %p', (state, skipIntro, step) => {
  expect(answerStart(registrationFlow, journey(state, '', { skipIntro }))).toEqual(step)
})

// The client's state is the one at the time of the report, so the same "next" from
// RegistrationScreen leads to either notice. No other flow lies beneath in this store, which is
// why NotApprovedClientScreen gives up instead of going back.
test.each<[FlowScreen, FlowEvent, Client['state'], Step]>([
  ['InitialScreen', 'next', 'NEW', open('RegistrationScreen')],
  ['InitialScreen', 'next', 'APPROVED', complete],
  ['RegistrationScreen', 'next', 'APPROVED', showAboveDashboard('ApprovedClientScreen')],
  ['RegistrationScreen', 'next', 'COMPLETED', showAboveDashboard('NotApprovedClientScreen')],
  ['RegistrationScreen', 'cancel', 'NEW', giveUp],
  ['ApprovedClientScreen', 'next', 'APPROVED', showAboveDashboard('MarketingNotificationsScreen')],
  ['NotApprovedClientScreen', 'next', 'COMPLETED', giveUp],
  ['MarketingNotificationsScreen', 'skip', 'APPROVED', complete],
])('%s reports "%s" of a client who is %s', (screen, event, state, step) => {
  expect(answerReport(registrationFlow, screen, journey(state, event))).toEqual(step)
})

// An empty screen name stands for the start of the flow.
test.each<[FlowScreen | '', Client['state'], Step]>([
  ['', 'NEW', showAbovePortfolio(12, 'InitialScreen')],
  ['RegistrationScreen', 'APPROVED', showAbovePortfolio(12, 'ApprovedClientScreen')],
  ['RegistrationScreen', 'COMPLETED', showAbovePortfolio(12, 'NotApprovedClientScreen')],
  ['ApprovedClientScreen', 'APPROVED', showAbovePortfolio(12, 'MarketingNotificationsScreen')],
])(
  'begun on a portfolio’s page, the screen after "%s" of a client who is %s lies above it',
  (screen, state, step) => {
    const of = journey(state, 'next', { portfolioId: 12 })
    expect(screen ? answerReport(registrationFlow, screen, of) : answerStart(registrationFlow, of)).toEqual(
      step,
    )
  },
)

// 13 is closed and 999 is not in the store: the flow treats both like a missing portfolioId.
test.each([13, 999])(
  'a registration for portfolio %s, which has no page, lies above the dashboard',
  (portfolioId) => {
    const of = journey('NEW', '', { portfolioId })
    expect(answerStart(registrationFlow, of)).toEqual(showAboveDashboard('InitialScreen'))
  },
)

test('a message to support goes back to where it was begun', () => {
  expect(answerStart(supportFlow, journey('APPROVED'))).toEqual(open('SupportScreen'))
  expect(answerReport(supportFlow, 'SupportScreen', journey('APPROVED', 'next'))).toEqual(back)
})
