import { findFlow, runFlows } from '@/flows'
import { useAppStore } from '@/hooks'
import type { AppStore } from '@/store'

const served = new WeakSet<AppStore>()

const serve = (store: AppStore) => {
  if (served.has(store)) return
  served.add(store)
  runFlows(store, findFlow)
}

/** Lets the guided journeys run, from before the first screen is drawn: it may report while it opens. */
export const useFlows = () => {
  serve(useAppStore())
}
