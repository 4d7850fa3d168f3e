/*
 * Tells the client where the code will go and sends it on request. The hook moves the journey on
 * after the send, so the screen itself navigates nowhere; a failure shows as spoken text under the
 * sentence.
 */
import { Header } from '@/components'
import { useAppSelector } from '@/hooks'
import { get2FAPhone } from '@/store'
import { Typography, useTheme } from '@/theme'
import { Button, Content, Footer, Heading, Layout, SpokenTypography } from '@/ui'
import { styles } from '../styles'
import { useSmsCode } from './useSmsCode'

/** Offers a code by SMS in place of the push. */
export const SmsCodeScreen = () => {
  const { statusError } = useTheme().theme.colors
  // May be empty, in which case the sentence says 'your phone' and the button still works.
  const phone = useAppSelector(get2FAPhone)
  const { isFetching, error, handleSend } = useSmsCode(phone)
  return (
    <Layout>
      <Header hasBackButton />
      <Content scrollable style={styles.page}>
        <Heading align="center">Use SMS code for access</Heading>
        <Typography align="center">{`We'll send a confirmation code by SMS message to ${phone || 'your phone'}`}</Typography>
        <SpokenTypography align="center" style={{ color: statusError }}>
          {error}
        </SpokenTypography>
      </Content>
      <Footer type="paper">
        <Button title="Send confirmation code" block loading={isFetching} onPress={handleSend} />
      </Footer>
    </Layout>
  )
}
