import type { RouteGroup } from '@/services'
import { QuestionnaireScreen } from './first/QuestionnaireScreen'

export const EditManagedPortfolioGroup = {
  // A swipe turns its pages.
  QuestionnaireScreen: { getComponent: () => QuestionnaireScreen, options: { gestureEnabled: false } },
} satisfies RouteGroup<'Tunnels'>
