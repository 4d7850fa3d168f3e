import type { ReactNode } from 'react'
import type { Insets, PressableProps, StyleProp, ViewStyle } from 'react-native'
import { Platform, Pressable, StyleSheet, View } from 'react-native'
import { activity, scenes } from '@/device'
import type { Burst } from './useSinglePress'
import { useSinglePress } from './useSinglePress'

export type TouchableProps = Omit<PressableProps, 'children' | 'hitSlop' | 'onPress' | 'style'> & {
  children?: ReactNode | ((state: { pressed: boolean }) => ReactNode)
  /** How far beyond its edges it can be hit; 44 points in all are the least a thumb needs. */
  hitSlop?: number | Insets
  onPress?: (() => unknown) | null
  burst?: Burst
  /** Can be as wide as the screen: a hurried second tap lands anywhere along it, on whatever has come since. */
  isWide?: boolean
  style?: StyleProp<ViewStyle>
}

const getInsets = (slop: number | Insets) =>
  typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop

const styles = StyleSheet.create({ pressed: { opacity: 0.7 }, beyond: { position: 'absolute' } })

/**
 * What every press target needs: a role, a visible press, a hit area (browsers ignore `hitSlop`), and no double press.
 * A choice, such as a tab or a switch, takes each press: it can be changed again before the last change is saved.
 */
export const Touchable = ({
  children,
  hitSlop,
  burst,
  isWide = false,
  onAccessibilityAction,
  onPress,
  style,
  ...rest
}: TouchableProps) => {
  const pressOnce = useSinglePress(onPress, burst)
  const press = () => {
    if (isWide) scenes.widen()
    return pressOnce()
  }
  const { accessibilityRole = 'button' } = rest
  const isChoice = accessibilityRole !== 'button' && accessibilityRole !== 'link'
  const { top = 0, right = 0, bottom = 0, left = 0 } = getInsets(hitSlop ?? 0)
  const hasRipple = Platform.OS === 'android' && rest.android_ripple
  // Browsers read the state by these names only.
  const { busy, checked, disabled, expanded, selected } = rest.accessibilityState ?? {}
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={busy}
      aria-checked={checked}
      aria-disabled={disabled}
      aria-expanded={expanded}
      aria-selected={selected}
      {...rest}
      hitSlop={hitSlop}
      onPress={onPress && !isChoice ? press : onPress}
      onAccessibilityAction={onAccessibilityAction && activity.guard(onAccessibilityAction)}
      style={({ pressed }) => [style, pressed && !hasRipple && styles.pressed]}
    >
      {(state) => (
        <>
          {Platform.OS === 'web' && hitSlop !== undefined && (
            <View style={[styles.beyond, { top: -top, right: -right, bottom: -bottom, left: -left }]} />
          )}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  )
}
