import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Heading } from '../../ui/Heading'
import { SegmentedControl } from '../../ui/SegmentedControl'
import { SegmentedControlContent } from '../../ui/SegmentedControlContent'
import { MissingData } from '../errors/MissingData'
import { PresetAllocation } from '../preset/PresetAllocation'
import { useTabs } from '../tabs/useTabs'

interface BreakdownSectionProps {
  presetId: number
  /** By the label of their tab, in the order of the tabs. */
  panes: Record<string, ReactNode>
  /** The page's key, given while the store holds no analytics: all panes but "ETFs" then offer another try. */
  missingKey?: string
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ section: { gap: Metrics.margin } })

/** What a ready-made portfolio is made of. Each pane keeps its state while another one shows. */
export const BreakdownSection = ({ presetId, panes, missingKey, style }: BreakdownSectionProps) => {
  const { activeTabIndex, setActiveTab } = useTabs()
  const tabs = Object.keys(panes)
  return (
    <View style={[styles.section, style]}>
      <Heading size={20}>Portfolio breakdown</Heading>
      <PresetAllocation presetId={presetId} />
      <SegmentedControl tabs={tabs} selectedTabIndex={activeTabIndex} selectTab={setActiveTab} />
      {tabs.map((tab, index) => (
        <SegmentedControlContent key={tab} active={index === activeTabIndex}>
          {missingKey && tab !== 'ETFs' ? <MissingData dataKey={missingKey} /> : panes[tab]}
        </SegmentedControlContent>
      ))}
    </View>
  )
}
