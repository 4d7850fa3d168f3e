import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { SmallImage } from '@/device'
import { session } from '@/services'
import { getPicture, LightTheme, PictureView } from '@/theme'

type LogoProps = {
  uri?: string | null
  /** The owner's name, for screen readers, which skip a logo without one. */
  name?: string
  size: number
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ box: { borderRadius: 6, overflow: 'hidden' } })

/** Addresses that have loaded once: long lists repeat a few logos, which then need no neutral picture first. */
const cached = new Set<string>()
session.onEnd(() => cached.clear())

/** The picture of a bank or a provider of ETFs; a neutral one until it has loaded. */
export const Logo = ({ uri, name, size, style }: LogoProps) => {
  const [loaded, setLoaded] = useState(() => (uri && cached.has(uri) ? uri : undefined))
  const handleLoad = (address: string) => {
    cached.add(address)
    setLoaded(address)
  }
  return (
    <View style={[styles.box, { width: size, height: size }, style]}>
      {(!uri || loaded !== uri) && (
        <PictureView
          source={getPicture('components.logo.emptyLogo', LightTheme)}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
      {uri ? (
        <SmallImage
          uri={uri}
          label={name ? `${name} logo` : ''}
          size={size}
          onLoad={() => handleLoad(uri)}
          onError={() => setLoaded(undefined)}
        />
      ) : null}
    </View>
  )
}
