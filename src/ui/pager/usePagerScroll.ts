import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { Keyboard, Platform } from 'react-native'
import { Metrics } from '@/theme'

export interface Paging<Name> {
  /** The pages that exist, from left to right. */
  pages: readonly Name[]
  /** The one on show. */
  page: Name | undefined
  /** The client has swiped more than half-way to this one. If the owner doesn't name it, the pager goes back. */
  onPageChange?: (name: Name) => void
  /** Follows every movement: 1.5 is half-way between the second page and the third. */
  onMove?: (position: number) => void
  swipeable?: boolean
}

/** Milliseconds without a movement after which the pager is at rest: browsers don't tell. */
const restTime = 250

/** Keeps the scroll position and the owner's page together, whichever of the two moves. */
export const usePagerScroll = <Name>({
  pages,
  page,
  onPageChange,
  onMove,
  swipeable = true,
}: Paging<Name>) => {
  const scrollRef = useRef<ScrollView>(null)
  const [width, setWidth] = useState(Metrics.window.width)
  const index = page === undefined ? 0 : Math.max(pages.indexOf(page), 0)
  const wanted = useRef({ page, index, width })
  /** The page that is most in sight. */
  const nearest = useRef(0)
  /** Set while the pager scrolls by itself: the pages that it passes then aren't the client's choice. */
  const glide = useRef<{ animated: boolean }>(undefined)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)

  const scroll = (animated: boolean) => {
    glide.current = { animated }
    scrollRef.current?.scrollTo({ x: wanted.current.index * wanted.current.width, animated })
  }

  /** Once all is still, scrolls to the owner's page if another one is in sight: only the owner's takes presses. */
  const awaitRest = () => {
    clearTimeout(rest.current)
    rest.current = setTimeout(() => {
      if (nearest.current === wanted.current.index) glide.current = undefined
      else scroll(false)
    }, restTime)
  }

  useLayoutEffect(() => {
    const isTurned = page !== wanted.current.page
    const isResized = width !== wanted.current.width
    wanted.current = { page, index, width }
    // A browser takes the focus from a covered page by itself.
    if (isTurned && Platform.OS !== 'web') Keyboard.dismiss()
    if (index === nearest.current && !glide.current && !isResized) return
    // Without animation if the same page has only got another place: it must stay in sight.
    scroll(isTurned)
    awaitRest()
  }, [page, index, width])
  useEffect(() => () => clearTimeout(rest.current), [])

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width
    nearest.current = Math.round(position)
    onMove?.(position)
    awaitRest()
    const name = pages[nearest.current]
    if (!glide.current && swipeable && name !== undefined && name !== page) onPageChange?.(name)
  }

  /** Ends the pager's own scrolling when a finger or a wheel moves: a browser doesn't tell when a drag begins. */
  const takeOver = () => {
    if (nearest.current === wanted.current.index) glide.current = undefined
  }

  const listeners = {
    onScroll,
    ...(Platform.OS === 'web' && { onTouchMove: takeOver, onWheel: takeOver }),
    onScrollBeginDrag: () => {
      glide.current = undefined
    },
    // A phone can't scroll to a new page before it has laid it out.
    onContentSizeChange: () => {
      if (glide.current) scroll(glide.current.animated)
    },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (layout.width > 0) setWidth(layout.width)
    },
  }
  return { scrollRef, width, listeners }
}
