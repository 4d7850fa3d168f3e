import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, Platform } from 'react-native'
import type { SearchFieldHandle } from '@/fields'
import { useTimedValue } from '@/ui'
import { SecurityUniverseScreenMetrics } from './SecurityUniverseScreenMetrics'

const { headerHeight, titleHeight, searchBarTop, headerTitleTop } = SecurityUniverseScreenMetrics

const follow = (value: Animated.AnimatedInterpolation<number>, inputRange: number[], outputRange: number[]) =>
  value.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })

/** All movements follow two animated values: the page's offset, and the shift of the search. */
const createMotion = (shift: Animated.Value) => {
  const scrollY = new Animated.Value(0)
  const scrolledTop = follow(scrollY, [0, titleHeight], [searchBarTop, headerHeight])
  const searchTop = follow(Animated.add(scrolledTop, shift), [0, searchBarTop], [0, searchBarTop])
  const titleTop = Animated.subtract<number>(searchTop, titleHeight)
  return {
    handleScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: Platform.OS !== 'web',
    }),
    searchStyle: { transform: [{ translateY: searchTop }] },
    titleStyle: {
      opacity: follow(titleTop, [0, headerHeight], [0, 1]),
      transform: [{ translateY: titleTop }],
    },
    headerTitleStyle: { opacity: follow(titleTop, [0, headerTitleTop], [1, 0]) },
    securityListStyle: {
      // The discovery is hidden once the results cover it, so that it isn't painted under them.
      opacity: follow(shift, [-searchBarTop, 1 - searchBarTop], [0, 1]),
      transform: [{ translateY: shift }],
    },
  }
}

/** The title that collapses, and the search that rises over it. Only "Cancel" ends the search mode. */
export const useSearchHeader = ({ hasSearch }: { hasSearch: boolean }) => {
  const [searchMode, setSearchMode] = useState(hasSearch)
  if (hasSearch && !searchMode) setSearchMode(true)

  const shift = useTimedValue(searchMode ? -searchBarTop : 0, { duration: 250 })
  const [motion] = useState(() => createMotion(shift))

  // The search field takes the keyboard once for each search, and not while the list lies under another screen.
  const searchFieldRef = useRef<SearchFieldHandle>(null)
  const isFocused = useIsFocused()
  const hasTakenKeyboard = useRef(false)
  useEffect(() => {
    if (!searchMode) hasTakenKeyboard.current = false
    else if (isFocused && !hasTakenKeyboard.current) {
      hasTakenKeyboard.current = true
      searchFieldRef.current?.focus()
    }
  }, [searchMode, isFocused])

  return { motion, searchFieldRef, searchMode, setSearchMode }
}
