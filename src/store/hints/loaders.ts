import { HintApi } from '@/api'
import { createLoader } from '../loader'
import { HintActions } from './slice'

export const loadHints = createLoader(() => ({
  call: HintApi.fetchHints,
  store: (hints) => HintActions.setHints({ hints }),
}))
