/*
 * Draws the screen for entering a code, and swaps its parts by `state`: the field and footer while
 * it waits, a spinner during the check, an icon on success. A complete code goes from `CodeField`
 * directly to `onConfirm`. Resending and the notice of a block go through
 * `useSmsConfirmationForm`, which also puts `codeError` on the field.
 */
import { StyleSheet, View } from 'react-native'
import { getErrorMessageByCode } from '@/api'
import { ResendStatus, SmsConfirmationState } from '@/hooks'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Announcement } from '../../ui/Announcement'
import { Button } from '../../ui/Button'
import { Heading } from '../../ui/Heading'
import { Icon } from '../../ui/Icon'
import { Spinner } from '../../ui/Spinner'
import { SpokenTypography } from '../../ui/SpokenTypography'
import { CodeField } from './CodeField'
import { ResendButton } from './ResendButton'
import { useSmsConfirmationForm } from './useSmsConfirmationForm'

interface SmsConfirmationFormProps {
  /** Seconds until another code can be asked for. */
  countdown: number
  /**
   * When it is empty, the text says "your phone" instead.
   */
  phone: string
  /** False while the platform has confirmed no sending. */
  isSent: boolean
  /**
   * Empty while there is nothing wrong with the code.
   */
  codeError: string
  resendStatus: ResendStatus
  state?: SmsConfirmationState
  /**
   * Called with the full code as soon as its last digit is entered; there is no button for it.
   */
  onConfirm: (code: string) => unknown
  onResend: () => unknown
  onPressHelp: () => unknown
}

const { grid, margin } = Metrics

/**
 * `form` grows to the height of its container and `space-between` pushes the footer to the bottom.
 * On a small screen the gap still keeps the two parts asunder.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    form: { flexGrow: 1, justifyContent: 'space-between', padding: margin, gap: grid * 6 },
    top: { gap: grid * 4 },
    mark: { alignSelf: 'center', marginTop: grid * 2 },
    footer: { gap: grid * 2 },
    error: { color: colors.statusError },
  })

/** Where a code from an SMS is entered. It fills a scrolling `Content`; `useSmsConfirmation` gives it its state. */
export const SmsConfirmationForm = ({
  countdown,
  phone,
  isSent,
  codeError,
  resendStatus,
  state = SmsConfirmationState.INITIAL,
  onConfirm,
  onResend,
  onPressHelp,
}: SmsConfirmationFormProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The form's state lives here and not in `CodeField`, which is unmounted during a check. That is
  // why a wrong code is still in the field when it comes back with its error.
  const form = useSmsConfirmationForm({ codeError, resendStatus, state, onResend })
  // The field and the footer both depend on this, so no other code can be entered or asked for
  // during a check or after success.
  const isWaiting = state === SmsConfirmationState.INITIAL
  const sending = isSent ? "We've sent the code by SMS message" : 'The code may not have been sent'
  return (
    <View style={styles.form}>
      <View style={styles.top}>
        <Heading align="center">Enter confirmation code</Heading>
        <Typography align="center">{`${sending}\nto ${phone || 'your phone'}`}</Typography>
        {isWaiting && <CodeField control={form.control} onComplete={onConfirm} />}
        {state === SmsConfirmationState.CHECKING && <Spinner style={styles.mark} />}
        {state === SmsConfirmationState.SUCCESS && (
          <Icon size={64} source="success" style={styles.mark} testID="code-accepted" />
        )}
      </View>
      {isWaiting && (
        <View style={styles.footer}>
          <ResendButton
            countdown={countdown}
            status={resendStatus}
            onPress={form.handleResend}
            onBlockedPress={form.showBlock}
          />
          {form.isBlockShown && (
            <SpokenTypography size={14} align="center" style={styles.error}>
              {getErrorMessageByCode('too_many_requests')}
            </SpokenTypography>
          )}
          <Button title="Didn’t receive a code?" type="text" size="small" block onPress={onPressHelp} />
        </View>
      )}
      {/* A screen reader hears the end of the countdown, not its seconds. */}
      <Announcement
        text={countdown === 0 && resendStatus === ResendStatus.INITIAL ? 'You can ask for another code' : ''}
      />
    </View>
  )
}
