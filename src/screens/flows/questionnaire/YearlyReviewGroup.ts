import { AddressScreenContent } from '@/screens/main'
import type { RouteGroup } from '@/services'
import { CorrectAnswersScreen } from './answers/CorrectAnswersScreen'
import { PortfolioAnswersScreen } from './answers/PortfolioAnswersScreen'
import { UpdatePersonalInformationScreen } from './personal/UpdatePersonalInformationScreen'
import { ViewPersonalInformationScreen } from './personal/ViewPersonalInformationScreen'
import { RetakeQuestionnaireScreen } from './retake/RetakeQuestionnaireScreen'

/** What a managed portfolio was built on, confirmed or changed. */
export const YearlyReviewGroup = {
  UpdatePersonalInformationScreen: { getComponent: () => UpdatePersonalInformationScreen },
  ViewPersonalInformationScreen: { getComponent: () => ViewPersonalInformationScreen },
  PortfolioAnswersScreen: { getComponent: () => PortfolioAnswersScreen },
  CorrectAnswersScreen: { getComponent: () => CorrectAnswersScreen, options: { gestureEnabled: false } },
  // A swipe turns its pages.
  RetakeQuestionnaireScreen: {
    getComponent: () => RetakeQuestionnaireScreen,
    options: { gestureEnabled: false },
  },
  UpdateAddressScreen: {
    getComponent: () => AddressScreenContent,
    header: { title: 'Update address', hasBackButton: true },
  },
} satisfies RouteGroup<'Tunnels'>
