/*
 * Shows the owner's phone details with a note on what text messages are used for, and lets the
 * client start an edit. Pulling the page down loads the contacts again. The screen keeps no state
 * of its own: the owner and both handlers come from the hook.
 */
import { StyleSheet } from 'react-native'
import { EditPhone } from '@/components'
import { Metrics } from '@/theme'
import { Content, Layout, Notice, RefreshControl } from '@/ui'
import { usePhone } from './usePhone'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 }, notice: { flexGrow: 0 } })

/** The number to which the codes go. */
export const PhoneScreen = () => {
  const { owner, isRefreshing, handleRefresh, handleEditPhone } = usePhone()
  return (
    <Layout safeBottom>
      <Content
        scrollable
        style={styles.page}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
      >
        <Notice
          icon="info"
          text="SMS messaging may be used as an alternative to notifications for 2-factor authentication"
          style={styles.notice}
        />
        <EditPhone owner={owner} onEditPhone={handleEditPhone} />
      </Content>
    </Layout>
  )
}
