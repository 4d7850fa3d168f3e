import { useEffect, useEffectEvent } from 'react'
import type { Offer } from '@/flows'
import { onOffer } from '@/flows'
import { usePortfolioMoney } from '@/hooks'

/** Draws nothing: leads to what a journey offers at its end. */
export const Offers = () => {
  const { openAddFunds, openSavingsPlan } = usePortfolioMoney()
  const handleOffer = useEffectEvent(({ kind, portfolioId }: Offer) =>
    kind === 'addFunds' ? openAddFunds(portfolioId) : openSavingsPlan({ portfolioId }),
  )
  useEffect(() => onOffer(handleOffer), [])
  return null
}
