/*
 * Registers the screens of the yearly review under their route names, each with the data it needs.
 * The client's details and earlier answers can be confirmed or changed here, and a retake of the
 * questionnaire belongs to the same group.
 */
import { AddressScreenContent } from '@/screens/main'
import type { RouteGroup } from '@/services'
import { CorrectAnswersScreen } from './answers/CorrectAnswersScreen'
import { PortfolioAnswersScreen } from './answers/PortfolioAnswersScreen'
import { UpdatePersonalInformationScreen } from './personal/UpdatePersonalInformationScreen'
import { ViewPersonalInformationScreen } from './personal/ViewPersonalInformationScreen'
import { RetakeQuestionnaireScreen } from './retake/RetakeQuestionnaireScreen'

/** What a managed portfolio was built on, confirmed or changed. */
export const YearlyReviewGroup = {
  UpdatePersonalInformationScreen: {
    getComponent: () => UpdatePersonalInformationScreen,
    needs: ['bankAccounts', 'contacts'],
  },
  ViewPersonalInformationScreen: {
    getComponent: () => ViewPersonalInformationScreen,
    needs: ['bankAccounts', 'client', 'contacts', 'portfolios'],
  },
  PortfolioAnswersScreen: {
    // The only entry here that needs latestPortfolio besides the list of portfolios.
    getComponent: () => PortfolioAnswersScreen,
    needs: ['client', 'portfolios', 'latestPortfolio'],
  },
  CorrectAnswersScreen: {
    // This screen saves the confirmed answers again, so the step is marked as one way.
    getComponent: () => CorrectAnswersScreen,
    isOneWay: true,
    needs: ['portfolios'],
  },
  RetakeQuestionnaireScreen: {
    getComponent: () => RetakeQuestionnaireScreen,
    // A swipe turns the screen's pages, so it must not lead back.
    options: { gestureEnabled: false },
    needs: ['client', 'contacts', 'portfolios'],
  },
  UpdateAddressScreen: {
    // Shared with the main screens, so its title and back button are given here instead of by a
    // wrapper.
    getComponent: () => AddressScreenContent,
    header: { title: 'Update address', hasBackButton: true },
    needs: ['contacts', 'options'],
  },
} satisfies RouteGroup<'Tunnels'>
