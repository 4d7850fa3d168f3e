/*
 * Fetches the significant controls and replaces the stored list with the answer, through the
 * slice's action.
 */
import { SignificantControlApi } from '@/api'
import { createLoader } from '../loader'
import { SignificantControlActions } from './slice'

export const loadSignificantControls = createLoader(() => ({
  call: SignificantControlApi.getSignificantControls,
  store: (items) => SignificantControlActions.setSignificantControls({ items }),
}))
