import type { ImageProps } from 'expo-image'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { PictureSource } from '@/theme'
import { PictureView, Shadow, useTheme } from '@/theme'
import { PressableScale } from './PressableScale'
import { unannounced } from './unannounced'

type CardProps = {
  children?: ReactNode
  /** Of the pressable around the card. */
  style?: StyleProp<ViewStyle>
  /** Of the surface that the children stand on. */
  contentStyle?: StyleProp<ViewStyle>
  onPress?: () => unknown
  disabled?: boolean
  testID?: string
  accessibilityLabel?: string
  /** Whether there are buttons inside. One of them must do what a press on the card does: see `unannounced`. */
  holdsButtons?: boolean
  hasShadow?: boolean
  borderColor?: string
  borderRadius?: number
  borderWidth?: number
  backgroundColor?: string
  backgroundImage?: PictureSource | ImageProps['source']
}

const styles = StyleSheet.create({
  surface: { flexGrow: 1 },
  contentDefault: { flexGrow: 1, overflow: 'hidden' },
})

const Background = ({ source }: { source: NonNullable<CardProps['backgroundImage']> }) =>
  typeof source === 'object' && 'drawing' in source ? (
    <PictureView source={source} style={StyleSheet.absoluteFill} />
  ) : (
    <Image accessibilityLabel="" source={source} style={StyleSheet.absoluteFill} />
  )

export const Card = ({
  children,
  style,
  contentStyle,
  onPress,
  disabled = false,
  testID,
  accessibilityLabel,
  holdsButtons = false,
  hasShadow = true,
  borderColor,
  borderRadius = 10,
  borderWidth = 2,
  backgroundColor,
  backgroundImage,
}: CardProps) => {
  const { cardBackground } = useTheme().theme.colors
  const border = { borderWidth, borderRadius, borderColor: borderColor ?? cardBackground }
  return (
    <PressableScale
      style={style}
      onPress={onPress}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      {...(holdsButtons && unannounced)}
    >
      <Shadow
        hidden={!hasShadow}
        style={[styles.surface, { borderRadius, backgroundColor: backgroundColor ?? cardBackground }]}
      >
        <View style={[styles.contentDefault, contentStyle, border]}>
          {backgroundImage && <Background source={backgroundImage} />}
          {children}
        </View>
      </Shadow>
    </PressableScale>
  )
}
