/*
 * Shows a portfolio's title and kind under a label, as a card to press or as a plain outlined box.
 * Whether onPress is given decides between the two, and the arrow appears only on the card that
 * can be pressed.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { describePortfolioKind, getClient, getPortfolioTitle } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card, Icon } from '@/ui'

interface PortfolioCardProps {
  label: string
  portfolio: Portfolio
  /** Offers another portfolio. Without it this one stands fixed. */
  onPress?: () => unknown
}

const { grid, margin } = Metrics

/**
 * Both forms share the row style, so the texts are spaced alike in either.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    slot: { gap: grid * 2 },
    fixed: { borderWidth: 1, borderColor: colors.border, borderRadius: grid * 2.5 },
    row: { flexDirection: 'row', alignItems: 'center', gap: margin, padding: margin },
    texts: { flex: 1, gap: grid },
    minor: { color: colors.contentOnBackgroundAdditional },
  })

/** One end of the move. */
export const PortfolioCard = ({ label, portfolio, onPress }: PortfolioCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))
  // The kind depends on the client as well as on the portfolio, so both are passed.
  const kind = describePortfolioKind(portfolio, useAppSelector(getClient))
  // Built once for both forms. The small label stands outside the card, so the card's
  // accessibilityLabel repeats it: a screen reader then says which end of the move is being
  // changed.
  const texts = (
    <View style={styles.texts}>
      <Typography size={18} weight="semibold" lineHeight="small">
        {title}
      </Typography>
      <Typography size={14} lineHeight="small" style={styles.minor}>
        {kind}
      </Typography>
    </View>
  )
  return (
    <View style={styles.slot}>
      <Typography size={14} lineHeight="small" style={styles.minor}>
        {label}
      </Typography>
      {onPress ? (
        <Card accessibilityLabel={`${label}: ${title}, ${kind}`} contentStyle={styles.row} onPress={onPress}>
          {texts}
          <Icon size={24} source="arrowDown" tintColor={styles.minor.color} />
        </Card>
      ) : (
        <View style={[styles.fixed, styles.row]}>{texts}</View>
      )}
    </View>
  )
}
