/*
 * Draws a tab as a `Touchable` with a text label and a line below it. It keeps no selection of its
 * own: the owner hears of a press through `onPress` and must pass the new `active` back. Since the
 * role is `tab`, `Touchable` hands over each press directly, without the guard it puts on buttons.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Touchable } from './Touchable'

type TabProps = {
  title: string
  active?: boolean
  disabled?: boolean
  onPress?: () => unknown
  testID?: string
}

const { grid, margin } = Metrics

/**
 * `activeContainer` is laid over `container`, so it replaces the bottom line alone and keeps the
 * background and the shared width.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    container: {
      flex: 1,
      backgroundColor: colors.background,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    activeContainer: { borderBottomWidth: 2, borderBottomColor: colors.secondary },
    title: {
      paddingHorizontal: margin,
      paddingTop: grid * 3,
      paddingBottom: 14,
      color: colors.contentOnBackgroundAdditional,
    },
    strongTitle: { color: colors.contentOnBackground },
    disabledTitle: { color: colors.contentOnBackgroundMuted },
  })

/** One of a row of tabs, which share its width. */
export const Tab = ({ title, active = false, disabled = false, onPress, testID }: TabProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Later label styles win: a disabled tab stays muted even while `pressed`, but an active one has
  // the strong colour even when it is disabled.
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityState={{ selected: active, disabled }}
      disabled={disabled}
      hitSlop={{ top: 1 }}
      onPress={() => onPress?.()}
      testID={testID}
      style={[styles.container, active && styles.activeContainer]}
    >
      {({ pressed }) => (
        <Typography
          size={14}
          align="center"
          lineHeight="small"
          style={[
            styles.title,
            pressed && styles.strongTitle,
            disabled && styles.disabledTitle,
            active && styles.strongTitle,
          ]}
        >
          {title}
        </Typography>
      )}
    </Touchable>
  )
}
