/*
 * Shows the trades of one chart point as a card that can be pressed. The events are split by type,
 * and each type that occurs gets its own count and total. A press opens the transactions with
 * filters derived from the same events.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { TradeEvent } from '@/api'
import type { Side } from '@/charts'
import { ChartCard } from '@/charts'
import {
  convertToDate,
  formatDateRange,
  formatMoney,
  getTradeFilters,
  openTransactions,
  pluralize,
  sum,
} from '@/services'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'

interface PortfolioEventCardProps {
  /** Of one point of the chart, at least one. */
  events: TradeEvent[]
  /** Where the chart puts it: on the edge that `side` turns away from. */
  style: StyleProp<ViewStyle>
  side: Side
  portfolioId: number
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    muted: { color: colors.contentOnBackgroundMinor },
  })

/**
 * The first item is matched against an event's `type`, the second is the noun to pluralize. Buys
 * stand above sells because of this order.
 */
const types = [
  ['BUY', 'buy'],
  ['SELL', 'sell'],
] as const

const Trades = ({ events, word }: { events: TradeEvent[]; word: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Counts transactions, not events: one event may hold several. `Number` keeps `+` adding even if
  // a quantity comes as text.
  const count = events.reduce((total, { data }) => total + Number(data.transactions_quantity), 0)
  const value = sum(events.map(({ data }) => data.total_value))
  return (
    <View>
      <Typography size={14} weight="semibold" lineHeight="small" align="right">
        {pluralize(count, word)}
      </Typography>
      <Typography size={14} lineHeight="small" align="right" style={styles.muted}>
        {formatMoney(value, { isFloat: true })}
      </Typography>
    </View>
  )
}

/** What was traded on one day. */
export const PortfolioEventCard = ({ events, style, side, portfolioId }: PortfolioEventCardProps) => {
  // The date range takes the two ends of the list as they stand, so the events must come in order
  // of date.
  const [first, last] = [events[0], events.at(-1)]
  const isSeveral = events.length > 1
  return (
    <ChartCard
      side={side}
      style={style}
      onPress={() => openTransactions({ portfolioId, ...getTradeFilters(events) })}
    >
      {isSeveral && (
        <Typography size={14} lineHeight="small" align="right">
          {formatDateRange({ from: convertToDate(first?.date), to: convertToDate(last?.date) })}
        </Typography>
      )}
      {types.map(([type, word]) => {
        // Comparing with 0 matters: a bare `length &&` would leave a 0 among the card's children
        // for a type without trades.
        const ofType = events.filter((event) => event.type === type)
        return ofType.length > 0 && <Trades key={type} events={ofType} word={word} />
      })}
    </ChartCard>
  )
}
