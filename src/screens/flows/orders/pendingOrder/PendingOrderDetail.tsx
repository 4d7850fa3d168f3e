import { StyleSheet, View } from 'react-native'
import type { PendingOrder, Security as SecurityRecord } from '@/api'
import { Metrics } from '@/theme'
import { Heading, Notice } from '@/ui'
import { groupLines } from './orderLines'
import { Security } from './Security'

interface PendingOrderDetailProps {
  order: PendingOrder
  /** All ETFs, for their names and logos. */
  securities: SecurityRecord[]
}

const { grid } = Metrics

const styles = StyleSheet.create({
  groups: { gap: grid * 8 },
  group: { gap: grid * 5 },
})

/** What an order buys, sells and leaves as it is. */
export const PendingOrderDetail = ({ order, securities }: PendingOrderDetailProps) => (
  <View style={styles.groups}>
    {groupLines(order.securities).map(({ type, title, lines }) => (
      <View key={type} style={styles.group}>
        <Heading size={20}>{title}</Heading>
        {order.type === 'AUTOINVEST' && <Notice icon="question" text="The following are AutoInvest orders" />}
        {lines.map((line) => (
          <Security key={line.id} securities={securities} orderSecurity={line} />
        ))}
      </View>
    ))}
  </View>
)
