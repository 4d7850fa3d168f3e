/*
 * Finds a view's place inside another one by measuring both in the window ten times a second and
 * subtracting their origins. State changes only when a number differs, so a resting view causes no
 * new renders.
 */
import type { RefObject } from 'react'
import { useEffect, useState } from 'react'
import type { View } from 'react-native'

export interface Frame {
  x: number
  y: number
  width: number
  height: number
}

const interval = 100 // ms

const measure = (view: View | null) =>
  new Promise<Frame | undefined>((resolve) => {
    // Resolves even without a view; otherwise `Promise.all` would wait forever.
    if (!view) resolve(undefined)
    else view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }))
  })

const isSame = (a: Frame | undefined, b: Frame) =>
  a && (['x', 'y', 'width', 'height'] as const).every((side) => a[side] === b[side])

/** Where a view lies inside another one, measured again and again because it may still scroll or grow. */
export const useFrame = (view: RefObject<View | null>, around: RefObject<View | null>) => {
  const [frame, setFrame] = useState<Frame>()
  useEffect(() => {
    const look = async () => {
      const [inner, outer] = await Promise.all([measure(view.current), measure(around.current)])
      // A height of 0 counts as not laid out yet, and the last frame stays.
      if (!inner?.height || !outer) return
      // An item at 300 inside a view at 24 gets 276.
      const next = { ...inner, x: inner.x - outer.x, y: inner.y - outer.y }
      setFrame((last) => (isSame(last, next) ? last : next))
    }
    // The interval's first call comes only after 100 ms.
    look()
    const timer = setInterval(look, interval)
    return () => clearInterval(timer)
  }, [view, around])
  return frame
}
