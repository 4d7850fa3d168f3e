import { StyleSheet } from 'react-native'
import { ModelAllocation, PastPerformance, projectionNote, RiskField, riskNote, Tabs } from '@/components'
import { Tab } from '@/ui'
import { FundingPrompt } from './FundingPrompt'
import { FutureProjections } from './FutureProjections'
import type { PlanPaneProps } from './useManagedPerformance'
import { PerformanceType } from './useManagedPerformance'

const styles = StyleSheet.create({ tabs: { flexGrow: 0 } })

const tabs = ['Future projections', 'Past performance']

/** A risk level to try: what it could bring, and what it has brought. */
export const ManagedPerformance = (props: PlanPaneProps) => {
  const { portfolio, preset, control, activeTabIndex, onTab } = props
  return (
    <>
      <FundingPrompt portfolio={portfolio} />
      <RiskField portfolio={portfolio} control={control} />
      <ModelAllocation preset={preset} />
      <Tabs style={styles.tabs}>
        {tabs.map((title, index) => (
          <Tab key={title} title={title} active={index === activeTabIndex} onPress={() => onTab(index)} />
        ))}
      </Tabs>
      {activeTabIndex === PerformanceType.PastPerformance ? (
        <PastPerformance preset={preset} />
      ) : (
        <FutureProjections {...props} disclaimer={`${projectionNote}\n\n${riskNote}`} />
      )}
    </>
  )
}
