import type { Wrapper } from '@/api'
import { useAppSelector } from '@/hooks'
import { getClient, getPortfolio, getVisiblePortfolios, isCash } from '@/store'

/** Whose cash may pay for what: a pension keeps to itself, and only an ISA takes cash from elsewhere. */
const payers: Record<Wrapper, Wrapper[]> = { SIPP: ['SIPP'], GIA: ['GIA'], ISA: ['ISA', 'GIA'] }

export const useSelectCashSheet = ({ currentPortfolioId }: { currentPortfolioId: number }) => {
  const client = useAppSelector(getClient)
  const current = useAppSelector((state) => getPortfolio(state, currentPortfolioId))
  const portfolios = useAppSelector(getVisiblePortfolios)

  const getPayers = (wrapper: Wrapper) =>
    payers[current?.regulatory_type ?? 'ISA'].includes(wrapper)
      ? portfolios.filter(
          (each) => each.regulatory_type === wrapper && (each.id === currentPortfolioId || isCash(each)),
        )
      : []

  return {
    client,
    ISAPortfolios: getPayers('ISA'),
    GIAPortfolios: getPayers('GIA'),
    SIPPPortfolios: getPayers('SIPP'),
  }
}
