import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Platform, ScrollView, StyleSheet } from 'react-native'
import { CoverableView } from '../../components/modal/CoverableView'
import type { Paging } from './usePagerScroll'
import { usePagerScroll } from './usePagerScroll'

type PagerProps<Name> = Paging<Name> & {
  renderPage: (name: Name, isShown: boolean) => ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
}

const styles = StyleSheet.create({
  // A browser puts a box of its own around each page.
  page: Platform.OS === 'web' ? { flex: 1 } : {},
  aside: { pointerEvents: 'none' },
})

/**
 * Pages side by side, each known by its name. It shows the one that its owner names, which may be new in the same
 * drawing. The others keep their state, but take no press or focus and aren't read out.
 */
export const Pager = <Name extends string | number>({
  renderPage,
  style,
  testID,
  ...paging
}: PagerProps<Name>) => {
  const { pages, page, swipeable = true } = paging
  const { scrollRef, width, listeners } = usePagerScroll(paging)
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
      {pages.map((name) => (
        <CoverableView
          key={name}
          collapsable={false}
          isCovered={name !== page}
          style={[styles.page, { width }, name !== page && styles.aside]}
        >
          {renderPage(name, name === page)}
        </CoverableView>
      ))}
    </ScrollView>
  )
}
