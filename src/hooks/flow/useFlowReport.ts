import { useRoute } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { FlowEvents, FlowName, FlowReport, FlowScreen } from '@/services'
import { navigationRef } from '@/services'
import type { FlowParameters } from '@/store'
import { getCurrentFlow, NavigationActions } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'

interface Options {
  /**
   * For a screen that a link opens, perhaps as the app starts: its report starts this journey midway, whatever
   * journey runs. The journey then has only the parameters of the report.
   */
  startsFlow?: FlowName
}

/** Acts after all effects of the current drawing. React runs those of the navigators last. */
const afterEffects = (act: () => void) => {
  Promise.resolve().then(act)
}

/**
 * Tells the running journey that the client is done with this screen. The parameters are added to the journey's.
 *
 * It may be called while the screen opens, and after a wait. After a wait nothing happens if another journey has
 * begun since, or if the client has left the screen, and the answer is false. What the platform has carried out is
 * to be stored and told anyway.
 */
export const useFlowReport = <Name extends FlowScreen>(screen: Name, { startsFlow }: Options = {}) => {
  const { dispatch, getState } = useAppStore()
  const route = useRoute()
  // The journey at the time of this drawing: a handler that waits keeps the function of the drawing in which it was
  // pressed.
  const flowName = useAppSelector(getCurrentFlow)

  const isOpening = useRef(true)
  useEffect(() => {
    afterEffects(() => {
      isOpening.current = false
    })
  }, [])

  /** Whether the client is still on this screen. A link may have opened the same screen with other parameters. */
  const isShown = () => {
    const shown = navigationRef.getCurrentRoute()
    return shown?.key === route.key && shown.params === route.params
  }

  return (event: FlowEvents[Name], parameters?: FlowParameters) => {
    const report = { ...({ screen, event } as FlowReport), parameters }
    const send = () => {
      if (!isShown()) return false
      if (startsFlow) dispatch(NavigationActions.setFlow({ flowName: startsFlow, ...report }))
      else if (getCurrentFlow(getState()) === flowName) dispatch(NavigationActions.setFlowScreenEvent(report))
      else return false
      return true
    }

    if (!isOpening.current) return send()
    // The navigators learn of a new screen only after its effects: until then they neither know it nor can leave it.
    afterEffects(send)
    return true
  }
}
