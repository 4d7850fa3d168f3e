/*
 * Shows one pension transfer: the provider's logo and name, the amount, the date it was submitted
 * and the reference number. The transfer and its provider come from the parent, so the card loads
 * nothing itself.
 */
import { StyleSheet, View } from 'react-native'
import type { SIPPTransfer, TransferProvider } from '@/api'
import { formatDate, truncate } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card, Logo, PoundsWithPence } from '@/ui'

const { grid, margin } = Metrics

/**
 * `texts` fills the row beside the logo. `name` may shrink, as React Native doesn't shrink views
 * by default: a long name would otherwise push the amount out of the card.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', padding: margin, gap: grid * 3 },
    logo: { borderRadius: 0 },
    texts: { flex: 1, gap: grid },
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: grid * 2 },
    name: { flexShrink: 1 },
    minor: { color: colors.contentOnBackgroundMinor },
  })

/** A pension on its way. */
export const TransferCard = ({
  transfer,
  provider,
}: {
  transfer: SIPPTransfer
  /**
   * Missing when no provider matches the transfer. The card is still drawn with its amount, date
   * and number; just the logo and name go without data.
   */
  provider?: TransferProvider
}) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { border } = useTheme().theme.colors
  return (
    <Card hasShadow={false} borderWidth={1} borderColor={border} contentStyle={styles.card}>
      <Logo uri={provider?.logo} size={48} style={styles.logo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Typography weight="semibold" lineHeight="small" style={styles.name}>
            {truncate(provider?.name, 23)}
          </Typography>
          <PoundsWithPence amount={transfer.amount} lineHeight="small" />
        </View>
        <Typography
          size={14}
          lineHeight="small"
          style={styles.minor}
        >{`Transfer submitted date ${formatDate(transfer.created, 'd MMM yyyy')}`}</Typography>
        <Typography
          size={14}
          lineHeight="small"
          style={styles.minor}
        >{`Reference number: ${transfer.plan_number}`}</Typography>
      </View>
    </Card>
  )
}
