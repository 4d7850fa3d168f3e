/*
 * The first screen of the auth flow for a visitor: a crowdfunding banner, the logo, and buttons to
 * read about the platform, sign up, log in or see the risk disclosure. The buttons navigate or
 * open a sheet, and the screen keeps no state of its own. On mounting it leaves a breadcrumb for
 * crash reports with the login state found in the store.
 */
import { useEffect, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { crash, deviceInfo } from '@/device'
import { useAppStore } from '@/hooks'
import { AnalyticService, navigate } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { SheetOnDemand, useBrimvaleLinks } from '@/sheets'
import { getClient, isFullyAuthorized } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, Picture } from '@/ui'
import { AboutBrimvaleSheet } from './AboutBrimvaleSheet'
import { CrowdFundingPanel } from './CrowdFundingPanel'

const { grid, margin, content } = Metrics

const styles = StyleSheet.create({
  content: { paddingHorizontal: margin },
  panel: { marginTop: margin },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  brand: { alignItems: 'center' },
  logo: { width: content, height: grid * 13.5 },
  tagline: { marginTop: grid * 3 },
})

/**
 * Needs nothing from the component, so it lives outside it and stays the same function between
 * renders.
 */
const handleGetStarted = () => {
  AnalyticService.trackEvent('get_started_clicked')
  navigate('Auth', 'ClientTypeScreen')
}

export const WelcomeScreen = () => {
  // The store itself is taken, not a selector, because the state is read just once and its later
  // changes needn't render the screen again.
  const store = useAppStore()
  // Decides whether a press on the logo opens the debug menu; in a release build the handler is
  // undefined and the press does nothing.
  const isRelease = deviceInfo.build.environment === 'release'
  const aboutSheet = useRef<BottomSheetHandle>(null)
  const { handlePressOnRiskDisclosure } = useBrimvaleLinks()
  // The empty dependency list makes this run on mounting, so the breadcrumb tells the state on
  // arrival, whether the client is logged in or not.
  useEffect(() => {
    const state = store.getState()
    crash.addBreadcrumb({
      category: 'auth',
      message: 'Welcome authorized client',
      data: { isLoggedIn: isFullyAuthorized(state), clientId: getClient(state).id },
    })
  }, [])
  // The logo's Pressable is kept from screen readers and from the keyboard's focus, as its press
  // is no feature for clients. Layout already takes care of the bottom inset, so the footer
  // switches its own off and the space isn't added twice.
  return (
    <Layout safeTop safeBottom>
      <Content style={styles.content}>
        <CrowdFundingPanel style={styles.panel} />
        <View style={styles.middle}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={isRelease ? undefined : () => navigate('Auth', 'DebugMenuNavigator')}
            style={styles.brand}
          >
            <Picture source="logo" contentFit="contain" style={styles.logo} />
            <Typography align="center" style={styles.tagline}>
              The ETF investment platform
            </Typography>
          </Pressable>
        </View>
      </Content>
      <Footer safeBottom={false}>
        <Button
          title="What is Brimvale?"
          type="text"
          size="small"
          block
          onPress={() => aboutSheet.current?.present()}
        />
        <Button title="Get started" type="secondary" block onPress={handleGetStarted} />
        <Button
          title="Customer login"
          block
          onPress={() => navigate('Auth', 'LoginScreen')}
          testID="welcome-login-button"
        />
        <Button
          title="Capital at risk"
          type="text"
          size="small"
          block
          onPress={handlePressOnRiskDisclosure}
        />
      </Footer>
      <SheetOnDemand ref={aboutSheet} sheet={AboutBrimvaleSheet} />
    </Layout>
  )
}
