/*
 * Breaks the pension allowance down in a card: the total, what top-ups and tax relief have used,
 * and, under a line, what remains. The four amounts are separate fields of one allowance in the
 * store; nothing is added up here, so the last row is right only as far as the store's figures
 * agree. The text below limits what the figures cover.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Allowance } from '@/api'
import { GovernmentLink, Help } from '@/components'
import { useAppSelector } from '@/hooks'
import { getSIPPAllowance } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { HorizontalDelimiter, PoundsWithPence } from '@/ui'
import { AllowanceRules } from './AllowanceRules'

const { grid, margin } = Metrics

/**
 * The label's side may shrink and its text with it, so a long label wraps while the amount and the
 * help icon keep their width.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      gap: margin,
      padding: margin,
      marginBottom: margin,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: 10,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: margin },
    label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: grid },
    text: { flexShrink: 1 },
  })

/**
 * The amount may have the type of whichever allowance field a row shows, or be undefined while
 * there is no allowance.
 */
type RowProps = { label: string; amount: Allowance[keyof Allowance] | undefined; help?: ReactNode }

/**
 * Sets one label against one amount; help stands right after the label's text, inside the part
 * that shrinks.
 */
const Row = ({ label, amount, help }: RowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Typography lineHeight="small" style={styles.text}>
          {label}
        </Typography>
        {help}
      </View>
      <PoundsWithPence amount={amount} weight="semibold" lineHeight="small" />
    </View>
  )
}

/** Where this year's pension allowance has gone. */
export const PensionAllowance = () => {
  const styles = useStyleSheet(styleSheetCreator)
  // Read once for the four rows, so they show figures of the same moment. Without an allowance the
  // rows stay, with undefined amounts.
  const allowance = useAppSelector(getSIPPAllowance)
  return (
    <>
      <View style={styles.card}>
        <Row
          label={'Personal Pension\nannual allowance'}
          amount={allowance?.total_allowance}
          help={<Help title="Personal Pension annual allowance" content={() => <AllowanceRules />} />}
        />
        <Row label="BV Pension Contributions" amount={allowance?.topups_contribution} />
        <Row label="Basic rate tax relief from HMRC" amount={allowance?.rebates_contribution} />
        <HorizontalDelimiter />
        <Row label="Available to top up this year" amount={allowance?.remaining_allowance} />
      </View>
      <Typography size={14}>
        These only consider SIPP balance held within Brimvale and may vary with your personal circumstances.
        Please consult <GovernmentLink path="tax-on-your-private-pension" /> for further guidance and contact
        a pension advisor where required
      </Typography>
    </>
  )
}
