/*
 * Shows the theme's icons and pictures as walls of small labelled tiles. The sets are nested
 * objects, so they are first flattened by walking down until an object has a drawing, with the
 * keys on the way joined by dots; a drawing under small and then up gets the path small.up. The
 * template sets are shown in either theme, the others in the variant that fits it.
 */
import { StyleSheet, View } from 'react-native'
import type { PictureSource } from '@/theme'
import {
  IconsDark,
  IconsLight,
  Metrics,
  PictureDark,
  PictureLight,
  PictureView,
  TemplateIcons,
  TemplatePictures,
  Typography,
  useTheme,
} from '@/theme'
import { Group } from './Group'

const { grid } = Metrics

const styles = StyleSheet.create({
  wall: { flexDirection: 'row', flexWrap: 'wrap', gap: grid * 2 },
  tile: { width: grid * 19, alignItems: 'center', gap: grid },
  name: { width: '100%' },
})

/**
 * Stays below the tile's width of 19 grid units, so a drawing never fills its tile from side to
 * side.
 */
const largest = grid * 16

/** Every drawing of a set with the keys that lead to it. */
const collect = (pictures: object, path: string[] = []): [string, PictureSource][] =>
  Object.entries(pictures).flatMap(([key, value]) =>
    'drawing' in value ? [[[...path, key].join('.'), value]] : collect(value, [...path, key]),
  )

const Wall = ({ pictures }: { pictures: object }) => (
  <View style={styles.wall}>
    {collect(pictures).map(([path, source]) => {
      // Shrinks by the longer side and never enlarges. A source of 32 by 8 grid units gets 16 / 32
      // = 0.5 and is drawn at 16 by 4; one of 4 by 4 keeps its size.
      const scale = Math.min(1, largest / Math.max(source.width, source.height))
      return (
        <View key={path} style={styles.tile}>
          <PictureView
            source={source}
            contentFit="contain"
            style={{ width: source.width * scale, height: source.height * scale }}
          />
          <Typography size={9} lineHeight="small" align="center" numberOfLines={2} style={styles.name}>
            {path.split('.').slice(-2).join(' ')}
          </Typography>
        </View>
      )
    })}
  </View>
)

export const PictureStates = () => {
  const { isDark } = useTheme().theme
  return (
    <>
      <Group title="Icons by size">
        <Wall pictures={TemplateIcons} />
        <Wall pictures={isDark ? IconsDark : IconsLight} />
      </Group>
      <Group title="Pictures">
        <Wall pictures={TemplatePictures} />
        <Wall pictures={isDark ? PictureDark : PictureLight} />
      </Group>
    </>
  )
}
