/*
 * Draws the screen's title twice, large under the header and small inside it, and lets the shared
 * motion object fade from one to the other as the page scrolls. It has no state or scroll logic of
 * its own.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Heading } from '@/ui'
import { SecurityUniverseScreenMetrics } from './SecurityUniverseScreenMetrics'
import type { useSearchHeader } from './useSearchHeader'

interface UniverseTitlesProps {
  title: string
  motion: ReturnType<typeof useSearchHeader>['motion']
  /**
   * Without it both the text and the handler of the header's right part are undefined.
   */
  onCancel?: () => void
}

const { grid, margin } = Metrics
const { headerHeight, titleHeight } = SecurityUniverseScreenMetrics

/**
 * The large bar is 36 + 5 grid high: 3 grid of padding, one line of 36 and 2 grid below. Changing
 * the line height means changing titleHeight too, which also sets the snap offset.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.background },
    large: { height: titleHeight, paddingTop: grid * 3, paddingHorizontal: margin },
    largeText: { lineHeight: 36 },
    header: { height: headerHeight, justifyContent: 'center' },
    smallText: { lineHeight: 20 },
  })

/** The large title, which slides behind the header and leaves its words there. */
export const UniverseTitles = ({ title, motion, onCancel }: UniverseTitlesProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The header must come second, as its background hides the large title that moves up behind it.
  // The small title fades in over the last 10 points of that way: with the large bar's top at 5 it
  // is half visible. It is aria-hidden because the large heading already gives screen readers the
  // same words.
  return (
    <>
      <Animated.View style={[styles.bar, styles.large, motion.titleStyle]}>
        <Heading size={28} numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.largeText}>
          {title}
        </Heading>
      </Animated.View>
      <View style={[styles.bar, styles.header]}>
        <Header
          safeTop={false}
          headerTransparent
          rightPartText={onCancel && 'Cancel'}
          onRightPartClick={onCancel}
          headerTitle={
            <Animated.View aria-hidden style={motion.headerTitleStyle}>
              <Typography size={17} weight="semibold" numberOfLines={1} style={styles.smallText}>
                {title}
              </Typography>
            </Animated.View>
          }
        />
      </View>
    </>
  )
}
