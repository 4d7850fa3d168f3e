/*
 * Offers two recovery methods as cards, a phrase marked as recommended and a text message. Each
 * card calls its own handler from useRecoveryMethodScreen, which reports the choice to the flow.
 * Nothing is selected or stored here, so a single press both chooses and asks to move on.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { Metrics, Typography } from '@/theme'
import { Content, Heading, Layout } from '@/ui'
import { MethodCard } from './MethodCard'
import { useRecoveryMethodScreen } from './useRecoveryMethodScreen'

const { grid, margin } = Metrics

/**
 * The gap spaces the children, so MethodCard needs no outer margin of its own.
 */
const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 4 } })

/** How the client would get in without this phone. */
export const RecoveryMethodScreen = () => {
  // The two choices send a recoveryMethod with their report; cancelling sends none.
  const { handleRecoveryCode, handleSMS, handleCancel } = useRecoveryMethodScreen()
  return (
    <Layout safeBottom>
      <Header
        title="Two-factor authentication"
        hasBackButton
        rightPartText="Cancel"
        onRightPartClick={handleCancel}
      />
      <Content scrollable style={styles.page}>
        <Heading align="center">Choose a recovery method</Heading>
        <Typography align="center">
          If you ever lose access to your Brimvale app, choose a backup method to help recover your account.
        </Typography>
        <MethodCard
          title="Recovery phrase"
          text="The most secure option. Use your saved recovery phrase to restore access to your account."
          picture="screens.flows.twoFactor.safeAndSecure"
          isRecommended
          onPress={handleRecoveryCode}
        />
        <MethodCard
          title="Text message"
          text="A backup option. We’ll send a one-time code to your phone via SMS to help you sign in. This method is less secure."
          picture="screens.flows.twoFactor.textMessage"
          onPress={handleSMS}
        />
      </Content>
    </Layout>
  )
}
