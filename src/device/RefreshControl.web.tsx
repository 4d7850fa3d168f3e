import type { ComponentProps, ReactElement } from 'react'
import { cloneElement } from 'react'
import type { ViewProps } from 'react-native'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import type { RefreshControl as phone } from './RefreshControl'

// The strip is lower than a finger needs, so the button reaches over the empty top of the page.
const height = 44
const stripHeight = 28

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  strip: { height: stripHeight, zIndex: 1, alignItems: 'center' },
  button: { width: height, height },
  icon: { height: stripHeight, alignItems: 'center', justifyContent: 'center', opacity: 0.5 },
  pressed: { opacity: 1 },
})

type Props = ComponentProps<typeof phone>

const RefreshButton = ({ refreshing, onRefresh, tintColor, progressViewOffset = 0 }: Props) => (
  <View pointerEvents="box-none" style={[styles.strip, { top: progressViewOffset }]}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Refresh"
      aria-busy={refreshing}
      disabled={refreshing}
      onPress={() => onRefresh?.()}
      style={styles.button}
      testID="refresh"
    >
      {({ pressed }) => (
        <View style={[styles.icon, pressed && styles.pressed]}>
          {refreshing ? (
            <ActivityIndicator size="small" color={tintColor} />
          ) : (
            <Svg width={20} height={20} viewBox="0 0 24 24" color={tintColor}>
              <Path
                d="M20 12a8 8 0 1 1-2.6-5.9L20 8.5M20 4v4.5h-4.5"
                fill="none"
                stroke="currentColor"
                strokeWidth={1.75}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Svg>
          )}
        </View>
      )}
    </Pressable>
  </View>
)

/**
 * A mouse can't pull a list: a button at its top does the same, and scrolls away with it. With an offset, the
 * height of a header that lies over the list, the button stands under that header.
 */
export const RefreshControl: typeof phone = ({ children, enabled = true, ...rest }: Props) => {
  // React Native passes the scroll view itself as the child. Its child is the page, in which anchors are measured.
  const scrollView = children as ReactElement<{ children: ReactElement<ViewProps> }>
  const page = scrollView.props.children
  const content = (
    <>
      {enabled && <RefreshButton {...rest} />}
      <View style={page.props.style}>{page.props.children}</View>
    </>
  )
  return cloneElement(scrollView, undefined, cloneElement(page, { style: styles.page }, content))
}
