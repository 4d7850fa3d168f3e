import { NavigationContext } from '@react-navigation/native'
import { useContext } from 'react'
import type { ScrollView } from 'react-native'
import { AnchorContext } from './AnchorProvider'
import type { ScrollTarget } from './createAnchors'

/** The scrolling page of that name: whoever names it reaches the same one. */
export const useAnchorProvider = (name: string) => {
  const anchors = useContext(AnchorContext)
  const navigation = useContext(NavigationContext)
  return {
    /** For the page's `ref`. */
    scrollableRef: (view: ScrollView | null) =>
      view ? anchors.attach({ name, view, isInFront: () => navigation?.isFocused() ?? true }) : undefined,
    handleScrollableLayout: () => anchors.checkAll(name),
    handleScroll: () => anchors.checkAll(name),
    scrollToAnchor: (target: ScrollTarget) => {
      anchors.scrollTo(name, target)
    },
  }
}
