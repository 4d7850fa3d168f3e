import { StyleSheet } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { getPortfolioPendingOrders, NavigationActions } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: grid * 2,
      minHeight: grid * 11,
      borderRadius: grid * 2.5,
      backgroundColor: colors.primarySurface10,
    },
  })

/** Leads to the orders that wait to be traded. */
export const OrdersPlaced = ({ portfolio: { id: portfolioId } }: { portfolio: Portfolio }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackground } = useTheme().theme.colors
  const dispatch = useAppDispatch()
  const orders = useAppSelector((state) => getPortfolioPendingOrders(state, portfolioId))
  if (orders.length === 0) return null
  const showOrders = () =>
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-show-order', parameters: { portfolioId } }))
  return (
    <Touchable onPress={showOrders} style={styles.strip}>
      <Icon size={24} source="clock" tintColor={contentOnBackground} />
      <Typography size={14} lineHeight="small">
        Orders placed
      </Typography>
    </Touchable>
  )
}
