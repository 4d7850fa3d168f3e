import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { crash } from '@/device'
import { useAppStore } from '@/hooks'
import { navigate } from '@/services'
import { getClient, isFullyAuthorized } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, Picture } from '@/ui'

const { grid, margin, content } = Metrics

const styles = StyleSheet.create({
  content: { paddingHorizontal: margin },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: content, height: grid * 13.5 },
  tagline: { marginTop: grid * 3 },
})

export const WelcomeScreen = () => {
  const store = useAppStore()
  useEffect(() => {
    const state = store.getState()
    crash.addBreadcrumb({
      category: 'auth',
      message: 'Welcome authorized client',
      data: { isLoggedIn: isFullyAuthorized(state), clientId: getClient(state).id },
    })
  }, [])
  return (
    <Layout safeTop safeBottom>
      <Content style={styles.content}>
        <View style={styles.middle}>
          <Picture source="logo" contentFit="contain" style={styles.logo} />
          <Typography align="center" style={styles.tagline}>
            The ETF investment platform
          </Typography>
        </View>
      </Content>
      <Footer safeBottom={false}>
        <Button
          title="Customer login"
          block
          onPress={() => navigate('Auth', 'LoginScreen')}
          testID="welcome-login-button"
        />
      </Footer>
    </Layout>
  )
}
