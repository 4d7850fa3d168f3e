import type { NotificationPanel } from '@/api'
import { aPanel } from '@/testing'
import { stateAfter } from '../stateAfter'
import type { PanelAnswer } from './slice'
import { PanelActions } from './slice'

const ofPortfolio = (portfolio_id: number, code: string) =>
  aPanel({ code, scope: { type: 'PORTFOLIO', params: { portfolio_id } } })

const toCodes = (panels: NotificationPanel[]) => panels.map(({ code }) => code)

const before = [aPanel({ code: 'old' }), ofPortfolio(7, 'old-7'), ofPortfolio(9, 'old-9')]

test.each<[string, PanelAnswer, string[], Record<string, string[]>]>([
  [
    'all panels',
    { panels: [ofPortfolio(7, 'a'), aPanel({ code: 'new' }), ofPortfolio(7, 'b')] },
    ['new'],
    { 7: ['a', 'b'] },
  ],
  [
    'those of one portfolio',
    { panels: [ofPortfolio(7, 'new-7')], scope: 'PORTFOLIO', portfolio_id: 7 },
    ['old'],
    { 7: ['new-7'], 9: ['old-9'] },
  ],
  ["the client's", { panels: [], scope: 'CLIENT' }, [], { 7: ['old-7'], 9: ['old-9'] }],
  [
    'those of no portfolio in particular',
    { panels: [], scope: 'PORTFOLIO' },
    ['old'],
    { 7: ['old-7'], 9: ['old-9'] },
  ],
])('a load of %s replaces just these', (_, answer, client, portfolios) => {
  const { panel } = stateAfter(PanelActions.setPanels({ panels: before }), PanelActions.setPanels(answer))
  expect(toCodes(panel.client)).toEqual(client)
  const codes = Object.entries(panel.portfolios).map(([id, panels]) => [id, toCodes(panels)])
  expect(Object.fromEntries(codes)).toEqual(portfolios)
})
