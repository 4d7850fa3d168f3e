/*
 * Tells the client to look for the set-up e-mail and offers to send it again. The sending itself
 * happens in `useCheckYourInboxScreen`, which does it on focus, so opening this screen is enough
 * to trigger it. The text depends on `hasFailed`, and the links lead to a repeat or to the Help
 * Centre.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Content, Heading, Layout, Picture, TextLink } from '@/ui'
import { useCheckYourInboxScreen } from './useCheckYourInboxScreen'

const { grid, margin } = Metrics

/**
 * `flexGrow` lets the page fill the screen, so that `space-between` can push the two blocks apart.
 * When the content is taller than that, it scrolls and `gap` still separates them.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', padding: margin, gap: grid * 8 },
  block: { gap: grid * 4 },
  picture: { width: 180, height: 180, alignSelf: 'center' },
})

/** Sends the e-mail with the set-up link, which leads on from here. */
export const CheckYourInboxScreen = () => {
  // `hasFailed` stays false until the first answer, and after one success a failed repeat doesn't
  // set it.
  const { email, hasFailed, handleCancel, handleResend } = useCheckYourInboxScreen()
  const { handleHelpCentreAsync } = useBrimvaleLinks()
  return (
    <Layout safeBottom>
      <Header hasBackButton rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        <View style={styles.block}>
          <Picture source="screens.flows.twoFactor.envelope" contentFit="contain" style={styles.picture} />
          <Heading size={32} align="center">
            Check your inbox
          </Heading>
          <Typography align="center">
            {hasFailed
              ? `The email to ${email} may not have been sent.`
              : `We've sent an email to ${email} with instructions on how to set up two-factor authentication. Follow the steps in the email to continue.`}
          </Typography>
        </View>
        <View style={styles.block}>
          <Typography size={14} align="center">
            {"If you don't see it, check your Spam folder or "}
            <TextLink onPress={handleResend}>resend the email</TextLink>.
          </Typography>
          <Typography size={14} align="center">
            {"If you can't access your inbox or the email address is incorrect, please contact us via the "}
            <TextLink onPress={handleHelpCentreAsync}>Help Centre</TextLink>.
          </Typography>
        </View>
      </Content>
    </Layout>
  )
}
