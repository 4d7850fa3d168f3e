/*
 * Asks for consent to marketing messages. The tick lives in `useMarketingNotifications` and
 * unlocks Continue, which sends the consent, while Skip only reports to the journey. The box
 * starts unticked, so consent takes an act of the client.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { CheckboxField } from '@/fields'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, Picture } from '@/ui'
import { useMarketingNotifications } from './useMarketingNotifications'

const { grid, margin } = Metrics

/**
 * `flexGrow` lets the page fill the scroll view, so short content is centred while longer content
 * can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 6 },
  picture: { width: grid * 20, height: grid * 20, alignSelf: 'center' },
})

export const MarketingNotificationsScreen = () => {
  // While `isIO` is true, Continue is blocked even with the box ticked, so that one consent isn't
  // sent twice.
  const { isIO, isAgreed, setIsAgreed, handleContinue, handleSkip } = useMarketingNotifications()
  return (
    <Layout>
      <Header title="Notifications" rightPartText="Skip" onRightPartClick={handleSkip} />
      <Content scrollable style={styles.page}>
        <Picture
          source="screens.flows.permissions.marketingNotifications"
          contentFit="contain"
          style={styles.picture}
        />
        <Typography weight="semibold" align="center">
          Want to make the most of Brimvale? Tick the box below and we'll keep you up to date with the latest
          marketing communications about new features and services
        </Typography>
      </Content>
      <Footer>
        <CheckboxField
          label="Yes, please send me notifications"
          value={isAgreed}
          onValueChange={setIsAgreed}
        />
        <Button title="Continue" block loading={isIO} disabled={!isAgreed || isIO} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
