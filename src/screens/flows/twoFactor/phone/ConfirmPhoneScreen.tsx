/*
 * Lays out the form that takes a phone number and has a code sent to it. State and handlers come
 * from useConfirmPhone; its control ties PhoneNumberField to the form that handleSend submits, so
 * the number itself never passes through this component. The hook's error text appears under the
 * field.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Layout, SpokenTypography } from '@/ui'
import { PhoneNumberField } from './PhoneNumberField'
import { useConfirmPhone } from './useConfirmPhone'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ page: { padding: margin, gap: grid * 4 }, error: { color: colors.statusError } })

/** The number to which a code is sent. */
export const ConfirmPhoneScreen = () => {
  // isBlocked and isFetching both disable the button, but only isFetching shows it as loading,
  // because a block is not a request under way.
  const { isSetup2FA, isFetching, isBlocked, error, control, handleSend, handleCancel } = useConfirmPhone()
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Layout keyboard customHeader>
      <Header
        title={isSetup2FA ? '2-factor authentication' : ''}
        hasBackButton
        rightPartText="Cancel"
        onRightPartClick={handleCancel}
      />
      <Content scrollable style={styles.page}>
        <Heading align="center">Confirm your phone number</Heading>
        <Typography align="center">
          In the event of app notification problems we'll send you an SMS message to enable account access.
        </Typography>
        <PhoneNumberField control={control} />
        <SpokenTypography align="center" style={styles.error}>
          {error}
        </SpokenTypography>
      </Content>
      <Footer type="paper">
        <Button
          title="Send confirmation code"
          block
          loading={isFetching}
          disabled={isBlocked || isFetching}
          onPress={handleSend}
        />
      </Footer>
    </Layout>
  )
}
