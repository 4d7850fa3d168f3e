import { isAboveTabs } from '@/services'
import type { AppDispatch, FlowRequest, RootState } from '@/store'
import { getCurrentFlow, NavigationActions } from '@/store'

/** For a journey that comes by itself: it starts at once or not at all, and never over what the client has begun. */
export const startUnasked = (flow: FlowRequest) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!getCurrentFlow(getState()) && !isAboveTabs()) dispatch(NavigationActions.setFlow(flow))
}
