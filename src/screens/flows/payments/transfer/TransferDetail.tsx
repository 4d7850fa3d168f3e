/*
 * Lays out one labelled value of a bank transfer, which can be copied unless the caller says
 * otherwise.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { CopyTypography } from '@/ui'

interface TransferDetailProps {
  label: string
  /**
   * May be missing, in which case the row still shows its label with nothing beneath it.
   */
  value?: string
  /**
   * Defaults to true. The amount turns it off, because its value is formatted for reading, not for
   * pasting into a bank's form.
   */
  canCopy?: boolean
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { paddingVertical: grid * 3, gap: grid, borderBottomWidth: 1, borderColor: colors.border },
    label: { color: colors.contentOnBackgroundMinor },
  })

/** One thing that the client's bank asks for. */
export const TransferDetail = ({ label, value, canCopy = true }: TransferDetailProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.row}>
      <Typography size={14} lineHeight="small" style={styles.label}>
        {label}
      </Typography>
      {canCopy ? (
        <CopyTypography weight="semibold" label={label} copyValue={value}>
          {value}
        </CopyTypography>
      ) : (
        <Typography weight="semibold">{value}</Typography>
      )}
    </View>
  )
}
