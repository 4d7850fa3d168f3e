/*
 * Lists the titles of the given portfolios under a heading, each in a box of its own. Only the ids
 * go down to the rows, which read their titles from the store.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { getPortfolioTitle } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Heading } from '@/ui'
import { Box } from './Box'

const styles = StyleSheet.create({ list: { gap: Metrics.grid * 3 } })

/**
 * A component of its own because it calls a hook, which can't be done inside a map over a changing
 * list.
 */
const Row = ({ portfolioId }: { portfolioId: number }) => {
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  return (
    <Box>
      <Typography size={14} weight="semibold">
        {title}
      </Typography>
    </Box>
  )
}

/** The client's own portfolios that hold the ETF. */
export const InPortfolios = ({ portfolios }: { portfolios: Portfolio[] }) => {
  if (portfolios.length === 0) return null
  return (
    <View style={styles.list}>
      <Heading>In these portfolios</Heading>
      {portfolios.map(({ id }) => (
        <Row key={id} portfolioId={id} />
      ))}
    </View>
  )
}
