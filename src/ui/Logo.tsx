import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { SmallImage } from '@/device'
import { session } from '@/services'
import { getPicture, LightTheme, PictureView } from '@/theme'

type LogoProps = {
  uri?: string | null
  /** Whose it is, for screen readers. They pass over one without a name. */
  name?: string
  size: number
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ box: { borderRadius: 6, overflow: 'hidden' } })

/** The addresses that the cache holds by now. A long list shows the same few again and again. */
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
