import type { NestedRoutes } from '@/services'
import { goBack, navigate, reset } from '@/services'
import type { AppDispatch } from '@/store'
import { NavigationActions } from '@/store'
import type { Step } from './steps'

/** Does what a table says: the one place where journeys navigate and dispatch. */
export const perform = (step: Step, dispatch: AppDispatch): void => {
  switch (step.do) {
    case 'open':
      // The table's builders have checked the screen against its parameters.
      navigate(step.root, step.screen as keyof NestedRoutes[typeof step.root] & string, step.params as never)
      return
    case 'reset':
      reset(step.stack)
      return
    case 'back':
      goBack()
      return
    case 'end':
      dispatch(NavigationActions.resetFlow())
      return
    case 'start':
      dispatch(NavigationActions.setFlow(step.request))
      return
    case 'several':
      for (const each of step.steps) perform(each, dispatch)
      return
    case 'stay':
  }
}
