import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import type { Animated } from 'react-native'
import { StyleSheet } from 'react-native'
import type { Collection } from '@/api'
import { FadingHeader } from '@/components'
import { useTheme } from '@/theme'
import { getCollectionColors } from './collectionColors'

interface CollectionHeaderProps {
  /** Without it the header is only the way out. */
  collection?: Collection
  backgroundOpacity: Animated.AnimatedInterpolation<number>
  onBack: () => void
  onCancel?: () => void
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
})

export const CollectionHeader = ({
  collection,
  backgroundOpacity,
  onBack,
  onCancel,
}: CollectionHeaderProps) => {
  const { surface, tint, statusBarStyle } = getCollectionColors(useTheme().theme, collection)
  // The status bar follows whoever was drawn last, also a screen that lies under another.
  const isFocused = useIsFocused()
  return (
    <>
      {isFocused && <StatusBar style={statusBarStyle} />}
      <FadingHeader
        title={collection?.title}
        backgroundOpacity={backgroundOpacity}
        tintColor={tint}
        containerStyle={[styles.layer, { backgroundColor: surface }]}
        onLeftPartClick={onBack}
        rightPartText={onCancel && 'Cancel'}
        onRightPartClick={onCancel}
      />
    </>
  )
}
