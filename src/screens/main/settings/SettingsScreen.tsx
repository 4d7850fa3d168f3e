/*
 * Lays out the settings menu in labelled sections, with entries from `useSettingsScreen`. The
 * middle three stand within `Known`, which is told that they need the client and the portfolios;
 * the first and last are outside it.
 */
import { StyleSheet } from 'react-native'
import { Known } from '@/components'
import { Metrics } from '@/theme'
import { Content, Layout } from '@/ui'
import { SettingsSection } from './SettingsSection'
import { useSettingsScreen } from './useSettingsScreen'

const { grid, margin } = Metrics

/**
 * Has no horizontal padding, because a section sets the margin of its own label.
 */
const styles = StyleSheet.create({ page: { paddingVertical: margin, gap: grid * 8 } })

export const SettingsScreen = () => {
  // A list may be empty: its section then draws nothing.
  const { generalSections, fundingSections, businessSections, portfolioSections, informationSections } =
    useSettingsScreen()
  return (
    <Layout safeBottom>
      <Content scrollable style={styles.page}>
        <SettingsSection label="General" entries={generalSections} />
        <Known needs={['client', 'portfolios']}>
          <SettingsSection label="Funding" entries={fundingSections} />
          <SettingsSection label="Business settings" entries={businessSections} />
          <SettingsSection label="Portfolios" entries={portfolioSections} />
        </Known>
        <SettingsSection label="Legal information" entries={informationSections} />
      </Content>
    </Layout>
  )
}
