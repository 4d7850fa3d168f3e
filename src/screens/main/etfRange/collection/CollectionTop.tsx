import { Image } from 'expo-image'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Collection } from '@/api'
import { Metrics, Typography, useTheme } from '@/theme'
import { Heading, TextLink } from '@/ui'
import { CollectionDescription } from './CollectionDescription'
import { getCollectionColors } from './collectionColors'

interface CollectionTopProps {
  collection: Collection
  contentOpacity: Animated.AnimatedInterpolation<number>
  onPressFullRange: () => void
}

const { grid, margin, headerHeight } = Metrics

const styles = StyleSheet.create({
  coloured: { paddingBottom: grid * 6 },
  banner: { height: grid * 16, justifyContent: 'center', marginHorizontal: margin },
  bannerPicture: { height: grid * 20 },
  titleRow: {
    minHeight: grid * 22,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: grid * 8,
    marginHorizontal: margin,
  },
  title: { flex: 1 },
  logo: { width: grid * 12, height: grid * 12 },
  information: { marginTop: grid * 8, marginHorizontal: margin, gap: margin },
})

/** The coloured top of a collection's page, and what the collection says about itself. */
export const CollectionTop = ({ collection, contentOpacity, onPressFullRange }: CollectionTopProps) => {
  const { title, subtitle, description, style, background_color, background_logo, logo } = collection
  const { surface, tint } = getCollectionColors(useTheme().theme, collection)
  const { top } = useSafeAreaInsets()
  const isFeaturedPartner = subtitle === 'Partner page'
  const isColoured = style !== 'background' || Boolean(background_color)
  return (
    <>
      <View
        style={[{ paddingTop: headerHeight + top, backgroundColor: surface }, isColoured && styles.coloured]}
      >
        <Animated.View
          style={[background_logo ? styles.banner : styles.titleRow, { opacity: contentOpacity }]}
        >
          {background_logo ? (
            <Image
              accessibilityLabel=""
              source={background_logo}
              contentFit="cover"
              style={styles.bannerPicture}
            />
          ) : (
            <>
              <Heading size={32} style={[styles.title, { color: tint }]}>
                {title}
              </Heading>
              {Boolean(logo) && (
                <Image accessibilityLabel="" source={logo} contentFit="contain" style={styles.logo} />
              )}
            </>
          )}
        </Animated.View>
      </View>
      {Boolean(background_logo || description || isFeaturedPartner) && (
        <View style={styles.information}>
          {Boolean(background_logo) && (
            <Heading size={32} numberOfLines={3}>
              {title}
            </Heading>
          )}
          {description && <CollectionDescription description={description} />}
          {isFeaturedPartner && (
            <Typography size={14}>
              The educational content on this page, such as webinars and videos, is co-created as part of a
              paid partnership. It is neither investment advice nor a personal recommendation. You can also{' '}
              <TextLink onPress={onPressFullRange}>view our full range</TextLink> of ETFs.
            </Typography>
          )}
        </View>
      )}
    </>
  )
}
