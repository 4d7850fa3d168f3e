import { Image } from 'expo-image'
import { hyphenateSync } from 'hyphen/en-us'
import { Platform, StyleSheet } from 'react-native'
import { navigate } from '@/services'
import type { Story, StoryFilter, StoryScope } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { PressableScale } from '../../ui/PressableScale'

interface StoryAnnounceProps {
  story: Story
  scope: StoryScope
  query: StoryFilter
}

const { grid, isSmallDevice } = Metrics

export const tileSize = grid * (isSmallDevice ? 22 : 26)

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    tile: {
      width: tileSize,
      height: tileSize,
      justifyContent: 'flex-end',
      padding: grid * 2,
      borderRadius: 6,
      overflow: 'hidden',
      // The white text stays legible while the picture is missing.
      backgroundColor: colors.backgroundBlue,
    },
    wide: { width: tileSize * 2 },
    text: {
      fontFamily: 'Poppins_700Bold',
      lineHeight: isSmallDevice ? 14 : 16,
      color: colors.contentOnColorWhite,
    },
  })

/** The tile that opens a story, among the others of its row. */
export const StoryAnnounce = ({ story, scope, query }: StoryAnnounceProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const text = story.text ?? ''
  const picture = story.wideImage || story.image
  return (
    <PressableScale
      // The text without its soft hyphens, which a browser skips by itself.
      accessibilityLabel={Platform.OS === 'web' ? undefined : text}
      onPress={() => navigate('Root', 'StoryScreen', { storyId: story.id, scope, query })}
      style={[styles.tile, Boolean(story.wideImage) && styles.wide]}
    >
      {picture ? (
        <Image
          accessibilityLabel=""
          source={picture}
          cachePolicy="memory-disk"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <Typography
        size={isSmallDevice ? 12 : 14}
        align="center"
        numberOfLines={5}
        // Android breaks a word at a soft hyphen only then.
        android_hyphenationFrequency="normal"
        style={styles.text}
      >
        {hyphenateSync(text)}
      </Typography>
    </PressableScale>
  )
}
