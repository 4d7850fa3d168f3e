import { renderHook } from '@testing-library/react-native'
import type { PendingOrder, PortfolioSecurity } from '@/api'
import type { AppStore, DraftSecurity } from '@/store'
import { createStore, PendingOrderActions, PortfolioActions } from '@/store'
import { aPendingOrder, aPortfolio, aPortfolioSecurity, withStore } from '@/testing'
import { useAllocation } from './useAllocation'
import { useDraftSecurities } from './useDraftSecurities'
import { usePortfolioDraftSecurity } from './usePortfolioDraftSecurity'

const portfolioId = 12
let store: AppStore
beforeAll(async () => {
  store = (await createStore()).store
})

const hold = (portfolio: Parameters<typeof aPortfolio>[0], ...holdings: Partial<PortfolioSecurity>[]) => {
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio(portfolio)] }))
  const securities = holdings.map(aPortfolioSecurity)
  store.dispatch(PortfolioActions.setPortfoliosSecurities([{ portfolioId, securities }]))
}

const anEntry = (changes: Partial<DraftSecurity>): DraftSecurity => ({
  security_id: 1,
  draft_weight: '0',
  target_weight: '0',
  current_weight: '0',
  draft: false,
  ...changes,
})

const draft = (...entries: Partial<DraftSecurity>[]) =>
  store.dispatch(PortfolioActions.setDraftSecurities({ draftSecurities: entries.map(anEntry) }))

const draw = <Result,>(useHook: () => Result) =>
  renderHook(useHook, { wrapper: withStore(store) }).result.current

test.each([
  [false, ['62.5', '37.5', '0']],
  [true, ['0', '0', '0']],
])(
  'a draft of a portfolio that needs new weights (%s) starts at %j',
  async (weights_setup_needed, weights) => {
    hold(
      { weights_setup_needed },
      { security_id: 2, target_weight: '37.50', current_weight: '40.10' },
      { security_id: 1, target_weight: '62.5' },
      { security_id: 3, target_weight: null },
    )
    const entries = (await draw(() => useDraftSecurities({ portfolioId })).makeDraftPortfolio()) ?? []
    expect(entries.map(({ draft_weight }) => draft_weight)).toEqual(weights)
    expect(entries[1]).toMatchObject({
      security_id: 2,
      target_weight: '37.5',
      current_weight: '40.1',
      draft: false,
    })
    expect(entries[2]?.target_weight).toBe('0')
  },
)

test.each<[string, Partial<DraftSecurity>[], boolean, ('NEW' | 'APPROVED')?]>([
  ['the same in another order', [{ security_id: 2, draft_weight: '12.5' }, { draft_weight: '87.50' }], false],
  ['other weights', [{ draft_weight: '87' }, { security_id: 2, draft_weight: '13' }], true],
  ['an ETF less', [{ draft_weight: '87.5' }], true],
  ['another ETF', [{ draft_weight: '87.5' }, { security_id: 3, draft_weight: '12.5' }], true],
  ['a new portfolio', [{ draft_weight: '87.5' }, { security_id: 2, draft_weight: '12.5' }], true, 'NEW'],
])('the weights of a draft with %s', (_, entries, isChanged, state = 'APPROVED') => {
  hold({ state }, { security_id: 1, target_weight: '87.5' }, { security_id: 2, target_weight: '12.50' })
  draft(...entries)
  expect(draw(() => usePortfolioDraftSecurity(portfolioId)).isDraftPortfolioChanged()).toBe(isChanged)
})

test.each<[string, Partial<DraftSecurity>, PendingOrder['state'], boolean]>([
  ['only in the draft', { security_id: 9, current_weight: '5' }, 'PLACED', true],
  ['still held', { current_weight: '0.01' }, 'NEW', false],
  ['being traded', { current_weight: '0.00' }, 'PLACED', false],
  ['in an order that is only reviewed', { current_weight: '0.00' }, 'NEW', true],
])('an ETF %s', (_, entry, state, canDelete) => {
  hold({}, { security_id: 1 })
  store.dispatch(PendingOrderActions.setPendingOrders({ orders: [aPendingOrder({ state })] }))
  expect(draw(() => usePortfolioDraftSecurity(portfolioId)).canDeleteSecurity(anEntry(entry))).toBe(canDelete)
})

test.each([
  [[10], [20], '5', { Equities: 0.3, Bonds: 20, Alternatives: 15 }],
  [[], [20], '5.00', { Equities: 0.3, Bonds: 25 }],
  [[], [], '0.00', { Equities: 0.3 }],
])('alternatives %j, bonds %j and cash %s', (alternatives, bonds, cash, rows) => {
  const toLines = (amounts: number[]) =>
    amounts.map((amount, id) => ({ id, security_id: id, title: '', amount }))
  const stocks = toLines([0.1, 0.2])
  const allocation = draw(() =>
    useAllocation({ stocks, bonds: toLines(bonds), alternatives: toLines(alternatives), cash }),
  )
  expect(Object.fromEntries(allocation.map(({ type, amount }) => [type, amount]))).toEqual(rows)
})
