/*
 * Stacks a picture and a caption inside one PressableScale, which alone gets onPress; the Card is
 * given none, so it doesn't become a second control.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Card } from '../../ui/Card'
import { PressableScale } from '../../ui/PressableScale'

interface BannerLogoProps {
  title: string
  backgroundImage?: string
  borderRadius?: number
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

/**
 * The card has no children to give it a height, so the picture needs a fixed one. The caption is
 * cut after three lines.
 */
const styles = StyleSheet.create({
  picture: { height: 104 },
  caption: { marginTop: grid * 3, marginHorizontal: grid * 2 },
})

/** A partner's picture over its name: one control, wherever it is pressed. */
export const BannerLogo = ({
  title,
  backgroundImage,
  borderRadius = 10,
  onPress,
  style,
}: BannerLogoProps) => (
  <PressableScale onPress={onPress} style={style}>
    <Card
      borderWidth={0}
      borderRadius={borderRadius}
      backgroundImage={backgroundImage || undefined}
      style={styles.picture}
    />
    <Typography size={14} lineHeight="small" numberOfLines={3} style={styles.caption}>
      {title}
    </Typography>
  </PressableScale>
)
