/*
 * Puts a bordered row inside a Touchable and colours it while it is pressed. The pressed state
 * comes from Touchable's render function, so the row keeps none itself. Styles apply in order,
 * which lets the caller override the row's padding but puts the pressed background above the
 * caller's.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import type { TouchableProps } from '@/ui'
import { Touchable } from '@/ui'

/**
 * The props picked here reach Touchable unchanged through `rest`.
 */
type PressableRowProps = Pick<TouchableProps, 'accessibilityState' | 'disabled' | 'testID'> & {
  children: ReactNode
  style?: StyleProp<ViewStyle>
  onPress: () => unknown
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      paddingHorizontal: margin,
      paddingVertical: grid * 3,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    pressed: { backgroundColor: colors.smoke },
  })

/** A row from edge to edge that lights up under the finger. */
export const PressableRow = ({ children, style, onPress, ...rest }: PressableRowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Touchable {...rest} onPress={onPress}>
      {({ pressed }) => <View style={[styles.row, style, pressed && styles.pressed]}>{children}</View>}
    </Touchable>
  )
}
