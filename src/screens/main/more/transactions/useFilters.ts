import { useState } from 'react'
import { hasSelectedFilters, TransactionTypes, useAppSelector } from '@/hooks'
import type { TransactionFilters } from '@/services'
import { formatDateRange } from '@/services'
import { getPortfolios, getTransactionSecurities, isDIY, isKnown } from '@/store'
import { getChosenTitle } from '../getChosenTitle'
import { usePortfolioEntries } from '../usePortfolioEntries'
import { periodOptions, transactionTypeOptions } from './filterOptions'
import type { FilterKey, FiltersState } from './filtersState'
import { toFiltersState } from './filtersState'

interface Chip {
  key: FilterKey
  name: string
  isShown: boolean
  selectedName: string | null
}

/** The chosen ones first, by their titles; the others keep their order. */
const byChoice = ({ selectedName: one }: Chip, { selectedName: other }: Chip) => {
  if (!one || !other) return Number(!one) - Number(!other)
  return Number(one > other) - Number(one < other)
}

/** `initial` is read once. */
export const useFilters = (initial: TransactionFilters | undefined, selectedTab: TransactionTypes) => {
  const [filtersState, setFiltersState] = useState(() => toFiltersState(initial))
  const { date_range: range, ...lists } = filtersState
  const isTransfers = selectedTab === TransactionTypes.ETFTransfers

  const portfolios = useAppSelector(getPortfolios)
  const arePortfoliosKnown = useAppSelector((state) => isKnown(state, ['portfolios']))
  const securities = useAppSelector(getTransactionSecurities)
  const portfolioOptions = usePortfolioEntries(
    portfolios.filter(
      (portfolio) =>
        // A new portfolio's page leads here too, and its filter must be seen.
        lists.portfolio.includes(portfolio.id) ||
        (portfolio.first_topup && (!isTransfers || isDIY(portfolio))),
    ),
  ).map(({ id, title, subtitle }) => ({ title, subtitle, value: id }))
  const security = securities.find(({ id }) => lists.security.includes(id))

  const chips: Chip[] = [
    {
      key: 'transaction_type',
      name: 'Any transaction',
      isShown: !isTransfers,
      selectedName: getChosenTitle(lists.transaction_type, transactionTypeOptions),
    },
    {
      key: 'date',
      name: 'All time',
      isShown: true,
      selectedName: range ? formatDateRange(range) : getChosenTitle(lists.date, periodOptions),
    },
    {
      key: 'portfolio',
      name: 'Any portfolio',
      // A list that lacks some would pass for all that the client has.
      isShown: arePortfoliosKnown && portfolioOptions.length > 0,
      selectedName: getChosenTitle(lists.portfolio, portfolioOptions),
    },
    {
      key: 'security',
      name: 'Any ETF',
      isShown: securities.length > 0,
      selectedName: security?.title ?? null,
    },
  ]

  const change = (changes: Partial<FiltersState>) => setFiltersState((state) => ({ ...state, ...changes }))

  return {
    filtersState,
    filters: chips.filter(({ isShown }) => isShown).sort(byChoice),
    isFilterEnabled: range !== undefined || hasSelectedFilters(lists),
    portfolioOptions,
    securities,
    security,
    handleFilterSelect:
      <Key extends keyof FiltersState>(key: Key) =>
      (value: FiltersState[Key]) =>
        change({ [key]: value }),
    handleFilterReset: (key: FilterKey) => () =>
      change(key === 'date' ? { date: [], date_range: undefined } : { [key]: [] }),
    resetFilter: () => setFiltersState(toFiltersState()),
  }
}
