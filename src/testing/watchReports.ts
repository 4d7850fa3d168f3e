import type { AppStore } from '@/store'

/**
 * What screens report from now on, oldest first. No journey runs in these tests, so it leads nowhere; the store keeps
 * the parameters.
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
