import { Image } from 'expo-image'
import { useTheme } from '@/theme'

type CollectionIconProps = { icon?: string; iconDarkTheme?: string; size: number }

/** A collection's small picture for the current look; nothing when it has none. */
export const CollectionIcon = ({ icon, iconDarkTheme, size }: CollectionIconProps) => {
  const { isDark } = useTheme().theme
  const source = (isDark && iconDarkTheme) || icon
  if (!source) return null
  return (
    <Image
      accessibilityLabel=""
      source={source}
      contentFit="contain"
      cachePolicy="memory-disk"
      style={{ width: size, height: size }}
    />
  )
}
