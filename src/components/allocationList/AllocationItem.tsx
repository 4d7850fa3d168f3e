/*
 * Draws one pressable card for a line of an allocation: logo, title, share in percent and, if the
 * line has one, its value in pounds. The line brings everything except the logo, which is looked
 * up in the store by `security_id`.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { useAppSelector } from '@/hooks'
import { formatPercent } from '@/services'
import { getSecurity } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card } from '../../ui/Card'
import { Logo } from '../../ui/Logo'
import { PoundsWithPence } from '../../ui/PoundsWithPence'

export interface AllocationLine {
  id: number
  security_id: number
  title: string
  /** In percent. */
  amount: number | Decimal
  /**
   * The presence of the key decides whether an amount is drawn: a line without it shows none,
   * while one that holds null shows 0.
   */
  total_value?: Decimal | null
}

interface AllocationItemProps {
  item: AllocationLine
  /**
   * Hides the pounds only; the percentage stays.
   */
  hideAmount: boolean
  onPress: () => void
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 3, padding: grid * 3 },
    texts: { flex: 1, gap: grid },
    share: { color: colors.contentOnBackgroundMinor },
  })

export const AllocationItem = ({ item, hideAmount, onPress }: AllocationItemProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // A security that the store does not hold gives undefined here, and the card is still drawn with
  // its title and share.
  const logo = useAppSelector((state) => getSecurity(state, item.security_id)?.logo_uri)
  return (
    <Card contentStyle={styles.row} onPress={onPress}>
      <Logo uri={logo} size={grid * 9} />
      <View style={styles.texts}>
        <Typography lineHeight="small" numberOfLines={1}>
          {item.title}
        </Typography>
        <Typography size={14} lineHeight="small" style={styles.share}>
          {formatPercent(item.amount)}
        </Typography>
      </View>
      {!hideAmount && 'total_value' in item && (
        <PoundsWithPence amount={item.total_value || 0} align="right" />
      )}
    </Card>
  )
}
