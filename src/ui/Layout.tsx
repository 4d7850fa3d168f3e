import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

type LayoutProps = ViewProps & {
  safeTop?: boolean
  safeBottom?: boolean
  /** Keeps what it holds above the keyboard. */
  keyboard?: boolean
  /** The screen draws its own header. */
  customHeader?: boolean
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    layoutContainer: { flex: 1, backgroundColor: colors.background },
    keyboardContainer: { flex: 1 },
  })

/** The whole of a screen. */
export const Layout = ({
  children,
  safeTop = false,
  safeBottom = false,
  keyboard = false,
  customHeader = false,
  style,
  ...rest
}: LayoutProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View
      {...rest}
      style={[
        styles.layoutContainer,
        safeTop && { paddingTop: top },
        safeBottom && { paddingBottom: bottom },
        style,
      ]}
    >
      {keyboard ? (
        // The window keeps its size under the keyboard: apps are drawn from edge to edge now.
        <KeyboardAvoidingView
          behavior={Metrics.keyboard.behavior ?? 'padding'}
          keyboardVerticalOffset={customHeader ? 0 : top + Metrics.keyboard.verticalOffset}
          style={styles.keyboardContainer}
        >
          {children}
        </KeyboardAvoidingView>
      ) : (
        children
      )}
    </View>
  )
}
