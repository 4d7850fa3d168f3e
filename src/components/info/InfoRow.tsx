/*
 * Shows a label beside its value, with a line under the row. The value may be plain text or an
 * element, and both kinds get the same column width and the caller's `contentStyle`.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

type InfoRowProps = {
  label?: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  /**
   * Lands on a text or on a View, depending on the value, hence the joined type.
   */
  contentStyle?: StyleProp<TextStyle & ViewStyle>
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      paddingVertical: Metrics.margin,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    column: { flex: 1 },
    label: { color: colors.contentOnBackgroundMinor },
    value: { color: colors.contentOnBackgroundAdditional },
  })

/** A label and its value in two equal columns. */
export const InfoRow = ({ label, children, style, labelStyle, contentStyle }: InfoRowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // React Native draws a string only inside a text component, so strings and numbers are wrapped
  // in Typography. Other values go into a View and bring their own look.
  return (
    <View style={[styles.row, style]}>
      <Typography size={14} style={[styles.column, styles.label, labelStyle]}>
        {label}
      </Typography>
      {typeof children === 'string' || typeof children === 'number' ? (
        <Typography size={14} style={[styles.column, styles.value, contentStyle]}>
          {children}
        </Typography>
      ) : (
        <View style={[styles.column, contentStyle]}>{children}</View>
      )}
    </View>
  )
}
