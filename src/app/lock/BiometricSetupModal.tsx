/*
 * Offers to unlock with a finger or a face, and draws its icon and heading after the kind that
 * useBiometricSetup reports. “Enable” starts the phone's own check and “Skip” stores a refusal.
 * The screen doesn't close itself: it stays until the lock no longer asks for this setup, so a
 * failed check leaves the client here to try again or skip.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Icon, Layout } from '@/ui'
import { useBiometricSetup } from './useBiometricSetup'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { justifyContent: 'center', paddingHorizontal: margin },
    icon: { alignSelf: 'center', tintColor: colors.primary },
    title: { marginVertical: grid * 8 },
  })

/** Offered once: a finger or a face in place of the passcode. */
export const BiometricSetupModal = () => {
  const styles = useStyleSheet(styleSheetCreator)
  // `biometric` may be missing. The icon then falls back to the fingerprint and the heading stays
  // empty.
  const { biometric, handleUseBiometric, handleSkip } = useBiometricSetup()
  return (
    <Layout>
      <Header rightPartText="Skip" onRightPartClick={handleSkip} />
      <Content style={styles.content}>
        <Icon
          size={64}
          source={biometric?.type === 'FACE' ? 'face' : 'fingerprint'}
          tintColor={styles.icon.tintColor}
          style={styles.icon}
        />
        <Heading align="center" style={styles.title}>
          {biometric?.label}
        </Heading>
        <Typography align="center">
          Enabling this biometric authentication allows you quick and secure access to your account.
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Enable" block onPress={handleUseBiometric} />
      </Footer>
    </Layout>
  )
}
