/*
 * Turns a list of titles into a row of tabs and reports a press by its index.
 */
import { StyleSheet } from 'react-native'
import { Tab } from '../../ui/Tab'
import { Tabs } from './Tabs'

interface TabRowProps {
  /**
   * Titles serve as keys, so they must differ.
   */
  tabs: readonly string[]
  selectedTabIndex: number
  selectTab: (index: number) => void
  disabled?: boolean
}

/**
 * Overrides the `flexGrow: 1` of `Tabs`, so the row doesn't stretch.
 */
const styles = StyleSheet.create({ row: { flexGrow: 0 } })

/** Underlined tabs, chosen by their place like those of a `SegmentedControl`. */
export const TabRow = ({ tabs, selectedTabIndex, selectTab, disabled }: TabRowProps) => (
  <Tabs style={styles.row}>
    {tabs.map((title, index) => (
      <Tab
        key={title}
        title={title}
        active={index === selectedTabIndex}
        disabled={disabled}
        onPress={() => selectTab(index)}
      />
    ))}
  </Tabs>
)
