/*
 * Puts together the page of a self-managed portfolio, from progress banners and balance down to
 * the holdings and the sharing card. The one piece of state is the period, which the charts change
 * and the list of ETFs follows. Blocks that depend on data of their own are wrapped in Known, and
 * the lower part of the page sits in Deferred. The footer is given to PortfolioPage apart from the
 * blocks.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { Known, NotificationPanelList, PortfolioSharingCard } from '@/components'
import { PeriodType } from '@/store'
import { Metrics } from '@/theme'
import { Deferred } from '@/ui'
import { PortfolioBalance } from '../cards/PortfolioBalance'
import { DIYCards } from '../facts/DIYCards'
import { SecurityList } from '../holdings/SecurityList'
import { TransferISACard } from '../isaTransfer/TransferISACard'
import { PortfolioPage } from '../PortfolioPage'
import { SavingsPlanBanner } from '../savingsPlan/SavingsPlanBanner'
import { SavingsPlanCard } from '../savingsPlan/SavingsPlanCard'
import { Charts } from './Charts'
import { FooterButtons } from './FooterButtons'
import { KeyInformation } from './KeyInformation'
import { OrdersPlaced } from './OrdersPlaced'
import { ProgressBanners } from './ProgressBanners'

type DIYPortfolioContentProps = { portfolio: Portfolio; defaultDIYChart?: string }

const styles = StyleSheet.create({ cards: { gap: Metrics.grid * 2 } })

/** The page of a portfolio whose ETFs the client has picked, block by block. */
export const DIYPortfolioContent = ({ portfolio, defaultDIYChart }: DIYPortfolioContentProps) => {
  // Kept here rather than in Charts because SecurityList needs the same period; otherwise the
  // returns in the list could belong to another period than the chart. It starts at MAX and is not
  // stored beyond this component.
  const [period, setPeriod] = useState(PeriodType.MAX)
  return (
    <PortfolioPage portfolio={portfolio} footer={<FooterButtons portfolio={portfolio} />}>
      <ProgressBanners portfolio={portfolio} />
      <NotificationPanelList scope="PORTFOLIO" portfolioId={portfolio.id} />
      <OrdersPlaced portfolio={portfolio} />
      <PortfolioBalance portfolio={portfolio} />
      <View style={styles.cards}>
        <DIYCards portfolio={portfolio} />
        <SavingsPlanCard portfolioId={portfolio.id} />
      </View>
      <SavingsPlanBanner portfolioId={portfolio.id} />
      <Charts {...{ portfolio, period, defaultDIYChart }} onChangePeriod={setPeriod} />
      <Deferred>
        <KeyInformation />
        <Known needs={['holdings', 'securities']} of={{ portfolioId: portfolio.id }}>
          <SecurityList portfolio={portfolio} period={period} />
        </Known>
        <TransferISACard portfolio={portfolio} />
        <PortfolioSharingCard portfolioId={portfolio.id} />
      </Deferred>
    </PortfolioPage>
  )
}
