/*
 * Reads the state typed as `RootState`, so that selectors need no annotations.
 */
import { useSelector } from 'react-redux'
import type { RootState } from '@/store'

export const useAppSelector = useSelector.withTypes<RootState>()
