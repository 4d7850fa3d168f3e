import type { RouteGroup } from '@/services'
import { QuestionnaireResultScreen } from './QuestionnaireResultScreen'

/** The end of a retake and of the yearly review. */
export const QuestionnaireResultGroup = {
  QuestionnaireResultScreen: {
    getComponent: () => QuestionnaireResultScreen,
    isOneWay: true,
    needs: ['client', 'contacts', 'portfolios', 'presets'],
  },
} satisfies RouteGroup<'Tunnels'>
