import { useAppDispatch, useAppSelector } from '@/hooks'
import { AppActions, isBatchRunning } from '@/store'
import { LoadFailure } from './LoadFailure'

/** For what the refresh of all data brings, when it has failed ever since the sign-in. */
export const MissingClientData = () => {
  const dispatch = useAppDispatch()
  const isRunning = useAppSelector((state) => isBatchRunning(state, 'all-contact-data'))
  return (
    <LoadFailure isLoading={isRunning} onRetry={() => dispatch(AppActions.refresh({ isForced: true }))} />
  )
}
