import type { ImageLoadEventData } from 'expo-image'
import { Image } from 'expo-image'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  fitted: { flexShrink: 1 },
  unmeasured: { position: 'absolute', opacity: 0 },
})

/**
 * A picture of that width in its own proportions, or smaller where it would be cut off. It takes up no room until its
 * proportions are known, so use its address as the `key`.
 */
export const Illustration = ({ src, width }: { src: string; width: number }) => {
  const [ratio, setRatio] = useState<number>()
  const handleLoad = ({ source }: ImageLoadEventData) => {
    if (ratio === undefined && source.width > 0) setRatio(source.height / source.width)
  }
  return (
    <Image
      source={src}
      accessibilityLabel=""
      cachePolicy="memory-disk"
      contentFit="contain"
      transition={150}
      onLoad={handleLoad}
      // A phone loads nothing into a view without a size.
      style={[
        { width, height: width * (ratio ?? 1) },
        ratio === undefined ? styles.unmeasured : styles.fitted,
      ]}
    />
  )
}
