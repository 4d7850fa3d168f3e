/*
 * Puts a themed border and an optional shadow around the account details that other cards can
 * share. The shadow shows only where a caller passes hidden as false. Children go straight through
 * to the details.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import type { ClientBankAccount } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Shadow, useStyleSheet } from '@/theme'
import { BankAccountDetails } from './BankAccountDetails'

interface BankAccountCardProps {
  account: ClientBankAccount
  /** Of the shadow. */
  hidden?: boolean
  /**
   * Comes after the frame's own style, so it can override the border, the radius or the background
   * as well as add margins.
   */
  style?: StyleProp<ViewStyle>
  /** Under the account's numbers. */
  children?: ReactNode
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    frame: {
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: Metrics.grid * 2.5,
      backgroundColor: colors.background,
    },
  })

/** Shows one of the client's bank accounts; it takes no press. */
export const BankAccountCard = ({ account, hidden = true, style, children }: BankAccountCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Shadow hidden={hidden} style={[styles.frame, style]}>
      <BankAccountDetails account={account}>{children}</BankAccountDetails>
    </Shadow>
  )
}
