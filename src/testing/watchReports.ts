import type { AppStore } from '@/store'

/**
 * What screens report from now on, oldest first. No journey runs in these tests, so a report leads nowhere; its
 * parameters are in the store.
 */
export const watchReports = (store: AppStore) => {
  const reports: string[] = []
  const getFlow = () => store.getState().navigation.flow
  let known = getFlow()
  store.subscribe(() => {
    const flow = getFlow()
    if (flow !== known && flow.event) reports.push(flow.event)
    known = flow
  })
  return reports
}
