import type { ComponentProps } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import type { RefreshControl as phone } from './RefreshControl'

// The button reaches over the empty top of the page: it takes less room than a finger needs.
const height = 44
const stripHeight = 28

const styles = StyleSheet.create({
  strip: { height: stripHeight, zIndex: 1, alignItems: 'center' },
  button: { width: height, height },
  icon: { height: stripHeight, alignItems: 'center', justifyContent: 'center', opacity: 0.5 },
  pressed: { opacity: 1 },
})

/**
 * A mouse can't pull a list: a button above it does the same. The scroll view hands itself in as the child. With an
 * offset, the height of a header that lies over the list, the button stands under that header and the list begins
 * behind both.
 */
export const RefreshControl: typeof phone = ({
  children,
  style,
  refreshing,
  onRefresh,
  tintColor,
  progressViewOffset = 0,
  progressBackgroundColor,
  enabled = true,
}: ComponentProps<typeof phone>) => (
  <View style={style}>
    {enabled && (
      <View
        style={[
          styles.strip,
          progressViewOffset > 0 && {
            marginTop: progressViewOffset,
            marginBottom: -progressViewOffset,
            backgroundColor: progressBackgroundColor,
          },
        ]}
      >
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
    )}
    {children}
  </View>
)
