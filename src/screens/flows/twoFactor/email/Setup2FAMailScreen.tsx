/*
 * Explains that two-factor authentication is now required and asks the client to start the set-up
 * by e-mail. Both ways out, Cancel and the button, are only reported to the flow, which decides
 * what comes next. No request starts here, so the button needs no loading state.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, Picture } from '@/ui'
import { useSetup2FAMailScreen } from './useSetup2FAMailScreen'

const { grid, margin } = Metrics

/**
 * The picture has a fixed size and centres itself, as the page's column would otherwise place it
 * at the start; its margin adds to the page's `gap`.
 */
const styles = StyleSheet.create({
  page: { padding: margin, gap: grid * 4 },
  picture: { width: 180, height: 180, alignSelf: 'center', marginVertical: grid * 2 },
})

/** Offers the e-mail with the set-up link; the next screen sends it. */
export const Setup2FAMailScreen = () => {
  const { handleCancel, handleEmail } = useSetup2FAMailScreen()
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        <Heading align="center">Complete two-factor authentication setup</Heading>
        <Typography align="center">
          To help protect your account, we now require two-factor authentication.
        </Typography>
        <Picture source="screens.flows.twoFactor.safeAndSecure" contentFit="contain" style={styles.picture} />
        <Typography align="center">
          We'll send you an email with instructions to set up two-factor authentication. Follow the steps in
          the email to continue.
        </Typography>
        <Typography size={14} align="center">
          If you can't access your inbox, contact us via the Help Centre.
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Send email" block onPress={handleEmail} />
      </Footer>
    </Layout>
  )
}
