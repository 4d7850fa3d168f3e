import type { ComponentProps } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native'
import type { RefreshControl as phone } from './RefreshControl'

const styles = StyleSheet.create({
  button: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: 'Roboto_400Regular', fontSize: 14 },
  pressed: { opacity: 0.5 },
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
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Refresh"
        aria-busy={refreshing}
        disabled={refreshing}
        onPress={() => onRefresh?.()}
        style={[
          styles.button,
          progressViewOffset > 0 && {
            zIndex: 1,
            marginTop: progressViewOffset,
            marginBottom: -progressViewOffset,
            backgroundColor: progressBackgroundColor,
          },
        ]}
        testID="refresh"
      >
        {({ pressed }) =>
          refreshing ? (
            <ActivityIndicator size="small" color={tintColor} />
          ) : (
            <Text style={[styles.title, { color: tintColor }, pressed && styles.pressed]}>Refresh</Text>
          )
        }
      </Pressable>
    )}
    {children}
  </View>
)
