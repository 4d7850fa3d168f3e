/*
 * Chooses between the banners of ISA transfers and the banner of onboarding, after Known has dealt
 * with the data they need.
 */
import type { Portfolio } from '@/api'
import { Known } from '@/components'
import { useAppSelector, useFeatureToggle } from '@/hooks'
import { getPortfolioISATransfersProgress, isISA } from '@/store'
import { TransferISAProgressBanner } from '../isaTransfer/TransferISAProgressBanner'
import { OnboardingProgressBanner } from '../onboarding/OnboardingProgressBanner'
import { useInvest } from './useInvest'

/**
 * Split from ProgressBanners so that it can sit inside Known as a child.
 */
const Banners = ({ portfolio }: { portfolio: Portfolio }) => {
  const handleInvest = useInvest(portfolio)
  const transfers = useAppSelector((state) => getPortfolioISATransfersProgress(state, portfolio.id))
  // An empty list passes this test too, so no transfers leads to onboarding. One transfer with
  // steps is enough to show a banner for each transfer.
  if (transfers.every(({ steps }) => steps.length === 0))
    return <OnboardingProgressBanner portfolioId={portfolio.id} handleInvest={handleInvest} />
  return transfers.map((transfer) => (
    <TransferISAProgressBanner key={transfer.id} portfolioId={portfolio.id} transferProgress={transfer} />
  ))
}

/** The ISAs that are on their way here; without any, how far the portfolio's opening has come. */
export const ProgressBanners = ({ portfolio }: { portfolio: Portfolio }) => {
  // The toggle is a hook and has to come first: behind isISA it would be skipped for other
  // portfolios.
  const areTransfersShown = useFeatureToggle('altus-progress-bar') && isISA(portfolio)
  return (
    <Known needs={areTransfersShown ? ['isaTransfers'] : []} of={{ portfolioId: portfolio.id }}>
      <Banners portfolio={portfolio} />
    </Known>
  )
}
