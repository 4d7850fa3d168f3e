/*
 * Offers the investment services as a list of cards and passes each press to a handler from
 * useManageType, which either moves the flow on or opens one of the two sheets at the bottom.
 * Those sheets are driven through refs that the hook owns. Their continue action is the same
 * handleDIY as the first card's, so a client who accepts the offer there is recorded like one who
 * chose DIY at once.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { useFeatureToggle } from '@/hooks'
import { Metrics, useTheme } from '@/theme'
import { Content, Layout } from '@/ui'
import { ContinueToDIYSheet } from './ContinueToDIYSheet'
import { ServiceCard } from './ServiceCard'
import { useManageType } from './useManageType'

const { margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: margin } })

/** Who runs the money of a new portfolio. */
export const ManageTypeScreen = () => {
  const {
    regulatoryType,
    managedBlockedSheetRef,
    selfSelectedBlockedSheetRef,
    handleDIY,
    handleSelfSelected,
    handleManaged,
    handleRetirement,
    handleCancel,
  } = useManageType()
  const { colors } = useTheme().theme
  // This toggle removes the self-selected card altogether. That differs from a closed service,
  // whose card stays in the list and opens its sheet when pressed.
  const hasMarketplace = useFeatureToggle('portfolio-marketplace')
  // The retirement card needs both this toggle and the 'SIPP' regulatory type; with either one
  // absent it isn't drawn. With both toggles off, two cards remain.
  const hasDefaultOption = useFeatureToggle('sipp-default-option')
  return (
    <Layout safeBottom>
      <Header title="Choose investment service" rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        <ServiceCard
          color={colors.secondary}
          title="Do it yourself"
          description="Build your own ETF portfolio, commission-free"
          onPress={handleDIY}
        />
        {hasMarketplace && (
          <ServiceCard
            color={colors.selfSelectedPortfolio}
            title="Morrowfold portfolios"
            description={'Built by Brimvale’s investment team\u00a0—\u00a0choose a portfolio that suits you'}
            onPress={handleSelfSelected}
          />
        )}
        <ServiceCard
          color={colors.primary}
          title="Managed for you"
          description="Fill in our questionnaire and we'll suggest a portfolio to suit you"
          onPress={handleManaged}
        />
        {hasDefaultOption && regulatoryType === 'SIPP' && (
          <ServiceCard
            color={colors.primary}
            title="Retirement portfolio"
            description="We’ll manage the investments and adjust the portfolio based on your age"
            onPress={handleRetirement}
          />
        )}
      </Content>
      <ContinueToDIYSheet ref={managedBlockedSheetRef} service="Managed" onContinue={handleDIY} />
      <ContinueToDIYSheet ref={selfSelectedBlockedSheetRef} service="Morrowfold" onContinue={handleDIY} />
    </Layout>
  )
}
