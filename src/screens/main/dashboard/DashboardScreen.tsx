/*
 * Lays out the dashboard in one scrolling page inside the tour. Until useDashboard reports its
 * data as loaded, the layout stays empty. After that the parts wait separately: a Known names the
 * data that its children read, so the balance depends on the client's stats and the sections on
 * the portfolios. The invitations are nested in two of them and so need portfolios, client and
 * contacts together.
 */
import { StyleSheet, View } from 'react-native'
import { Known, NotificationPanelList, ReferralBanner, Stories } from '@/components'
import { Metrics } from '@/theme'
import { Content, Layout, RefreshControl } from '@/ui'
import { TotalBalance } from './balance/TotalBalance'
import { CreateLink } from './CreateLink'
import { Invitations } from './invitations/Invitations'
import { PortfolioSection } from './section/PortfolioSection'
import { TopBar } from './TopBar'
import { Tour } from './tour/Tour'
import { useDashboard } from './useDashboard'

const { margin } = Metrics

const styles = StyleSheet.create({
  page: { paddingHorizontal: margin, paddingTop: margin / 2, gap: margin * 2 },
  top: { gap: margin / 2 },
})

/** Where a signed-in client arrives: all their money, portfolio by portfolio. */
export const DashboardScreen = () => {
  // The order of the sections comes from regulatoryTypesOrder alone. They are keyed by type, so a
  // change of order moves the mounted sections instead of building them anew. The same hook owns
  // the scroll position's ref and the pull to refresh.
  const { isDataLoaded, scrollRef, regulatoryTypesOrder, isRefreshFetching, handleRefresh } = useDashboard()
  return (
    <Layout safeTop>
      {isDataLoaded && (
        <Tour>
          <Content
            ref={scrollRef}
            scrollable
            hasTabBar
            style={styles.page}
            refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
            testID="dashboard-screen"
          >
            <View style={styles.top}>
              <TopBar />
              <Stories scope="dashboard" emptyStoriesMode="skeleton" />
              <Known needs={['client', 'contacts', 'portfolios']} isMinor>
                <CreateLink />
              </Known>
              <Known needs={['clientStats']}>
                <TotalBalance />
              </Known>
            </View>
            <NotificationPanelList scope="CLIENT" />
            <Known needs={['portfolios']}>
              {regulatoryTypesOrder.map((type) => (
                <PortfolioSection key={type} type={type} />
              ))}
              <Known needs={['client', 'contacts']}>
                <Invitations />
              </Known>
            </Known>
            <ReferralBanner />
          </Content>
        </Tour>
      )}
    </Layout>
  )
}
