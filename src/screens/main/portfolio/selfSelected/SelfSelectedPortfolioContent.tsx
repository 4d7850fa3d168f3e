import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Portfolio } from '@/api'
import { Known, NotificationPanelList, PresetBanner, SelfSelectedCards } from '@/components'
import { useAppSelector } from '@/hooks'
import { getPreset, PeriodType } from '@/store'
import { Metrics } from '@/theme'
import { Deferred } from '@/ui'
import { PortfolioBalance } from '../cards/PortfolioBalance'
import { FundingButtons } from '../FundingButtons'
import { FactRow } from '../facts/FactRow'
import { HMRCFact } from '../facts/HMRCFact'
import { OnboardingProgressBanner } from '../onboarding/OnboardingProgressBanner'
import { PortfolioPage } from '../PortfolioPage'
import { SavingsPlanBanner } from '../savingsPlan/SavingsPlanBanner'
import { SavingsPlanCard } from '../savingsPlan/SavingsPlanCard'
import { PeriodChart } from '../valueChart/PeriodChart'
import { KeyInformation } from './KeyInformation'
import { PortfolioBreakdown } from './PortfolioBreakdown'

// These cards are a row within the row of facts, and wrap only if they may shrink.
const styles = StyleSheet.create({ cards: { flexShrink: 1, marginBottom: Metrics.grid } })

/** The page of a Morrowfold portfolio, block by block. */
export const SelfSelectedPortfolioContent = ({ portfolio }: { portfolio: Portfolio }) => {
  const [period, setPeriod] = useState(PeriodType.MAX)
  const preset = useAppSelector((state) => getPreset(state, portfolio.preset))
  return (
    <PortfolioPage
      portfolio={portfolio}
      banner={<PresetBanner preset={preset} />}
      footer={<FundingButtons portfolio={portfolio} />}
    >
      <OnboardingProgressBanner portfolioId={portfolio.id} />
      <NotificationPanelList scope="PORTFOLIO" portfolioId={portfolio.id} />
      <PortfolioBalance portfolio={portfolio} />
      <FactRow>
        <SelfSelectedCards preset={preset} style={styles.cards} />
        <HMRCFact portfolio={portfolio} />
        <SavingsPlanCard portfolioId={portfolio.id} />
      </FactRow>
      <SavingsPlanBanner portfolioId={portfolio.id} />
      <PeriodChart portfolio={portfolio} period={period} onChangePeriod={setPeriod} />
      <Deferred>
        <Known needs={['presets']}>
          <KeyInformation preset={preset} />
          <PortfolioBreakdown portfolio={portfolio} period={period} />
        </Known>
      </Deferred>
    </PortfolioPage>
  )
}
