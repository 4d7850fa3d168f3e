import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Platform, ScrollView, StyleSheet } from 'react-native'
import { useScene } from '@/device'
import { CoverableView } from '../../components/modal/CoverableView'
import type { Paging } from './usePagerScroll'
import { usePagerScroll } from './usePagerScroll'

type PagerProps<Name> = Paging<Name> & {
  /** The last page that a swipe can reach. Those behind it keep their state. */
  reach?: Name
  renderPage: (name: Name, isShown: boolean) => ReactNode
  /**
   * Pages that only want to be looked at: hurried taps turn further ones, and Android has the swipe, too. By default such
   * taps are ignored, as they could answer an unseen page.
   */
  isForLeafing?: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
}

const styles = StyleSheet.create({
  // A browser puts a box of its own around each page.
  page: Platform.OS === 'web' ? { flex: 1 } : {},
  aside: { pointerEvents: 'none' },
  beyond: { display: 'none' },
})

/**
 * Pages side by side, each known by its name. It shows the one that its owner names, which may be new in the same
 * drawing. The others keep their state, but take no press or focus and aren't read out.
 */
export const Pager = <Name extends string | number>({
  reach,
  renderPage,
  isForLeafing = false,
  style,
  testID,
  ...paging
}: PagerProps<Name>) => {
  const { pages, page } = paging
  // Android's would take each finger that goes a little sideways, also one that scrolls the page or drags a slider.
  const swipeable = paging.swipeable !== false && (Platform.OS !== 'android' || isForLeafing)
  useScene(isForLeafing || page)
  const { scrollRef, width, listeners } = usePagerScroll({ ...paging, swipeable })
  const last = reach === undefined ? pages.length : pages.indexOf(reach)
  return (
    <ScrollView
      ref={scrollRef}
      testID={testID}
      horizontal
      pagingEnabled
      bounces={false}
      scrollEnabled={swipeable}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={style}
      {...listeners}
    >
      {pages.map((name, place) => (
        <CoverableView
          key={name}
          isCovered={name !== page}
          style={[styles.page, { width }, name !== page && styles.aside, place > last && styles.beyond]}
        >
          {renderPage(name, name === page)}
        </CoverableView>
      ))}
    </ScrollView>
  )
}
