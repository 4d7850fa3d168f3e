import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddSecuritiesCard, Header } from '@/components'
import { useBackBlocker } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Metrics } from '@/theme'
import { Content, Layout, Notice } from '@/ui'
import { AllocationFooter } from './AllocationFooter'
import { AnalyticsBar } from './AnalyticsBar'
import { SecurityAllocation } from './SecurityAllocation'
import { useAllocationWeights } from './useAllocationWeights'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 } })

/** The target weights of the portfolio's ETFs. They must make 100. */
export const AllocationWeightsScreen = ({ route }: ScreenProps<'AllocationWeightsScreen'>) => {
  const navigation = useNavigation()
  // Only to the list of ETFs, which lies below in a stack of its own: past a journey's first screen, weights that aren't
  // saved would be lost unasked.
  const [canGoBack] = useState(() => navigation.getParent()?.getState().routes.at(-2)?.name === 'Tunnels')
  useBackBlocker(!canGoBack)
  const allocation = useAllocationWeights(route.params.portfolioId)
  const { sortedDraftSecurities, securities, isDraftAllSecurities } = allocation
  return (
    <Layout keyboard customHeader>
      <Header
        title="Set portfolio weights"
        hasBackButton={canGoBack}
        rightPartText="Cancel"
        onRightPartClick={allocation.handleCancel}
      />
      <Content scrollable style={styles.page}>
        <Notice icon="info" text={allocation.noticeText} />
        <AddSecuritiesCard onPress={allocation.handleAddSecurity} />
        <AnalyticsBar />
        <View>
          {sortedDraftSecurities.map((entry, place) => {
            const security = securities.get(entry.security_id)
            return (
              security && (
                <SecurityAllocation
                  key={security.id}
                  security={security}
                  draftSecurity={entry}
                  accent={!isDraftAllSecurities && entry.draft}
                  canDelete={allocation.canDeleteSecurity(entry)}
                  showWeights={!isDraftAllSecurities}
                  onlyEditablePortfolio={allocation.isOnlyEditablePortfolio}
                  onChange={(weight) => allocation.handleWeight(entry, weight)}
                  onRemove={() => allocation.handleRemove(entry)}
                  onCloseTip={place === 0 ? allocation.handleCloseTip : undefined}
                />
              )
            )
          })}
        </View>
      </Content>
      <AllocationFooter
        hasSecurities={sortedDraftSecurities.length > 0}
        total={allocation.allocationWeights}
        isCorrect={allocation.isCorrectAllocation}
        onReview={allocation.handleReview}
      />
    </Layout>
  )
}
