/*
 * Shows the form for the SMS code and wires it to useSmsConfirmationScreen, which holds the state,
 * sends the code and checks it. The back button follows canLeave and goes away once the
 * confirmation has left its initial state. Cancel stays visible then, but its handler does
 * nothing.
 */
import { StyleSheet } from 'react-native'
import { Header, SmsConfirmationForm } from '@/components'
import { formatPhone } from '@/services'
import { Content, Layout } from '@/ui'
import { useSmsConfirmationScreen } from './useSmsConfirmationScreen'

const styles = StyleSheet.create({ page: { flexGrow: 1 } })

/** The code that confirms a signed-in client's phone. The login has a screen of the same name. */
export const SmsConfirmationScreen = () => {
  // The hook keeps the phone as the requests need it; only the form gets the formatted one.
  const screen = useSmsConfirmationScreen()
  return (
    <Layout keyboard customHeader safeBottom>
      <Header
        title={screen.isSetup2FA ? '' : 'Confirm phone number'}
        hasBackButton={screen.canLeave}
        rightPartText="Cancel"
        onRightPartClick={screen.handleCancel}
      />
      <Content scrollable style={styles.page}>
        <SmsConfirmationForm
          countdown={screen.countdown}
          state={screen.state}
          resendStatus={screen.resendStatus}
          codeError={screen.codeError}
          phone={formatPhone(screen.phone)}
          isSent={screen.isSent}
          onConfirm={screen.confirmCode}
          onResend={screen.sendCode}
          onPressHelp={screen.handlePressOnHelp}
        />
      </Content>
    </Layout>
  )
}
