import type { Wrapper } from '@/api'
import { useAppSelector } from '@/hooks'
import { getPortfolio, getVisiblePortfolios, isCash } from '@/store'

/** Whose cash may pay for what: a pension keeps to itself, and only an ISA takes cash from elsewhere. */
const payers: Record<Wrapper, Wrapper[]> = { SIPP: ['SIPP'], GIA: ['GIA'], ISA: ['ISA', 'GIA'] }

export const useSelectCashSheet = ({ currentPortfolioId }: { currentPortfolioId: number }) => {
  const current = useAppSelector((state) => getPortfolio(state, currentPortfolioId))
  const portfolios = useAppSelector(getVisiblePortfolios)

  const wrappers = payers[current?.regulatory_type ?? 'ISA']
  return portfolios.filter(
    (each) => wrappers.includes(each.regulatory_type) && (each.id === currentPortfolioId || isCash(each)),
  )
}
