/*
 * Shows a portfolio's name and available cash as a card that can be pressed to choose another. It
 * is given only an id and reads the rest from the store, so the figure follows each update of the
 * portfolio.
 */
import { StyleSheet } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import { getAvailableCash, getPortfolio, getPortfolioName } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Icon } from '@/ui'

interface PortfolioCardProps {
  portfolioId: number
  /**
   * Blocks the press only; the arrow is still drawn.
   */
  disabled: boolean
  onPress: () => void
}

const { grid, margin } = Metrics

/**
 * `minWidth: 0` together with `flex: 1` lets a long name shrink and wrap, so the amount beside it
 * keeps its room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, padding: margin },
  name: { flex: 1, minWidth: 0 },
})

/** The portfolio whose cash pays. */
export const PortfolioCard = ({ portfolioId, disabled, onPress }: PortfolioCardProps) => {
  const { contentOnBackground } = useTheme().theme.colors
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const name = useAppSelector((state) => getPortfolioName(state, portfolioId))
  return (
    <Card disabled={disabled} onPress={onPress} contentStyle={styles.row}>
      <Typography lineHeight="small" style={styles.name}>
        {name}
      </Typography>
      <Typography weight="semibold" lineHeight="small">
        {formatMoney(getAvailableCash(portfolio), { isFloat: true, requiredPence: true })}
      </Typography>
      <Icon size={16} source="arrowDown" tintColor={contentOnBackground} />
    </Card>
  )
}
