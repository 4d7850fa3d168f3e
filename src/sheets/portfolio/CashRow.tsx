/*
 * Draws one cash figure: the label with its optional help icon on the left, the amount on the
 * right, and a single or double rule above when asked for.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Help } from '../../components/info/Help'
import { PoundsWithPence } from '../../ui/PoundsWithPence'
import type { CashFigure } from './cashFigures'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: margin, paddingVertical: grid * 2 },
    label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    end: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
    words: { flexShrink: 1 },
    rule: { marginVertical: grid * 2, borderColor: colors.border, borderTopWidth: StyleSheet.hairlineWidth },
    double: { height: 3, borderBottomWidth: StyleSheet.hairlineWidth },
  })

export const CashRow = ({ label, help, amount, lines, wraps = false }: CashFigure) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Index at which the last word starts. In 'Available for withdrawal' the last space is at 13, so
  // this is 14: 'Available for ' becomes one text, and 'withdrawal' shares a View with the icon.
  // Without wraps it is 0 and the whole label stays with the icon; a label without a space gives
  // -1 + 1, also 0.
  const lastWord = wraps ? label.lastIndexOf(' ') + 1 : 0
  return (
    <>
      {lines && <View style={[styles.rule, lines === 2 && styles.double]} />}
      <View style={styles.row}>
        <View style={styles.label}>
          {wraps && <Typography lineHeight="small">{label.slice(0, lastWord)}</Typography>}
          <View style={styles.end}>
            <Typography lineHeight="small" style={styles.words}>
              {label.slice(lastWord)}
            </Typography>
            {help && <Help title={label} {...help} />}
          </View>
        </View>
        <PoundsWithPence amount={amount} weight="semibold" lineHeight="small" />
      </View>
    </>
  )
}
