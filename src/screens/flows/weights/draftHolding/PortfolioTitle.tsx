import { StyleSheet, View } from 'react-native'
import { PortfolioType } from '@/components'
import { useAppSelector } from '@/hooks'
import { getClient, getPortfolio, getPortfolioTitle } from '@/store'
import { Metrics, Typography } from '@/theme'

const styles = StyleSheet.create({ title: { gap: Metrics.grid } })

export const PortfolioTitle = ({ portfolioId }: { portfolioId: number }) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const client = useAppSelector(getClient)
  if (!portfolio) return null
  return (
    <View style={styles.title}>
      <Typography weight="semibold" lineHeight="small">
        {title}
      </Typography>
      <PortfolioType portfolio={portfolio} client={client} />
    </View>
  )
}
