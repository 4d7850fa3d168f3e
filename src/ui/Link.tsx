/*
 * Draws a title and an arrow on a rounded pill that acts as one button. A press goes through
 * `useSinglePress` before it reaches the caller's `onPress`, and the title doubles as the label
 * for screen readers.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Pressable, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from './Icon'
import { useSinglePress } from './useSinglePress'

type LinkProps = {
  title: string
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

const { grid, margin } = Metrics

/**
 * `flexShrink` on the title lets a long one wrap within the pill instead of pushing the arrow out.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    pill: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: grid,
      paddingLeft: margin,
      paddingRight: grid * 2,
      borderRadius: 30,
      backgroundColor: colors.primarySurface10,
    },
    pressed: { backgroundColor: colors.primarySurface25 },
    title: { flexShrink: 1, color: colors.contentOnBackgroundPrimary },
  })

/** A secondary way on from a card. */
export const Link = ({ title, onPress, containerStyle, textStyle, testID }: LinkProps) => {
  const { primary } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  const pressOnce = useSinglePress(onPress)
  // The pressed tint comes last, so it shows even over a background from `containerStyle`. Without
  // `onPress` the Pressable gets no handler, though the hook above still runs on each render.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={10}
      onPress={onPress && pressOnce}
      style={({ pressed }) => [styles.pill, containerStyle, pressed && styles.pressed]}
      testID={testID}
    >
      <Typography size={14} lineHeight="small" style={[styles.title, textStyle]}>
        {title}
      </Typography>
      <Icon size={16} source="arrowRight" tintColor={primary} />
    </Pressable>
  )
}
