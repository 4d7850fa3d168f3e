import type { ReactNode } from 'react'
import { useContext, useEffect, useLayoutEffect, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { AnchorContext } from './AnchorProvider'
import type { AnchorEntry } from './createAnchors'
import { ScrollContext } from './ScrollContext'

type AnchorProps = {
  /** Unique within its page. */
  name: string
  children?: ReactNode
  /** How many points of its height must show for the anchor to count as in view. */
  treshold?: number
  onVisibilityChange?: (isVisible: boolean) => void
  style?: StyleProp<ViewStyle>
}

/** A place that its page can be scrolled to. */
export const Anchor = ({ name, children, treshold = 1, onVisibilityChange, style }: AnchorProps) => {
  const anchors = useContext(AnchorContext)
  const scroll = useContext(ScrollContext)
  const view = useRef<View>(null)
  const latest = useRef({ name, treshold, onVisibilityChange })
  const entry = useRef<AnchorEntry>(undefined)
  useLayoutEffect(() => {
    latest.current = { name, treshold, onVisibilityChange }
  })
  useEffect(() => {
    entry.current = { view, scroll, getProps: () => latest.current }
    return anchors.add(entry.current)
  }, [anchors, scroll])
  return (
    <View
      ref={view}
      collapsable={false}
      onLayout={() => entry.current && anchors.check(entry.current)}
      style={style}
    >
      {children}
    </View>
  )
}
