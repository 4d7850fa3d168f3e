import type { Client, Portfolio } from '@/api'
import { aClient, aPortfolio, aPreset } from '@/testing'
import { DarkTheme } from '@/theme'
import { stateAfter } from '../stateAfter'
import { findPortfolioTitle, getPortfolioColor, getPortfolioLabel, getPortfolioTypeTile } from './labels'
import { getPortfolioTitle } from './selectors'
import { PortfolioActions } from './slice'

const business: Partial<Client> = { type: 'SME' }
const cash: Partial<Portfolio> = { manage_type: 'CASH' }
const managed: Partial<Portfolio> = { manage_type: 'MANAGED' }

// Type tile, label, short label.
it.each<[Partial<Portfolio>, Partial<Client>, string, string | null, string | null]>([
  [{ ...cash }, {}, 'General', 'General cash', 'General cash'],
  [{ ...cash }, business, 'Business', null, null],
  [
    { ...cash, regulatory_type: 'ISA' },
    {},
    'Stocks & Shares ISA',
    'Stocks & Shares ISA cash',
    'Stocks & Shares ISA cash',
  ],
  [
    { ...cash, regulatory_type: 'SIPP' },
    {},
    'Personal Pension',
    'Personal Pension cash',
    'Personal Pension cash',
  ],
  [{ manage_type: 'DIY', regulatory_type: 'ISA' }, {}, 'ISA', 'Self-managed', 'Self-managed'],
  [managed, business, 'Business', 'Managed by Brimvale', 'Managed by BV'],
  [
    { ...managed, is_default_preset_used: true, regulatory_type: 'SIPP' },
    {},
    'Personal Pension',
    'Retirement Portfolio by BV',
    'Retirement Portfolio by BV',
  ],
  [
    { manage_type: 'SELF_SELECTED' },
    {},
    'General',
    'Picked by you, managed\u00A0by\u00A0BV',
    'Picked by you, managed\u00A0by\u00A0BV',
  ],
])('names %j of a client %j', (fields, clientFields, tile, label, short) => {
  const [portfolio, client] = [aPortfolio(fields), aClient(clientFields)]
  expect(getPortfolioTypeTile(portfolio, client)).toBe(tile)
  expect(getPortfolioLabel(portfolio, client)).toBe(label)
  expect(getPortfolioLabel(portfolio, client, true)).toBe(short)
})

it.each<[string, Partial<Portfolio>, string]>([
  ['the client’s own title', { title: 'Holiday' }, 'Holiday'],
  ['a self-managed one', { title: '' }, 'DIY'],
  ['its preset', { ...managed, title: null, preset: 5 }, 'Growth 5'],
  ['a preset that is gone', { ...managed, title: null, preset: 6 }, 'Inactive portfolio'],
  ['no such portfolio', { id: 1 }, 'Portfolio'],
])('titles a portfolio by %s', (_, fields, title) => {
  expect(findPortfolioTitle([aPortfolio(fields)], [aPreset({ id: 5, title: 'Growth 5' })], 12)).toBe(title)
})

it('calls no portfolio inactive whose preset has only never loaded', () => {
  const state = stateAfter(
    PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ ...managed, title: null })] }),
  )
  expect(getPortfolioTitle(state, 12)).toBe('Portfolio')
})

it('has a colour for each kind, and none without a portfolio', () => {
  expect(getPortfolioColor(aPortfolio(managed), DarkTheme)).toBe(DarkTheme.colors.managedPortfolio)
  expect(getPortfolioColor(null, DarkTheme)).toBeUndefined()
})
