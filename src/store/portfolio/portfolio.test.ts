import type { Portfolio } from '@/api'
import { aPortfolio, aPortfolioSecurity, aQuickStart, aSecurity, aTradeEvent } from '@/testing'
import { FeatureActions } from '../features/slice'
import * as portfolio from '../index'
import { SecurityActions } from '../securities/slice'
import { stateAfter } from '../stateAfter'

const { getPortfolio, getPortfolios, getPortfolioSecurityDividends, getPortfolioSecurityEvents } = portfolio
const { getRegulatoryTypesPositions, getSortedPortfolioList, PortfolioActions } = portfolio

const load = (...fields: Partial<Portfolio>[]) =>
  PortfolioActions.setPortfolios({ portfolios: fields.map((field) => aPortfolio(field)) })

const getIds = (portfolios: Portfolio[]) => portfolios.map(({ id }) => id)

describe('which portfolios are listed', () => {
  const account = load(
    { id: 1, manage_type: 'CASH' },
    { id: 2, regulatory_type: 'ISA' },
    { id: 3, manage_type: 'MANAGED' },
    { id: 4, manage_type: 'MANAGED', is_default_preset_used: true, regulatory_type: 'SIPP' },
    { id: 5, state: 'NEW' },
    { id: 6, manage_type: 'SELF_SELECTED', title: 'Ready-made' },
  )
  const state = stateAfter(account)

  it.each([
    ['all', getPortfolios, [1, 2, 3, 4, 5]],
    ['visible', portfolio.getVisiblePortfolios, [1, 2, 3, 4]],
    ['managed', portfolio.getManagedPortfolios, [3]],
    ['self-managed', portfolio.getDIYPortfolios, [2]],
    ['self-managed ISA', portfolio.getDIYISAPortfolios, [2]],
    ['ISA', portfolio.getISAPortfolios, [2]],
    ['pension', portfolio.getSIPPPortfolios, [4]],
    ['general', portfolio.getGIAPortfolios, [1, 3]],
    ['with ETFs', portfolio.getETFPortfolios, [2, 3, 4]],
  ])('%s', (_, select, ids) => {
    expect(getIds(select(state))).toEqual(ids)
    expect(select({ ...state })).toBe(select(state))
  })

  it('finds a new one, but a ready-made one only while those are offered', () => {
    const offered = stateAfter(
      account,
      FeatureActions.setFeatures({ features: { 'portfolio-marketplace': true } }),
    )
    expect(getPortfolio(state, 5)?.id).toBe(5)
    expect(getPortfolio(state, 6)).toBeNull()
    expect(getPortfolio(offered, 6)?.id).toBe(6)
    expect(portfolio.getPortfolioTitle(state, 6)).toBe('Ready-made')
  })
})

it('puts a portfolio in its place in the list, or at the end', () => {
  const renamed = PortfolioActions.setPortfolio({ portfolio: aPortfolio({ id: 1, title: 'New' }) })
  const added = PortfolioActions.setPortfolio({ portfolio: aPortfolio({ id: 3 }) })
  const { items } = stateAfter(load({ id: 1 }, { id: 2 }), renamed, added).portfolio
  expect(getIds(items)).toEqual([1, 2, 3])
  expect(items[0]?.title).toBe('New')
})

it('sorts a copy: the store keeps its order', () => {
  const state = stateAfter(load({ id: 2, regulatory_type: 'SIPP' }, { id: 1, regulatory_type: 'GIA' }))
  expect(getIds(getSortedPortfolioList(getPortfolios(state)))).toEqual([1, 2])
  expect(getIds(getPortfolios(state))).toEqual([2, 1])
})

const at = (regulatory_type_position: number | null) => ({
  display: { is_hidden: false, position: null, regulatory_type_position },
})

it.each<[string, Partial<Portfolio>[], string[]]>([
  [
    'as arranged',
    [
      { regulatory_type: 'ISA', ...at(2) },
      { regulatory_type: 'GIA', ...at(0) },
      { regulatory_type: 'SIPP', ...at(1) },
    ],
    ['GIA', 'SIPP', 'ISA'],
  ],
  [
    'in the usual order when one has no place, only those present',
    [
      { regulatory_type: 'SIPP', ...at(0) },
      { regulatory_type: 'ISA', ...at(null) },
    ],
    ['ISA', 'SIPP'],
  ],
])('orders the wrappers %s', (_, portfolios, wrappers) => {
  expect(getRegulatoryTypesPositions(stateAfter(load(...portfolios)))).toEqual(wrappers)
})

