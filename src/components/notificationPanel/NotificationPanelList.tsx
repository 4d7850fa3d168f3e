/*
 * Draws the panels that `useNotificationPanels` returns for a scope, group by group. Info panels
 * stand between the urgent ones and the promos, as rows parted by delimiters: one above the first
 * and one below each, so three rows have four lines.
 */
import { useIsFocused } from '@react-navigation/native'
import { Fragment } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useScene } from '@/device'
import type { PanelScope, PanelView } from '@/hooks'
import { useNotificationPanels } from '@/hooks'
import { Metrics } from '@/theme'
import { HorizontalDelimiter } from '../../ui/HorizontalDelimiter'
import { NotificationPanel } from './NotificationPanel'

const { grid, margin } = Metrics

/**
 * The negative margin cancels that of the page, so the info rows run its full width.
 */
const styles = StyleSheet.create({ list: { gap: grid * 3 }, rows: { marginHorizontal: -margin } })

const draw = (panel: PanelView) => <NotificationPanel key={panel.code} {...panel} />

/** What needs attention, the most urgent first. It stands within the margins of its page, or takes no room. */
export const NotificationPanelList = ({ style, ...scope }: PanelScope & { style?: StyleProp<ViewStyle> }) => {
  const groups = useNotificationPanels(scope)
  // Serves only for the count and the codes; the order on screen is set below.
  const panels = Object.values(groups).flat()
  // `useScene` gets false when out of focus, else the joined codes: dismissing `a` turns `a,b`
  // into `b`.
  const isFocused = useIsFocused()
  // The next panel takes the place of one that was dismissed.
  useScene(isFocused && panels.map(({ code }) => code).join())
  if (panels.length === 0) return null
  const { recoveryCodePanels, deadlinePanels, transferPanels, cardPanels, infoPanels, promoPanels } = groups
  return (
    <View style={[styles.list, style]} testID="notification-panels">
      {[...recoveryCodePanels, ...deadlinePanels, ...transferPanels, ...cardPanels].map(draw)}
      {infoPanels.length > 0 && (
        <View style={styles.rows} testID="info-panels">
          <HorizontalDelimiter />
          {infoPanels.map((panel) => (
            <Fragment key={panel.code}>
              {draw(panel)}
              <HorizontalDelimiter />
            </Fragment>
          ))}
        </View>
      )}
      {promoPanels.map(draw)}
    </View>
  )
}
