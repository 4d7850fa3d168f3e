/*
 * Draws the controls that act on a portfolio's cash: a button for adding cash and, once there is a
 * portfolio, a card of further options below it. Presses on either go through the same handler,
 * which closes, then tracks, then acts.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import type { OptionButton } from '@/hooks'
import { trackPageClick } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Button } from '../../ui/Button'
import { OptionRows } from './OptionRows'

interface CashActionsProps {
  portfolio: Portfolio | null
  /** Stands above the rows, as a button. */
  addCash: OptionButton
  rows: OptionButton[]
  /** Called before each action. */
  onClose?: () => void
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { gap: grid * 6 },
    card: { borderWidth: 1, borderColor: colors.border, borderRadius: grid * 2.5, overflow: 'hidden' },
  })

/** What can be done with a portfolio's cash. */
export const CashActions = ({ portfolio, addCash, rows, onClose }: CashActionsProps) => {
  const styles = useStyleSheet(styleSheetCreator)

  const handlePress = ({ title, isUntracked, onPress }: OptionButton) => {
    // The closing request goes out before the action, so whatever onPress opens comes after it. An
    // option marked isUntracked skips only the page click; its action still runs.
    onClose?.()
    if (!isUntracked) trackPageClick(portfolio, title)
    onPress()
  }
  return (
    <View style={styles.block}>
      <Button title={addCash.title} block onPress={() => handlePress(addCash)} />
      {portfolio && (
        <View style={styles.card}>
          <OptionRows buttons={rows} onPress={handlePress} />
        </View>
      )}
    </View>
  )
}
