import { fetchFeaturesIO, getLastRefreshTime } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useAppSelector } from '../io/useAppSelector'
import { useGeneralData } from './useGeneralData'
import { useOnChange } from './useOnChange'

/** What `useAppRefresh` does while nobody is signed in, without the many data hooks that only a client needs. */
export const useVisitorRefresh = () => {
  const dispatch = useAppDispatch()
  const { loadGeneralData } = useGeneralData()
  useOnChange(useAppSelector(getLastRefreshTime), () => {
    dispatch(fetchFeaturesIO())
    loadGeneralData()
  })
}
