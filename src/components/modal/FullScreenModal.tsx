/*
 * Passes its content to the layers from `ModalContext`, to be drawn over the app by the host, and
 * renders null in its own place. Without a host it draws the content right there. Layout effects
 * open, update and close the layer through one shared ref.
 */
import type { ReactNode } from 'react'
import { useContext, useEffect, useLayoutEffect, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { back, scenes } from '@/device'
import { FadeIn } from '../../ui/FadeIn'
import { ErrorBoundary } from '../errors/ErrorBoundary'
import { useThrowHere } from '../errors/useThrowHere'
import type { Layers } from './createLayers'
import { ModalContext } from './ModalHost'

type FullScreenModalProps = {
  children: ReactNode
  /** What "back" does; without it the modal can't be left that way. */
  onBack?: () => void
  style?: StyleProp<ViewStyle>
}

/** Covers the whole app for as long as it is drawn, wherever in the app that is. */
export const FullScreenModal = ({ children, onBack, style }: FullScreenModalProps) => {
  const layers = useContext(ModalContext)
  const layer = useRef<ReturnType<Layers['open']>>(null)
  const throwHere = useThrowHere()
  useLayoutEffect(scenes.layOver, [])
  const content = (
    <FadeIn accessibilityViewIsModal style={[StyleSheet.absoluteFill, style]}>
      <ErrorBoundary onError={throwHere}>{children}</ErrorBoundary>
    </FadeIn>
  )
  useLayoutEffect(() => {
    if (layer.current) layer.current.update(content)
    else layer.current = layers?.open(content) ?? null
  }, [content])
  // Apart from the effect above, since a cleanup there would close and reopen the layer at each
  // new content.
  useLayoutEffect(
    () => () => {
      layer.current?.close()
      layer.current = null
    },
    [],
  )
  // The back handler is added once, on mount, and reads the newest `onBack` from here.
  const latestBack = useRef(onBack)
  useEffect(() => {
    latestBack.current = onBack
  })
  useEffect(
    () =>
      back.add(() => {
        latestBack.current?.()
        return true
      }),
    [],
  )
  return layers ? null : content
}
