/*
 * Draws a pressable row for one ETF of a portfolio: logo, name and ticker, value, weight and
 * return. The figures come ready from the described security and the caller's return statistic, so
 * the card itself only chooses which weight field to read and formats it. Whether the portfolio is
 * managed decides that choice, and the optional flags add a clock mark and the target weight. A
 * press leads to the screen of that ETF within the same portfolio.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, Text, View } from 'react-native'
import type { Portfolio } from '@/api'
import { formatPercent, navigate } from '@/services'
import type { DescribedPortfolioSecurity } from '@/store'
import { isManaged } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card, Icon, Logo, PoundsWithPence, Ticker, useLargeLetters } from '@/ui'
import type { ReturnStatistic } from '../../ReturnFigures'
import { ReturnFigures } from '../../ReturnFigures'

interface PortfolioSecurityCardProps {
  /**
   * Must be a holding of the portfolio below, since a press sends both ids together to the next
   * screen.
   */
  security: DescribedPortfolioSecurity
  portfolio: Portfolio
  /** Of the chosen period. */
  returnStatistic?: ReturnStatistic | null
  /** An order for the ETF waits to be traded. */
  processing?: boolean
  /** Shows the target weight beside the present one. */
  showTarget?: boolean
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

/**
 * In a wrapped line the auto margin keeps the weight at the left edge while flex-end puts the
 * return at the right one. The array in the JSX names `lines` after `line`, so its justifyContent
 * wins over space-between.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', gap: grid * 3, padding: grid * 3 },
    content: { flex: 1, gap: grid * 2 },
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: grid * 2 },
    name: { flex: 1, gap: grid },
    value: { flexDirection: 'row', gap: grid },
    // In large letters the weight and the return may need a line each.
    lines: { flexWrap: 'wrap', justifyContent: 'flex-end' },
    weight: { flexShrink: 0, marginRight: 'auto', color: colors.contentOnBackgroundAdditional },
    target: { color: colors.contentOnBackgroundMinor },
  })

/** One ETF of a portfolio. */
export const PortfolioSecurityCard = ({
  security,
  portfolio,
  returnStatistic,
  processing = false,
  showTarget = false,
  style,
}: PortfolioSecurityCardProps) => {
  // The large-letters hook is called further down, inside the JSX, so an early return anywhere in
  // this component would change the order of hooks between renders.
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  const { security_id: securityId, title, ticker, logo_uri, value, target_weight } = security
  // Managed portfolios carry their weight in a field of its own, so reading current_weight for
  // both kinds would show a different figure. A target that is missing counts as 0 in the text
  // below, while the present weight gets no such fallback.
  const weight = isManaged(portfolio) ? security.current_weight_from_capital_balance : security.current_weight
  const openSecurity = () =>
    navigate('Entities', 'SecuritySliceScreen', { portfolioId: portfolio.id, securityId })
  return (
    <Card onPress={openSecurity} contentStyle={styles.card} style={style} testID={`security-${securityId}`}>
      <Logo uri={logo_uri} name={title} size={36} />
      <View style={styles.content}>
        <View style={styles.line}>
          <View style={styles.name}>
            <Typography weight="semibold" lineHeight="small" numberOfLines={1} ellipsizeMode="tail">
              {title}
            </Typography>
            <Ticker title={ticker} />
          </View>
          <View style={styles.value}>
            {processing && (
              <Icon size={24} source="clock" tintColor={contentOnBackgroundMinor} testID="order-mark" />
            )}
            <PoundsWithPence amount={value} size={18} weight="semibold" lineHeight="small" />
          </View>
        </View>
        <View style={[styles.line, useLargeLetters() && styles.lines]}>
          <Typography size={14} lineHeight="small" style={styles.weight}>
            {`${formatPercent(weight)} `}
            {showTarget && <Text style={styles.target}>{`/ ${formatPercent(target_weight ?? 0)}`}</Text>}
          </Typography>
          <ReturnFigures {...returnStatistic} />
        </View>
      </View>
    </Card>
  )
}
