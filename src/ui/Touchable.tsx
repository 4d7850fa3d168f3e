import type { ReactNode, Ref } from 'react'
import type { Insets, PressableProps, StyleProp, ViewStyle } from 'react-native'
import { Platform, Pressable, StyleSheet, View } from 'react-native'
import { activity, widePress } from '@/device'
import { tellBusy } from './tellBusy'
import { faded, useShownPress } from './useShownPress'
import type { Burst } from './useSinglePress'

export type TouchableProps = Omit<PressableProps, 'children' | 'hitSlop' | 'onPress' | 'style'> & {
  ref?: Ref<View>
  children?: ReactNode | ((state: { pressed: boolean }) => ReactNode)
  /** How far beyond its edges it can be hit; 44 points in all are the least a thumb needs. */
  hitSlop?: number | Insets
  onPress?: (() => unknown) | null
  burst?: Burst
  /** Stands in place of the children while a press waits for its answer. Without it they fade. */
  waitingSign?: ReactNode
  /**
   * A hurried second tap can land anywhere along it, on whatever has come since. False for what stands beside others
   * that may be pressed right after it, such as a tab.
   */
  isWide?: boolean
  style?: StyleProp<ViewStyle>
}

const getInsets = (slop: number | Insets) =>
  typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop

// iOS has no role for a tab or for an entry of a menu: there they would be read as plain text.
const isUnknownRole = (role: PressableProps['accessibilityRole']) =>
  Platform.OS === 'ios' && (role === 'tab' || role === 'menuitem')

const styles = StyleSheet.create({
  // A browser lets a press on a disabled button through to what lies behind.
  solid: { pointerEvents: 'auto' },
  pressed: { opacity: 0.7 },
  beyond: { position: 'absolute' },
})

/**
 * What every press target needs: a role, a visible press, a hit area (browsers ignore `hitSlop`), and no double press.
 * A choice, such as a tab or a switch, takes each press: it can be changed again before the last change is saved.
 */
export const Touchable = ({
  accessibilityState = {},
  children,
  hitSlop,
  burst,
  isWide,
  onAccessibilityAction,
  onPress,
  style,
  waitingSign,
  ...rest
}: TouchableProps) => {
  const { press, isRunning, isWaiting } = useShownPress(onPress, burst)
  const { accessibilityRole = 'button' } = rest
  const isChoice = accessibilityRole !== 'button' && accessibilityRole !== 'link'
  const { top = 0, right = 0, bottom = 0, left = 0 } = getInsets(hitSlop ?? 0)
  const hasRipple = Platform.OS === 'android' && rest.android_ripple
  const { busy, checked, disabled, expanded, selected } = accessibilityState
  // Nothing is added to a choice: Android may then not tell that another one has been made.
  const isBusyTold = !isChoice || busy !== undefined
  // Whoever says so draws it as well, and what has a sign of its own is never pale beside it.
  const needsSign = !waitingSign && !busy && !disabled
  const drawContent = (state: { pressed: boolean }) => {
    if (isWaiting && waitingSign) return waitingSign
    return typeof children === 'function' ? children(state) : children
  }
  return (
    <Pressable
      accessibilityRole="button"
      // Browsers read the state by these names only.
      aria-busy={isBusyTold ? tellBusy(isWaiting || busy, rest.accessibilityLabel) : undefined}
      aria-checked={checked}
      aria-disabled={disabled}
      aria-expanded={expanded}
      aria-selected={selected}
      {...rest}
      {...(isUnknownRole(accessibilityRole) && { accessibilityRole: 'button' })}
      hitSlop={hitSlop}
      {...((isWide ?? accessibilityRole !== 'tab') && widePress)}
      onPress={onPress && !isChoice ? press : onPress}
      onAccessibilityAction={onAccessibilityAction && activity.guard(onAccessibilityAction)}
      style={({ pressed }) => [
        rest.disabled && styles.solid,
        style,
        (pressed || (isRunning && needsSign)) && !hasRipple && styles.pressed,
        isWaiting && needsSign && faded,
      ]}
    >
      {(state) => (
        <>
          {Platform.OS === 'web' && hitSlop !== undefined && (
            <View style={[styles.beyond, { top: -top, right: -right, bottom: -bottom, left: -left }]} />
          )}
          {drawContent(state)}
        </>
      )}
    </Pressable>
  )
}
