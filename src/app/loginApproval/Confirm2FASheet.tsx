/*
 * Shows a login or an activation of two-factor authentication that waits for the client's answer,
 * and takes that answer. The request and the handlers come from use2FAConfirmation, so the
 * component keeps no state of its own. A press in the footer goes to that hook, which dismisses
 * the sheet through the shared ref once the reply counts as taken. If the reply is refused for
 * good, an error line stands in for the buttons and the checkbox.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { StyleSheet } from 'react-native'
import { useScene } from '@/device'
import { CheckboxField } from '@/fields'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Footer, Heading, Icon, SpokenTypography } from '@/ui'
import { use2FAConfirmation } from './use2FAConfirmation'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: {
      gap: margin,
      paddingTop: Metrics.isSmallDevice ? margin * 2 : grid * 18,
      paddingHorizontal: margin,
    },
    icon: { alignSelf: 'center', tintColor: colors.primary },
    checkbox: { alignSelf: 'center' },
    error: { color: colors.statusError },
  })

const texts = {
  LOGIN: { title: 'Authorise login', deny: 'Refuse access', allow: 'Allow access' },
  ENABLE_2FA: {
    title: '2-factor authentication',
    deny: 'Cancel',
    allow: 'Activate 2-factor authentication',
  },
}

/** Somebody signs in with this client's password on another device: is it the client? */
export const Confirm2FASheet = ({ ref }: { ref: RefObject<BottomSheetHandle | null> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { request, isIO, isRequestError, ...confirmation } = use2FAConfirmation(ref)
  const { token, action, location, ip } = request
  // Whatever isn't 'ENABLE_2FA' falls back to the login texts. A request without an action, as
  // after the store's data has been emptied, thus still finds an entry; without the fallback the
  // destructuring would throw on undefined. For 'ENABLE_2FA' the deny button reads 'Cancel', for
  // 'LOGIN' it reads 'Refuse access'.
  const { title, deny, allow } = texts[action === 'ENABLE_2FA' ? action : 'LOGIN']
  // Whoever has the client's password can ask as often as they like, and so change what lies under the finger.
  useScene(token, { isUnasked: token !== undefined })
  // False while no request is held, which is also the case as the sheet slides away, and false
  // once this token's answer has been refused. The hook compares the failure with the current
  // token, so a newer request brings the buttons back: after 'first' has failed, 'second' can be
  // answered at once.
  const hasButtons = token !== undefined && !isRequestError
  return (
    <BottomSheet
      ref={ref}
      isUnasked
      onAnimate={confirmation.handleAnimate}
      onDismiss={confirmation.handleClose}
      footer={
        hasButtons && (
          // Each request has buttons of its own, since a button ignores presses until the last one has been answered.
          <Footer key={token}>
            <Button title={deny} type="outline" block disabled={isIO} onPress={confirmation.handleDeny} />
            <Button title={allow} block disabled={isIO} loading={isIO} onPress={confirmation.handleAllow} />
          </Footer>
        )
      }
    >
      {token !== undefined && (
        <BottomSheetScrollView enableFooterMarginAdjustment contentContainerStyle={styles.content}>
          <Icon size={80} source="tfa" tintColor={styles.icon.tintColor} style={styles.icon} />
          <Heading align="center">{title}</Heading>
          <Typography align="center">{`Request from ${location}\nIP: ${ip}`}</Typography>
          {confirmation.canRemember && !isRequestError && (
            <CheckboxField
              label="Remember this new device for 30 days"
              textSize={16}
              value={confirmation.isRemember}
              onValueChange={confirmation.setIsRemember}
              style={styles.checkbox}
            />
          )}
          {isRequestError && (
            <SpokenTypography align="center" style={styles.error}>
              Request expired
            </SpokenTypography>
          )}
        </BottomSheetScrollView>
      )}
    </BottomSheet>
  )
}
