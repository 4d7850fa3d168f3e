import { isAboveTabs } from '@/services'
import type { AppDispatch, FlowRequest, RootState } from '@/store'
import { getCurrentFlow, NavigationActions } from '@/store'

/** Starts a journey that the client hasn't asked for. It is dropped when another journey runs or a page is open. */
export const startUnasked = (flow: FlowRequest) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!getCurrentFlow(getState()) && !isAboveTabs()) dispatch(NavigationActions.setFlow(flow))
}
