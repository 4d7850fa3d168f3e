/*
 * Draws the card that tells about a day's trades of an ETF on the chart. A single trade is shown
 * in full, with its price, shares and value, while several are summed up as one total bought and
 * one total sold below their date. Either way a press opens the transactions of that ETF, narrowed
 * by the portfolio and by the filters that getTradeFilters derives from the same events.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Decimal, TradeEvent } from '@/api'
import {
  convertToDate,
  formatDateRange,
  formatMoney,
  getTradeFilters,
  openTransactions,
  sum,
} from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { ChartCard } from '../../../charts/ChartCard'
import type { Side } from '../../../charts/Side'

interface SecurityEventCardProps {
  /** At least one trade, all of the same day. */
  events: TradeEvent[]
  side: Side
  style: StyleProp<ViewStyle>
  securityId: number
  portfolioId?: number
}

/**
 * A single trade sets its labels and figures side by side and gets the wider card; the combined
 * one only stacks short lines.
 */
const cardWidth = 182
const combinedCardWidth = 158

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.grid * 2 },
    muted: { color: colors.contentOnBackgroundMinor },
  })

/**
 * Spread into each Typography here. The const assertion keeps 'small' and 'right' as literal
 * types, which would otherwise widen to string.
 */
const text = { size: 14, lineHeight: 'small', align: 'right' } as const

const names = { BUY: 'Bought', SELL: 'Sold' }

const Trade = ({ type, data }: TradeEvent) => {
  const styles = useStyleSheet(styleSheetCreator)
  const format = (amount: Decimal) => formatMoney(amount, { isFloat: true, requiredPence: true })
  // The label serves as the React key below too, so no two rows may share one.
  const rows = [
    ['Price', format(data.price)],
    ['Shares', data.quantity],
    ['Value', format(data.value)],
  ]
  return (
    <>
      <Typography {...text} weight="semibold">
        {names[type]}
      </Typography>
      {rows.map(([label, figure]) => (
        <View key={label} style={styles.row}>
          <Typography {...text} style={styles.muted}>
            {label}
          </Typography>
          <Typography {...text}>{figure}</Typography>
        </View>
      ))}
    </>
  )
}

const Trades = ({ events, type }: { events: TradeEvent[]; type: TradeEvent['type'] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const ofType = events.filter((event) => event.type === type)
  // A day with purchases only gets no "Sold" block, rather than one with a total of zero.
  if (ofType.length === 0) return null
  // Purchases worth 100 and 50 add up to 150, which is shown with a minus, as money spent; sales
  // get a plus.
  const value = formatMoney(sum(ofType.map(({ data }) => data.value)), { isFloat: true })
  return (
    <View>
      <Typography {...text} weight="semibold">
        {names[type]}
      </Typography>
      <Typography {...text} style={styles.muted}>
        {type === 'BUY' ? `-${value}` : `+${value}`}
      </Typography>
    </View>
  )
}

/** How the client traded the ETF on one day. */
export const SecurityEventCard = ({
  events,
  side,
  style,
  securityId,
  portfolioId,
}: SecurityEventCardProps) => {
  // Taken by position and not by date, so the range reads correctly only if the events come in
  // order of time.
  const [first, last] = [events[0], events.at(-1)]
  if (!first || !last) return null
  const isSeveral = events.length > 1
  return (
    <ChartCard
      side={side}
      style={style}
      width={isSeveral ? combinedCardWidth : cardWidth}
      onPress={() => openTransactions({ portfolioId, securityId, ...getTradeFilters(events) })}
    >
      {isSeveral ? (
        <>
          <Typography {...text}>
            {formatDateRange({ from: convertToDate(first.date), to: convertToDate(last.date) })}
          </Typography>
          <Trades events={events} type="BUY" />
          <Trades events={events} type="SELL" />
        </>
      ) : (
        <Trade {...first} />
      )}
    </ChartCard>
  )
}
