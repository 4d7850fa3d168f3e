/*
 * Tells the client that the app has to be updated, and offers a single button that leads to the
 * app store. LockLayer puts this screen before its other ones, so a deprecated app or API shows it
 * even while a passcode is due. It has neither a way to skip it nor a link to log out.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { AnalyticService, AppStoreService } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Icon, Layout } from '@/ui'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { justifyContent: 'center', paddingHorizontal: margin },
    icon: { alignSelf: 'center', tintColor: colors.primary },
    title: { marginTop: grid * 8, marginBottom: grid * 6 },
  })

/** This build is no longer served: the only way on is a newer one. */
export const AppUpgradeModal = () => {
  const styles = useStyleSheet(styleSheetCreator)
  // The empty list makes this one report for each time the screen appears, not one for each
  // redraw.
  useEffect(() => AnalyticService.trackScreen('AppUpgradeModal'), [])
  return (
    <Layout safeTop>
      <Content style={styles.content}>
        <Icon size={64} source="clock" tintColor={styles.icon.tintColor} style={styles.icon} />
        <Heading align="center" style={styles.title}>
          Time to update your app
        </Heading>
        <Typography align="center">
          Please update the app to the latest version to access new features and enjoy a more stable
          experience.
        </Typography>
      </Content>
      <Footer>
        <Button title="Update" block onPress={AppStoreService.redirectToAppStore} />
      </Footer>
    </Layout>
  )
}
