/*
 * Chooses between two pages for a managed portfolio: a request for a review when one is due,
 * otherwise the overview with, where there are tabs, a second pane for the plan.
 * `useManagedPortfolio` decides which of these is shown. The chosen tab also picks the footer,
 * which holds the plan's buttons beside the plan and the funding buttons beside the overview.
 */
import { StyleSheet } from 'react-native'
import { Known, NotificationPanelList } from '@/components'
import { Metrics } from '@/theme'
import { SegmentedControl, SegmentedControlContent } from '@/ui'
import { FundingButtons } from '../FundingButtons'
import { TransferISACard } from '../isaTransfer/TransferISACard'
import { OnboardingProgressBanner } from '../onboarding/OnboardingProgressBanner'
import { PortfolioPage } from '../PortfolioPage'
import { ManagedOverview } from './overview/ManagedOverview'
import { PortfolioReviewTime, ReviewButton } from './PortfolioReviewTime'
import { ManagedPerformance } from './plan/ManagedPerformance'
import { ManagedProjections } from './plan/ManagedProjections'
import { PlanButtons } from './plan/PlanButtons'
import { useManagedPerformance } from './plan/useManagedPerformance'
import type { ManagedPortfolioProps } from './useManagedPortfolio'
import { useManagedPortfolio } from './useManagedPortfolio'

const styles = StyleSheet.create({ pane: { gap: Metrics.grid * 6 } })

/** The page of a portfolio that Brimvale manages: how it stands, and how it could grow. */
export const ManagedPortfolioContent = (props: ManagedPortfolioProps) => {
  const { portfolio } = props
  // `hasPastPerformance` sets both the title of the second tab and the component inside it, so a
  // change to one needs the same change to the other.
  const { isReviewDue, hasTabs, hasPastPerformance, isPlanShown, activeTabIndex, setActiveTab } =
    useManagedPortfolio(props)
  // Called here, because the pane and the footer share the form.
  const { pane, buttons } = useManagedPerformance({ portfolio, hasPane: hasTabs, isActive: isPlanShown })

  // Returns only after both hooks have run, so their order stays the same when a review falls due
  // or is finished. Until then the notices, tabs and funding buttons are all held back.
  if (isReviewDue)
    return (
      <PortfolioPage portfolio={portfolio} isCentred footer={<ReviewButton portfolioId={portfolio.id} />}>
        <PortfolioReviewTime />
      </PortfolioPage>
    )
  // The two `active` flags are opposites, so one pane is active at a time. The data listed in
  // `needs` is asked for around the plan pane alone, which keeps the overview independent of it.
  // The ISA card stands outside both panes, and so appears under either tab.
  return (
    <PortfolioPage
      portfolio={portfolio}
      footer={isPlanShown ? <PlanButtons {...buttons} /> : <FundingButtons portfolio={portfolio} />}
    >
      <OnboardingProgressBanner portfolioId={portfolio.id} />
      <NotificationPanelList scope="PORTFOLIO" portfolioId={portfolio.id} />
      {hasTabs && (
        <SegmentedControl
          tabs={['Overview', hasPastPerformance ? 'Performance' : 'Projections']}
          selectedTabIndex={activeTabIndex}
          selectTab={setActiveTab}
        />
      )}
      <SegmentedControlContent active={!isPlanShown} style={styles.pane}>
        <ManagedOverview portfolio={portfolio} />
      </SegmentedControlContent>
      {hasTabs && (
        <SegmentedControlContent active={isPlanShown} style={styles.pane}>
          <Known
            needs={['presets', 'options', 'savingsPlans', 'bankAccounts', 'paymentAllowance']}
            of={{ portfolioId: portfolio.id }}
          >
            {hasPastPerformance ? <ManagedPerformance {...pane} /> : <ManagedProjections {...pane} />}
          </Known>
        </SegmentedControlContent>
      )}
      {hasTabs && <TransferISACard portfolio={portfolio} />}
    </PortfolioPage>
  )
}
