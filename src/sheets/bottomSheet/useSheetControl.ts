import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { startInteraction } from '@/services'
import type { BottomSheetHandle } from './createSheetControl'
import { createSheetControl } from './createSheetControl'
import { createSheetReader } from './createSheetReader'
import { createSheetLayer } from './SheetCover'
import { useSheetRemoval } from './useSheetRemoval'

type Settings = Pick<
  BottomSheetModalProps,
  'name' | 'onAnimate' | 'onChange' | 'onDismiss' | 'enableDismissOnClose'
>

const open = 0
const closed = -1
/** The last stretch takes a sheet as long as all before: by here it can be read and pressed. */
const inSight = -0.05

const create = (isUnasked: boolean) => {
  const reader = createSheetReader()
  const control = createSheetControl(isUnasked, () => reader.read(control.handle))
  return { control, addTitle: reader.addTitle, containerComponent: createSheetLayer(control.handle) }
}

/** Follows the sheet of the `@gorhom/bottom-sheet` package: what opens and closes it, and its movements. */
export const useSheetControl = (
  ref: Ref<BottomSheetHandle> | undefined,
  isUnasked: boolean,
  settings: Settings,
) => {
  const [{ control, addTitle, containerComponent }] = useState(() => create(isUnasked))
  const { modal, handle, isClosed, hasFocus, abandon, ...reports } = control
  const { handleOpening, handleInSight, handleArrival, handleStanding, handleLeaving, handleClosed } = reports
  const { name, removeSheet } = useSheetRemoval(isClosed, settings.name)
  const endMovement = useRef(() => {})
  useImperativeHandle(ref, () => handle, [handle])
  // A layout effect, because its clean-up runs while the package's sheet can still be reached.
  useLayoutEffect(() => abandon, [])

  // The package calls nobody when a sheet returns to where it last stood; only its position tells.
  const animatedIndex = useSharedValue(closed)
  useAnimatedReaction(
    () => animatedIndex.get() === open,
    (isStanding, wasStanding) => {
      if (isStanding && !wasStanding) scheduleOnRN(handleStanding)
    },
  )
  useAnimatedReaction(
    () => animatedIndex.get() > inSight,
    (isInSight, wasInSight) => {
      if (isInSight && !wasInSight) scheduleOnRN(handleInSight)
    },
  )

  const onAnimate: Settings['onAnimate'] = (from, to, ...positions) => {
    endMovement.current()
    if (from !== to) endMovement.current = startInteraction()
    if (to === closed) handleLeaving()
    else handleOpening()
    settings.onAnimate?.(from, to, ...positions)
  }
  const onChange: Settings['onChange'] = (index, ...rest) => {
    endMovement.current()
    if (index !== closed) handleArrival()
    else if (settings.enableDismissOnClose === false) handleClosed()
    settings.onChange?.(index, ...rest)
  }
  const onDismiss = () => {
    endMovement.current()
    removeSheet()
    settings.onDismiss?.()
    handleClosed()
  }
  const listeners = { animatedIndex, onAnimate, onChange, onDismiss }
  return { modal, name, handle, hasFocus, addTitle, containerComponent, listeners }
}
