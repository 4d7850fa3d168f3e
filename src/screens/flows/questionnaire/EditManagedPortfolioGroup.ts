import type { RouteGroup } from '@/services'
import { QuestionnaireScreen } from './first/QuestionnaireScreen'

export const EditManagedPortfolioGroup = {
  QuestionnaireScreen: {
    getComponent: () => QuestionnaireScreen,
    // A swipe turns the screen's pages, so it must not lead back.
    options: { gestureEnabled: false },
    needs: ['bankAccounts', 'client', 'contacts', 'options', 'portfolios', 'presets'],
  },
} satisfies RouteGroup<'Tunnels'>
