/*
 * Checks where the ISA and SIPP transfer flows start and how they answer reports from their
 * screens. A case builds its input with journey(), passes it to answerStart or answerReport and
 * compares the step that comes back. The portfolios in the store are the same throughout, so a
 * case differs by its client fields and the portfolio it names.
 */
import type { Client, Portfolio } from '@/api'
import { dashboard } from '@/services'
import { ClientActions, ContactActions, PortfolioActions, stateAfter } from '@/store'
import { aClient, aContact, aPortfolio } from '@/testing'
import { answerReport, answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import {
  back,
  end,
  inOrder,
  open,
  portfolioAlone,
  resetTo,
  showAboveDashboard,
  start,
  stay,
} from '../engine/steps'
import { transferISADashboardFlow, transferISAFlow, transferISAPrefilledFlow } from './transferISAFlows'
import { transferSIPPDashboardFlow, transferSIPPFlow } from './transferSIPPFlows'

/**
 * Portfolio 1 has a type that neither flow accepts, 2 and 3 take their open state from the
 * defaults of aPortfolio, and 4 and 5 are closed. The ids 999 and -1 used below must stay absent
 * here.
 */
const portfolios: Partial<Portfolio>[] = [
  { id: 1, regulatory_type: 'GIA' },
  { id: 2, regulatory_type: 'ISA' },
  { id: 3, regulatory_type: 'SIPP' },
  { id: 4, regulatory_type: 'ISA', state: 'CLOSED' },
  { id: 5, regulatory_type: 'SIPP', state: 'CLOSED' },
]

/**
 * Without client fields the defaults of aClient apply, and the cases count on them for an approved
 * client with nothing left to sign. The event matters to answerReport; the start functions don't
 * read it.
 */
const journey = (client: Partial<Client> = {}, portfolioId?: number) => ({
  parameters: { portfolioId },
  event: 'next' as const,
  state: stateAfter(
    ClientActions.setClient({ client: aClient(client) }),
    ContactActions.setContacts({ contacts: [aContact()] }),
    PortfolioActions.setPortfolios({ portfolios: portfolios.map((each) => aPortfolio(each)) }),
  ),
})

const toDashboard = inOrder(end, resetTo(dashboard))
/**
 * An omitted portfolioId stays in the parameters as undefined. toEqual ignores such keys, so this
 * also matches a registration step that has no portfolioId at all; toStrictEqual would not.
 */
const register = (nextFlow: Parameters<typeof start>[0], portfolioId?: number) =>
  start({ flowName: 'client-registration', parameters: { portfolioId, nextFlow } })

// No id, a wrong type, a closed account and an unknown id. Portfolio 4 fails the ISA flow for
// being closed and the SIPP flow already for its type; with 5 it is the other way round.
test.each([undefined, 1, 4, 5, 999])(
  'portfolio %s is no destination: the journey without one takes over',
  (id) => {
    expect(answerStart(transferISAFlow, journey({}, id))).toEqual(
      start({ flowName: 'portfolio-transfer-isa-dashboard' }),
    )
    expect(answerStart(transferSIPPFlow, journey({}, id))).toEqual(
      start({ flowName: 'portfolio-transfer-sipp-dashboard' }),
    )
  },
)

// The last two columns are the steps of the prefilled ISA flow and the SIPP dashboard flow. The
// newcomer's registration carries the name of the flow that asked for it, so the prefilled flow
// isn't exchanged for the dashboard one.
test.each<[string, Partial<Client>, Step, Step]>([
  [
    'an approved client',
    {},
    showAboveDashboard('TransferISAFormScreen'),
    showAboveDashboard('TransferSIPPScreen'),
  ],
  [
    'one who hasn’t signed',
    { should_sign_isa_declaration: true, agreed_with_sipp_declaration: null },
    open('ISADeclarationScreen'),
    open('SIPPDeclarationScreen'),
  ],
  [
    'a newcomer',
    { state: 'NEW' },
    register({ flowName: 'portfolio-transfer-isa-prefilled' }),
    register({ flowName: 'portfolio-transfer-sipp-dashboard' }),
  ],
  ['a business', { type: 'SME' }, toDashboard, toDashboard],
])('the first step of %s', (_, client, isa, sipp) => {
  expect(answerStart(transferISAPrefilledFlow, journey(client))).toEqual(isa)
  expect(answerStart(transferSIPPDashboardFlow, journey(client))).toEqual(sipp)
})

test('from an ISA the registration comes before the declaration, from the dashboard after it', () => {
  const client = { state: 'NEW', should_sign_isa_declaration: true } as const
  // Portfolio 2 appears twice: in the registration's own parameters and in those of the flow to
  // follow.
  expect(answerStart(transferISAFlow, journey(client, 2))).toEqual(
    register({ flowName: 'portfolio-transfer-isa', parameters: { portfolioId: 2 } }, 2),
  )
  expect(answerStart(transferISADashboardFlow, journey(client))).toEqual(open('ISADeclarationScreen'))
  expect(answerReport(transferISADashboardFlow, 'ISADeclarationScreen', journey(client))).toEqual(
    register({ flowName: 'portfolio-transfer-isa-dashboard' }),
  )
})

// The store holds portfolio 2 alone of these three ids, so the others have no page to end on and
// lead to the dashboard.
test.each([
  [2, inOrder(end, portfolioAlone(2))],
  [-1, toDashboard],
  [999, toDashboard],
])('a transfer reported with portfolio %s ends where there is a page', (id, step) => {
  expect(answerReport(transferISADashboardFlow, 'TransferISASubmitScreen', journey({}, id))).toEqual(step)
})

// The difference comes from supportPart, which the dashboard flow spreads into its screens and the
// flow for a named pension does not.
test('the message to support goes back by itself only in the dashboard’s pension journey', () => {
  expect(answerReport(transferSIPPDashboardFlow, 'SupportScreen', journey())).toEqual(back)
  expect(answerReport(transferSIPPFlow, 'SupportScreen', journey({}, 3))).toEqual(stay)
})
