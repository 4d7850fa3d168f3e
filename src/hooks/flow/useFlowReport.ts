import { useRoute } from '@react-navigation/native'
import type { FlowEvents, FlowReport, FlowScreen } from '@/services'
import { navigationRef } from '@/services'
import type { FlowParameters } from '@/store'
import { getCurrentFlow, NavigationActions } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'

/**
 * Tells the running journey that the client is done with this screen. The parameters are added to the journey's.
 *
 * It may be called after a wait: nothing happens then if another journey has begun since, or if the client has
 * left the screen, and the answer is false. What the platform has carried out is to be stored and told anyway.
 */
export const useFlowReport = <Name extends FlowScreen>(screen: Name) => {
  const { dispatch, getState } = useAppStore()
  const route = useRoute()
  // As of this drawing: a handler that waits keeps the function of the drawing in which it was pressed.
  const flowName = useAppSelector(getCurrentFlow)

  /** A link may have opened the same screen for something else. */
  const isShown = () => {
    const shown = navigationRef.getCurrentRoute()
    return shown?.key === route.key && shown.params === route.params
  }

  return (event: FlowEvents[Name], parameters?: FlowParameters) => {
    if (getCurrentFlow(getState()) !== flowName || !isShown()) return false
    dispatch(NavigationActions.setFlowScreenEvent({ ...({ screen, event } as FlowReport), parameters }))
    return true
  }
}