it('describes each holding by its ETF, also when that has left the universe', () => {
  const state = stateAfter(
    SecurityActions.setSecurities({
      securities: [aSecurity({ id: 1, title: 'World', is_trading_available: false })],
    }),
    PortfolioActions.setPortfoliosSecurities([
      {
        portfolioId: 12,
        securities: [
          aPortfolioSecurity({ security_id: 2, target_weight: '40' }),
          aPortfolioSecurity({ security_id: 1, target_weight: '60', value: '7.00' }),
        ],
      },
    ]),
  )
  const described = portfolio.getDescribedPortfolioSecurities(state, 12)
  expect(described).toMatchObject([
    { security_id: 1, id: 1, title: 'World', is_trading_available: false, value: '7.00' },
    { security_id: 2, is_trading_available: true },
  ])
  // Another portfolio's card must not make this one draw again.
  portfolio.getDescribedPortfolioSecurities(state, 13)
  expect(portfolio.getDescribedPortfolioSecurities({ ...state }, 12)).toBe(described)
})

it('finds the portfolios that hold an ETF', () => {
  const state = stateAfter(
    load({ id: 12 }, { id: 13 }, { id: 16, manage_type: 'MANAGED' }),
    PortfolioActions.setPortfoliosSecurities(
      [12, 16].map((portfolioId) => ({ portfolioId, securities: [aPortfolioSecurity({ security_id: 1 })] })),
    ),
  )
  expect(getIds(portfolio.getPortfoliosBySecurity(state, 1))).toEqual([12])
  expect(portfolio.getPortfolioSecurity(state, 12, 2)).toBeNull()
})

it('keeps the dividends of every ETF of a portfolio', () => {
  const pay = (securityId: number, paid_out: string) =>
    PortfolioActions.setPortfolioSecurityDividends({
      portfolioId: 12,
      securityId,
      dividends: [{ date: '2024-01-15', paid_out }],
    })
  const state = stateAfter(pay(1, '1.00'), pay(2, '2.00'))
  expect(getPortfolioSecurityDividends(state, 12, 1)).toEqual([{ date: '2024-01-15', paid_out: '1.00' }])
  expect(getPortfolioSecurityDividends(state, 12, 2)).toEqual([{ date: '2024-01-15', paid_out: '2.00' }])
  expect(getPortfolioSecurityDividends(state, 13, 2)).toEqual([])
})

it('keeps the events of a chart and whether it shows them apart for the portfolio and each ETF', () => {
  const events = [aTradeEvent()]
  const show = { portfolioId: 12, visible: true }
  const shown = [
    PortfolioActions.changePortfolioEventsVisible(show),
    PortfolioActions.setPortfolioSecurityEventsVisibility({ ...show, securityId: 1 }),
    PortfolioActions.setPortfolioSecurityEventsVisibility({ ...show, securityId: 2 }),
  ]
  const loaded = stateAfter(
    ...shown,
    PortfolioActions.setPortfolioEvents({ portfolioId: 12, events }),
    PortfolioActions.setPortfolioSecurityEvents({ portfolioId: 12, securityId: 1, events }),
  )
  expect(portfolio.getPortfolioEvents(loaded, 12)).toEqual(events)
  expect(portfolio.getPortfolioEventsVisible(loaded, 12)).toBe(true)
  // Loading an ETF's events hides them again.
  expect(getPortfolioSecurityEvents(loaded, 12, 1)).toEqual({ events })
  expect(getPortfolioSecurityEvents(loaded, 12, 2)).toEqual({ visible: true })
})

it('lets trading go on as soon as the target weights are saved, and keeps what the ETFs are worth', () => {
  const held = [1, 2].map((id) =>
    aPortfolioSecurity({ security_id: id, target_weight: '50', value: '508.10' }),
  )
  const sold = aPortfolioSecurity({ security_id: 3, value: '0.00' })
  const targets = [
    { security_id: 1, target_weight: '60' },
    { security_id: 4, target_weight: '40' },
  ]
  const state = stateAfter(
    load({ id: 12, weights_setup_needed: true }, { id: 13, weights_setup_needed: true }),
    PortfolioActions.setPortfoliosSecurities([{ portfolioId: 12, securities: [...held, sold] }]),
    PortfolioActions.saveTargetWeights({ portfolioId: 12, targets }),
  )
  expect(getPortfolio(state, 12)?.weights_setup_needed).toBe(false)
  expect(getPortfolio(state, 13)?.weights_setup_needed).toBe(true)
  expect(portfolio.getPortfolioSecurities(state, 12)).toEqual([
    { ...held[0], target_weight: '60' },
    expect.objectContaining({ ...targets[1], value: '0', quantity: '0' }),
    { ...held[1], target_weight: '0' },
  ])
  const unloaded = stateAfter(PortfolioActions.saveTargetWeights({ portfolioId: 12, targets }))
  expect(portfolio.isKnown(unloaded, ['holdings'], { portfolioId: 12 })).toBe(false)
})

it('answers the empty plan where there is none', () => {
  const state = stateAfter(
    PortfolioActions.setQuickStarts({ quickstarts: [aQuickStart({ portfolio_id: 12 })] }),
  )
  const empty = { amount: null, frequency: null, start_day_week: null, day_of_month: null }
  expect(portfolio.isQuickStartActive(portfolio.getPortfolioQuickStart(state, 12))).toBe(true)
  expect(portfolio.getPortfolioQuickStart(state, 13)).toEqual(empty)
  expect(portfolio.getDraftQuickStart(state)).toEqual(empty)
})
