/*
 * Lays out the switches for marketing and for pushes, and below them the row for trade reporting
 * where the client has it. useNotifications owns the state and the handlers, and this screen only
 * draws them. The marketing question is a sheet whose ref comes from the same hook.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Content, Layout, RefreshControl, SmallPrint } from '@/ui'
import { MenuRow } from '../../MenuRow'
import { SwitchRow } from '../SwitchRow'
import { NotificationsAlertSheet } from './NotificationsAlertSheet'
import { thirdPartyPurpose } from './thirdParty/thirdPartyPurpose'
import { useNotifications } from './useNotifications'

const { grid, margin } = Metrics

/**
 * The capitals come from the style, so the heading's own text keeps its normal case.
 */
const styles = StyleSheet.create({
  section: { marginTop: grid * 8, marginHorizontal: margin, textTransform: 'uppercase' },
})

/** Settings for marketing, for pushes, and for reporting trades to a third party. */
export const NotificationsScreen = () => {
  // The hook's ref has to be attached to the sheet at the end of the layout, or the hook would
  // have no handle to open it with.
  const {
    notificationsAlertSheetRef,
    isPromoNotificationEnable,
    isPromoStarting,
    isPushNotificationGranted,
    hasTradeReporting,
    thirdPartyNotificationEmail: email,
    handlePromoNotificationChange,
    handlePushNotificationChange,
    handleThirdPartyNotificationChange,
    isRefreshing,
    handleRefresh,
  } = useNotifications()
  // The third party row has no flag of its own: the presence of an address makes it "On" and adds
  // the address below the purpose. A null or empty address gives "Off" and the purpose alone. Only
  // the marketing switch is given a loading state.
  return (
    <Layout safeBottom>
      <Content
        scrollable
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
      >
        <SwitchRow
          title="Brimvale updates"
          subtitle="Get the latest news, offers, and announcements"
          isOn={isPromoNotificationEnable}
          loading={isPromoStarting}
          onPress={handlePromoNotificationChange}
        />
        <SwitchRow
          title="Notifications from Brimvale app"
          isOn={isPushNotificationGranted}
          onPress={handlePushNotificationChange}
        />
        {hasTradeReporting && (
          <>
            <SmallPrint accessibilityRole="header" style={styles.section}>
              Third Party Trade Reporting
            </SmallPrint>
            <MenuRow
              title="Send notification to third party"
              subtitle={email ? `${thirdPartyPurpose}\n\n${email}` : thirdPartyPurpose}
              value={email ? 'On' : 'Off'}
              onPress={handleThirdPartyNotificationChange}
            />
          </>
        )}
      </Content>
      <NotificationsAlertSheet ref={notificationsAlertSheetRef} />
    </Layout>
  )
}
