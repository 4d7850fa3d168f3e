/*
 * Draws one choice as a card with texts on the left and a picture on the right. The whole card
 * takes the press and the component keeps no state, so what a choice means is up to the onPress it
 * is given.
 */
import { StyleSheet, View } from 'react-native'
import type { PicturePath, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card, Picture } from '@/ui'

interface MethodCardProps {
  title: string
  text: string
  picture: PicturePath
  /**
   * Puts the badge above the title; when left out it counts as false and no badge is drawn.
   */
  isRecommended?: boolean
  onPress: () => void
}

const { grid, margin } = Metrics

/**
 * The texts take the room that the fixed square of the picture leaves, so a long text wraps
 * instead of pushing the picture out. The badge's alignSelf keeps it as wide as its word, not as
 * wide as the column.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', alignItems: 'center', padding: margin, gap: grid * 3 },
    texts: { flex: 1, gap: grid * 2 },
    badge: {
      alignSelf: 'flex-start',
      paddingHorizontal: grid * 2,
      paddingVertical: grid,
      borderRadius: grid,
      backgroundColor: colors.primary,
    },
    badgeText: { color: colors.contentOnColorWhite },
    text: { color: colors.contentOnBackgroundAdditional },
    picture: { width: grid * 22, height: grid * 22 },
  })

export const MethodCard = ({ title, text, picture, isRecommended = false, onPress }: MethodCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Card contentStyle={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        {isRecommended && (
          <View style={styles.badge}>
            <Typography size={12} weight="semibold" lineHeight="small" style={styles.badgeText}>
              Recommended
            </Typography>
          </View>
        )}
        <Typography size={18} weight="semibold" lineHeight="small">
          {title}
        </Typography>
        <Typography size={14} style={styles.text}>
          {text}
        </Typography>
      </View>
      <Picture source={picture} contentFit="contain" style={styles.picture} />
    </Card>
  )
}
