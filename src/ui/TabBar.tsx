/*
 * Lays out the navigator's routes as a floating row of icons in a pill. A press is first emitted
 * as `tabPress`, and the bar navigates only afterwards, if the tab is not selected and no listener
 * has prevented it. The selection is read from `state`, so the icons change once the navigator has
 * moved.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, Shadow, useStyleSheet } from '@/theme'
import { TabBarIcon } from './TabBarIcon'
import { Touchable } from './Touchable'

const { grid, margin } = Metrics

/**
 * The container is out of the layout flow, so screens get no room kept free for it and must leave
 * space at their own end. It spans the full width, and `box-none` lets touches beside the pill
 * through to the screen.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    container: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
    pill: {
      flexDirection: 'row',
      justifyContent: 'center',
      borderRadius: 26,
      paddingHorizontal: grid * 3,
      backgroundColor: colors.background,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.border,
    },
    tab: { padding: grid * 3, marginHorizontal: grid * 3 },
  })

/** Floats over the bottom of the main tabs. */
export const TabBar = ({
  state,
  descriptors,
  navigation,
}: Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'>) => {
  const styles = useStyleSheet(styleSheetCreator)
  // A device without a bottom inset reports 0, and `||` then falls back to `margin`; an inset of
  // 34 is used as it is.
  const { bottom } = useSafeAreaInsets()
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.container, { paddingBottom: bottom || margin }]}
      pointerEvents="box-none"
    >
      <Shadow style={styles.pill}>
        {state.routes.map((route, index) => {
          // `tabBarLabel` is not shown as text: `TabBarIcon` builds the path of the picture from
          // it. Changing or translating the label therefore changes which picture is looked up.
          const options = descriptors[route.key]?.options
          const selected = index === state.index
          const handlePress = () => {
            // A screen may cancel the press. The selected tab's screen scrolls to its top when it hears of one.
            const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
            // The event has to be emitted before this check, or the selected tab's screen would
            // never hear of its press.
            if (!selected && !event.defaultPrevented) navigation.navigate(route.name)
          }
          return (
            <Touchable
              key={route.name}
              accessibilityRole="tab"
              accessibilityState={{ selected }}
              accessibilityLabel={options?.tabBarAccessibilityLabel}
              testID={options?.tabBarButtonTestID}
              onPress={handlePress}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={styles.tab}
            >
              <TabBarIcon name={String(options?.tabBarLabel ?? route.name)} focused={selected} />
            </Touchable>
          )
        })}
      </Shadow>
    </View>
  )
}
