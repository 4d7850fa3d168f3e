import { useRef, useState } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '@/hooks'
import type { BottomSheetHandle, Variant } from '@/sheets'
import { getETFPortfolios, getPortfolioTitle, getSortedPortfolioList } from '@/store'
import { useBreakdown } from './useBreakdown'

export const allPortfolios = { id: '', name: 'All portfolios' }

export const useAnalyticsChoice = ({ routePortfolioId }: { routePortfolioId?: number }) => {
  const portfolioFilterSheetRef = useRef<BottomSheetHandle>(null)
  const portfolios = getSortedPortfolioList(useAppSelector(getETFPortfolios))
  const titles = useAppSelector(
    (state) => portfolios.map(({ id }) => getPortfolioTitle(state, id)),
    shallowEqual,
  )
  const [chosenId, setChosenId] = useState(routePortfolioId)

  const hasOnePortfolio = portfolios.length === 1
  const find = (wanted?: number) =>
    hasOnePortfolio ? portfolios[0] : portfolios.find(({ id }) => id === wanted)
  const selectedPortfolio = find(chosenId)
  const portfolioId = selectedPortfolio?.id

  const isMissing = Boolean(routePortfolioId) && !find(routePortfolioId)
  const breakdown = useBreakdown({ portfolioId, isMissing, isNeverFresh: true })

  return {
    ...breakdown,
    portfolioFilterSheetRef,
    selectedPortfolio,
    portfolioId,
    hasPortfolios: portfolios.length > 0,
    hasOnePortfolio,
    portfolioOptions: [
      allPortfolios,
      ...portfolios.map(({ id }, index) => ({ id: String(id), name: titles[index] ?? '' })),
    ],
    handleChoosePortfolio: ({ id }: Variant) => setChosenId(Number(id) || undefined),
    handlePressPortfolioSwitcher: () => portfolioFilterSheetRef.current?.present(),
  }
}
