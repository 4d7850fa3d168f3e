/*
 * Draws a list of notices above order figures and supplies the ready-made texts for it.
 */
import { StyleSheet, View } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics } from '@/theme'
import { Notice } from '@/ui'
import { executionTimes } from './executionTimes'

interface OrderNotice {
  icon: IconName<24>
  /**
   * Also the React key, so two notices in one list must not have the same text.
   */
  text: string
}

const styles = StyleSheet.create({ notices: { gap: Metrics.margin } })

/** When orders are carried out, and how exact the figures below are. */
export const OrderNotices = ({ notices }: { notices: readonly OrderNotice[] }) => (
  <View style={styles.notices}>
    {notices.map((notice) => (
      <Notice key={notice.text} {...notice} />
    ))}
  </View>
)

export const orderNotices: OrderNotice[] = [
  { icon: 'clock', text: `${executionTimes}. Actual amounts may differ slightly from those below.` },
]

/**
 * A single notice, unlike the array above, so it has to be put into a list before `OrderNotices`
 * can draw it.
 */
export const recalculationNotice: OrderNotice = {
  icon: 'pieChart',
  text: 'Actual trade amounts will be recalculated at execution and may differ slightly from those shown.',
}
