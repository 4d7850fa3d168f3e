/*
 * Lays out the bank's name, sort code and account number beside the logo, with the caller's extra
 * lines below. It draws no border or background, which leaves the frame to the card around it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ClientBankAccount } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Logo } from '../../ui/Logo'

interface BankAccountDetailsProps {
  /**
   * Its bank may be missing: the title is then blank and the logo gets no uri, while the lines
   * with the numbers are still drawn.
   */
  account: ClientBankAccount
  /** Further lines, such as `BankAccountStatus`. */
  children?: ReactNode
}

const { grid } = Metrics

/**
 * With flex: 1 the texts take the width that the logo leaves, so a long bank name wraps instead of
 * pushing the logo out.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: grid * 5, paddingVertical: grid * 6, gap: grid * 2 },
    row: { flexDirection: 'row', gap: grid * 6 },
    text: { flex: 1, gap: grid * 2 },
    number: { color: colors.contentOnBackgroundMinor },
  })

/** What every card of a bank account holds. */
export const BankAccountDetails = ({ account, children }: BankAccountDetailsProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        <View style={styles.text}>
          <Typography size={18} weight="semibold" lineHeight="small">
            {account.bank?.title}
          </Typography>
          <Typography size={14} lineHeight="small" style={styles.number}>
            {`Sort code ${account.sort_code}`}
          </Typography>
          <Typography size={14} lineHeight="small" style={styles.number}>
            {`Account number ${account.account_number}`}
          </Typography>
        </View>
        <Logo uri={account.bank?.logo_uri} size={36} />
      </View>
      {children}
    </View>
  )
}
