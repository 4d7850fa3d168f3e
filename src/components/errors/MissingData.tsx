import type { StyleProp, ViewStyle } from 'react-native'
import { useAppDispatch, useAppSelector, useIsDataFetched } from '@/hooks'
import { isBatchRunning, NetworkActions } from '@/store'
import { LoadFailure } from './LoadFailure'

interface MissingDataProps {
  /** The key of the page's `useFocusFetch`, which also makes the next try. */
  dataKey: string
  style?: StyleProp<ViewStyle>
}

/** For a block of a page whose data the store doesn't hold. */
export const MissingData = ({ dataKey: key, style }: MissingDataProps) => {
  const dispatch = useAppDispatch()
  const { isDataFetched } = useIsDataFetched(key)
  const isRunning = useAppSelector((state) => isBatchRunning(state, key))
  return (
    <LoadFailure
      isLoading={isRunning || !isDataFetched}
      onRetry={() => dispatch(NetworkActions.setIOBatchOutdated({ key, isAwaited: true }))}
      style={style}
    />
  )
}
