import { useEffect, useState } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { createFrameQueue } from './createFrameQueue'

/**
 * The index of what is selected, -1 for nothing. It is kept on the UI thread, so that the pointer follows the finger
 * without React. `onChange` is called at most once a frame, and with -1 at first.
 */
export const useSelection = (onChange: (index: number) => void) => {
  const selected = useSharedValue(-1)
  const [runInFrame] = useState(createFrameQueue)
  const report = (index: number) => runInFrame(() => onChange(index))
  const select = (index: number) => {
    'worklet'
    if (selected.get() === index) return
    selected.set(index)
    scheduleOnRN(report, index)
  }
  useEffect(() => {
    onChange(-1)
    // A chart that goes while a finger is on it must not leave its caller with that finger's figures.
    return () => report(-1)
  }, [])
  return { selected, select }
}
