/*
 * Gives settings pages a common frame: a scrolling column with even padding and gaps, and pull to
 * refresh for those that ask for it.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Content, Layout, RefreshControl } from '@/ui'

interface SettingsPageProps {
  isRefreshing?: boolean
  /**
   * Its presence turns pull to refresh on; without it `isRefreshing` has no effect.
   */
  onRefresh?: () => unknown
  children: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 } })

/** A column of blocks that scrolls. */
export const SettingsPage = ({ isRefreshing = false, onRefresh, children }: SettingsPageProps) => (
  <Layout safeBottom>
    <Content
      scrollable
      style={styles.page}
      refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
    >
      {children}
    </Content>
  </Layout>
)
