/*
 * Checks which step the DIY editing flows answer to a screen's report, without rendering anything.
 * The first block holds all three flows to the same answers for restrictions, going back and
 * collections, and the tests after it cover one flow each. The cases share one state and go
 * through one helper, so they can run in any order.
 */
import type { FlowEvent, FlowScreen } from '@/services'
import { dashboard } from '@/services'
import type { FlowParameters } from '@/store'
import { PortfolioActions, stateAfter } from '@/store'
import { aPortfolio } from '@/testing'
import type { Flow } from '../engine/createFlow'
import { answerReport } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import {
  back,
  end,
  inOrder,
  open,
  portfolioAlone,
  push,
  pushIn,
  resetTo,
  showAbovePortfolio,
  showAlone,
} from '../engine/steps'
import { editDIYETFRangeFlow } from './editDIYETFRangeFlow'
import { editDIYUniverseFlow } from './editDIYUniverseFlow'
import { editDIYWeightsFlow } from './editDIYWeightsFlow'

const portfolioId = 12
const collectionId = 7
/**
 * Both sides of the `completed` check: a review reported for 12 leads to
 * DIYPortfolioUpdatedScreen, one for 21 to DIYPortfolioCreatedScreen.
 */
const portfolios = [
  aPortfolio({ id: 12, completed: true }),
  aPortfolio({ id: 21, state: 'NEW', completed: false }),
]
const state = stateAfter(PortfolioActions.setPortfolios({ portfolios }))

/**
 * The case's parameters are spread last, so `{ portfolioId: 21 }` replaces the default 12, and an
 * explicit `portfolioId: undefined` blanks it.
 */
const answer = (flow: Flow, screen: FlowScreen, event: FlowEvent, parameters: FlowParameters = {}) =>
  answerReport(flow, screen, { state, event, parameters: { portfolioId, ...parameters } })

describe.each([editDIYETFRangeFlow, editDIYUniverseFlow, editDIYWeightsFlow])('$name', (flow) => {
  // Flows that replace `other` on one of these screens spread the shared entry first, which keeps
  // its answer to FAILED.
  test.each(['SecurityScreen', 'SecurityUniverseScreen', 'DIYPortfolioReviewScreen'] as const)(
    'changes no weights while an order for the whole portfolio waits (%s)',
    (screen) => expect(answer(flow, screen, 'FAILED')).toEqual(open('RestrictionScreen', { type: 'EDIT' })),
  )

  // In the ETF range flow `other` on this screen is showList, which rebuilds the stacks when there
  // is a collection, so `back` must not fall through to it.
  test('returns from an added ETF to the list under it, also to that of a collection', () =>
    expect(answer(flow, 'SecurityScreen', 'back', { collectionId })).toEqual(back))

  test('opens a collection of an ETF for the same portfolio', () =>
    expect(answer(flow, 'SecurityScreen', 'details', { collectionId })).toEqual(
      push('SecurityCollectionUniverseScreen', { collectionId, portfolioId }),
    ))
})

test('without a portfolio a collection opens as on the tab', () =>
  expect(
    answer(editDIYETFRangeFlow, 'SecurityScreen', 'details', { collectionId, portfolioId: undefined }),
  ).toEqual(pushIn('Entities', 'SecurityCollectionETFRangeScreen', { collectionId })))

// The cancel rows give no portfolio, so `portfolioAlone(12)` rests on the helper's default.
test.each<[FlowScreen, FlowEvent, FlowParameters, Step]>([
  [
    'DIYPortfolioReviewScreen',
    'next',
    {},
    showAbovePortfolio(portfolioId, 'DIYPortfolioUpdatedScreen', { portfolioId }),
  ],
  [
    'DIYPortfolioReviewScreen',
    'next',
    { portfolioId: 21 },
    showAlone('DIYPortfolioCreatedScreen', { portfolioId: 21 }),
  ],
  ['SecurityUniverseScreen', 'cancel', { cancelScreen: 'PortfolioScreen' }, inOrder(end, portfolioAlone(12))],
  [
    'DIYPortfolioCreatedScreen',
    'cancel',
    { cancelScreen: 'DashboardScreen' },
    inOrder(end, resetTo(dashboard)),
  ],
])('adding ETFs ends after %s "%s" with %j', (screen, event, parameters, step) =>
  expect(answer(editDIYUniverseFlow, screen, event, parameters)).toEqual(step),
)
