/*
 * Makes a piece of text pressable, with `useShownPress` running the handler and telling when to
 * fade the words during a wait.
 */
import { StyleSheet } from 'react-native'
import type { Theme, TypographyProps } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { tellBusy } from './tellBusy'
import { faded, useShownPress } from './useShownPress'

type TextLinkProps = Omit<TypographyProps, 'onPress' | 'style'> & { onPress?: () => unknown }

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ link: { color: colors.contentOnBackgroundPrimary } })

/** Some words of a sentence that lead somewhere. */
export const TextLink = ({ onPress, ...rest }: TextLinkProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { press, isWaiting } = useShownPress(onPress)
  // `rest` may replace the role, the busy state and the size, but not what follows it. Without an
  // `onPress` none is set, so the text does not react to touches.
  return (
    <Typography
      accessibilityRole="link"
      aria-busy={tellBusy(isWaiting || undefined, rest.accessibilityLabel)}
      size={14}
      {...rest}
      onPress={onPress && press}
      style={[styles.link, isWaiting && faded]}
    />
  )
}
