/*
 * Fills the place of a chart with a dashed box. For "text" it holds only the given words; for
 * other types it holds a zero figure, the common message for no data, and then the children.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { formatMoney, formatPercent } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { nothingToShow } from './nothingToShow'

interface EmptyChartProps {
  /** "money" and "percent" show a zero; "text" shows nothing but `text`. */
  type?: 'money' | 'percent' | 'text' | (string & {})
  /**
   * Ignored unless `type` is "text".
   */
  text?: string
  /**
   * Left out when `type` is "text".
   */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: {
      flex: 1,
      paddingHorizontal: grid * 2,
      justifyContent: 'center',
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: colors.border,
      borderRadius: grid * 2,
    },
    text: { marginVertical: grid * 2, color: colors.contentOnBackgroundMinor },
  })

/**
 * Formatted once, when the module loads. A type without an entry, which the open string type
 * allows, gets an empty line in place of the figure.
 */
const zeros: Record<string, string> = { money: formatMoney(0), percent: formatPercent(0) }

/** Stands where a chart has nothing to draw. */
export const EmptyChart = ({ type = 'money', text, children, style }: EmptyChartProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const isText = type === 'text'
  return (
    <View style={[styles.box, style]}>
      {!isText && (
        <Typography size={18} lineHeight="small" align="center">
          {zeros[type]}
        </Typography>
      )}
      <Typography size={14} lineHeight={isText ? 'medium' : 'small'} align="center" style={styles.text}>
        {isText ? text : nothingToShow}
      </Typography>
      {!isText && children}
    </View>
  )
}
