import { StyleSheet } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import {
  getAvailableCash,
  getClient,
  getPortfolio,
  getPortfolioLabel,
  getPortfolioTitle,
  isCash,
} from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Icon } from '@/ui'

interface PortfolioCardProps {
  portfolioId: number
  onPress: () => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, padding: margin },
  name: { flex: 1 },
})

/** The portfolio whose cash pays. */
export const PortfolioCard = ({ portfolioId, onPress }: PortfolioCardProps) => {
  const { contentOnBackground } = useTheme().theme.colors
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const client = useAppSelector(getClient)
  const cashLabel = isCash(portfolio) && getPortfolioLabel(portfolio, client)
  return (
    <Card onPress={onPress} contentStyle={styles.row}>
      <Typography lineHeight="small" style={styles.name}>
        {cashLabel || title}
      </Typography>
      <Typography weight="semibold" lineHeight="small">
        {formatMoney(getAvailableCash(portfolio), { isFloat: true, requiredPence: true })}
      </Typography>
      <Icon size={16} source="arrowDown" tintColor={contentOnBackground} />
    </Card>
  )
}
