import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getClient, getPortfolio, getPortfolioTitle } from '@/store'
import { Metrics, Typography } from '@/theme'
import { PortfolioType } from './PortfolioType'

const { grid } = Metrics

const styles = StyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: grid, columnGap: grid * 3 },
  name: { flexShrink: 1 },
})

/** A portfolio's name and its kind. */
export const PortfolioTitle = ({ portfolioId }: { portfolioId: number }) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const client = useAppSelector(getClient)
  return (
    <View style={styles.title}>
      <Typography weight="semibold" lineHeight="small" style={styles.name}>
        {title}
      </Typography>
      {portfolio && <PortfolioType portfolio={portfolio} client={client} />}
    </View>
  )
}
