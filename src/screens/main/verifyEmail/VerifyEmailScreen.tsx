/*
 * Asks the client to open the verification email, and offers to send it again or to change the
 * address. The hook useVerifyEmail decides what is possible and handles the presses. Its sheetRef
 * links the two: the sheet is mounted here all the time, so that the ref is filled by the time
 * "Change" is pressed and the hook presents the sheet through it.
 */
import { StyleSheet } from 'react-native'
import { EditEmailSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Layout, Touchable } from '@/ui'
import { useVerifyEmail } from './useVerifyEmail'

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: margin },
    change: { alignSelf: 'center' },
    changeText: { color: colors.contentOnBackgroundPrimary },
  })

export const VerifyEmailScreen = () => {
  // The resend button is blocked while a request runs, which prevents a second email from a double
  // press, and also once the address is verified.
  const { email, isVerified, canChange, isIO, sheetRef, handleChange, handleResend } = useVerifyEmail()
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        <Heading align="center">Verify email address</Heading>
        <Typography align="center">
          We have automatically sent a verification email to the address below. Please open it and follow the
          instructions. If you can’t find it, check your spam and junk folders, or have it sent again.
        </Typography>
        <Typography size={18} weight="semibold" align="center">
          {email}
        </Typography>
        {canChange && (
          <Touchable hitSlop={10} onPress={handleChange} style={styles.change}>
            <Typography size={18} style={styles.changeText}>
              Change
            </Typography>
          </Touchable>
        )}
      </Content>
      <Footer type="paper">
        <Button
          title="Resend email"
          block
          loading={isIO}
          disabled={isIO || isVerified}
          onPress={handleResend}
        />
      </Footer>
      <EditEmailSheet ref={sheetRef} />
    </Layout>
  )
}
