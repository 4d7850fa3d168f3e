import { useDispatch } from 'react-redux'
import type { AppDispatch } from '@/store'

/** Also runs the store's loaders: `dispatch(fetchFeaturesIO())`. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
