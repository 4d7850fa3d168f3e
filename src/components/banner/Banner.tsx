/*
 * Draws a collection's tile, with the icon on top and the title and subtitle pushed to the bottom
 * by an automatic margin. getContentColors turns the style name and the optional own colour into
 * the card's surface and one text colour, which title, subtitle and label share.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Collection } from '@/api'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card } from '../../ui/Card'
import { CollectionIcon } from './CollectionIcon'
import { getContentColors } from './contentStyles'

interface BannerProps {
  title: string
  subtitle?: string
  /** In the top right corner. */
  label?: string
  icon?: string
  iconDarkTheme?: string
  contentStyle?: Collection['style']
  backgroundColor?: string
  /**
   * An empty string is passed on as undefined, so it counts as no image.
   */
  backgroundImage?: string
  borderRadius?: number
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

const { margin } = Metrics

/**
 * The label is positioned absolutely and takes no room from the texts. The height is a minimum, so
 * long texts can make the tile taller.
 */
const styles = StyleSheet.create({
  tile: { flex: 1 },
  content: { minHeight: 144, padding: margin },
  texts: { marginTop: 'auto' },
  label: { position: 'absolute', top: margin, right: margin },
})

/** A tall, coloured tile that shares its row with others. */
export const Banner = ({
  title,
  subtitle,
  label,
  icon,
  iconDarkTheme,
  contentStyle = 'background',
  backgroundColor,
  backgroundImage,
  borderRadius = 10,
  onPress,
  style,
  testID,
}: BannerProps) => {
  // With the style "accent" and a backgroundColor, the surface is that colour while the texts keep
  // contentOnColorWhite, so an own colour must be readable under the style's text.
  const { surface, text: color } = getContentColors(useTheme().theme, contentStyle, backgroundColor)
  return (
    <Card
      borderWidth={0}
      borderRadius={borderRadius}
      backgroundColor={surface}
      backgroundImage={backgroundImage || undefined}
      onPress={onPress}
      style={[styles.tile, style]}
      testID={testID}
    >
      <View style={styles.content}>
        <CollectionIcon icon={icon} iconDarkTheme={iconDarkTheme} size={24} />
        <View style={styles.texts}>
          <Typography size={18} weight="semibold" lineHeight="small" numberOfLines={3} style={{ color }}>
            {title}
          </Typography>
          {Boolean(subtitle) && (
            <Typography size={12} style={{ color }}>
              {subtitle}
            </Typography>
          )}
        </View>
        {Boolean(label) && (
          <Typography size={12} style={[styles.label, { color }]}>
            {label}
          </Typography>
        )}
      </View>
    </Card>
  )
}
