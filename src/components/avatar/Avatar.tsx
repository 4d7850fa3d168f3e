/*
 * Fills a circle with the client's picture, else with initials, else with an icon. The picture
 * belongs to the client and the names to the owner contact, which are read by two separate
 * selectors. The circle becomes a button only when `onPress` is given.
 */
import { Image } from 'expo-image'
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getClient, getOwner } from '@/store'
import { Typography, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'
import { useAvatarStyles } from './useAvatarStyles'

interface AvatarProps {
  size?: 'icon' | 'small' | 'big'
  onPress?: () => void
  /** Names the button around it: the initials are a picture, not its words. */
  label?: string
  style?: StyleProp<ViewStyle>
}

/**
 * `size` also forms the key `${size}AvatarStyles` below, so a new size needs an entry here and in
 * `useAvatarStyles`.
 */
const textSizes = { icon: 9, small: 14, big: 32 }

/**
 * Spreading splits by code point, so a first character made of two UTF-16 units is not cut in
 * half. Null, undefined and an empty name give an empty string.
 */
const getInitial = (name: string | null | undefined) => [...(name ?? '')][0] ?? ''

/** The client's picture or, without one, initials. */
export const Avatar = ({ size = 'small', onPress, label, style }: AvatarProps) => {
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  const { baseStyles, ...sizes } = useAvatarStyles()
  const { avatar } = useAppSelector(getClient)
  const owner = useAppSelector(getOwner)
  const styles = sizes[`${size}AvatarStyles`]
  // `!= null` also rules out undefined, and so a missing owner. One name is enough for initials.
  const hasName = owner?.first_name != null || owner?.last_name != null

  const content = avatar ? (
    <Image
      accessibilityLabel=""
      source={avatar}
      contentFit="cover"
      cachePolicy="memory-disk"
      style={baseStyles.picture}
    />
  ) : hasName ? (
    <Typography
      size={textSizes[size]}
      weight="semibold"
      lineHeight="small"
      align="center"
      // The circle keeps its size.
      maxFontSizeMultiplier={1.2}
      style={baseStyles.initials}
    >
      {getInitial(owner?.first_name) + getInitial(owner?.last_name)}
    </Typography>
  ) : (
    <Icon size={24} source="userProfile" tintColor={contentOnBackgroundAdditional} style={styles.icon} />
  )
  // `style` comes last, so the caller's values win over the circle's own.
  const circle = (
    <View
      role={label ? 'img' : undefined}
      accessibilityLabel={label}
      style={[baseStyles.circle, styles.circle, style]}
    >
      {content}
    </View>
  )
  if (!onPress) return circle
  return (
    <Touchable hitSlop={2} onPress={onPress}>
      {circle}
    </Touchable>
  )
}
