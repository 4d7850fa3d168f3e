/*
 * Draws a row with a clock and a portfolio's title, which opens the flow that shows its orders. It
 * receives just the id and reads the title from the store.
 */
import { StyleSheet } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { getPortfolioTitle, NavigationActions } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Icon } from '@/ui'
import { PressableRow } from '../PressableRow'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid * 3 },
  title: { flex: 1 },
})

/** A portfolio whose orders wait to be traded. */
export const ProcessingItem = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const { colors } = useTheme().theme
  // Selecting the title by id lets the row follow a renamed portfolio without help from the list
  // above it.
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const showOrders = () =>
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-show-order', parameters: { portfolioId } }))
  return (
    <PressableRow style={styles.row} onPress={showOrders}>
      <Icon size={24} source="clock" tintColor={colors.primary} />
      <Typography lineHeight="small" style={styles.title}>
        {title}
      </Typography>
    </PressableRow>
  )
}
