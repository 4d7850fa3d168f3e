import type { RouteGroup } from '@/services'
import { RegulatoryTypeScreen } from './account/RegulatoryTypeScreen'
import { PortfolioCreatingScreen } from './creating/PortfolioCreatingScreen'
import { QuickStartCreatingScreen } from './creating/QuickStartCreatingScreen'
import { ManagedPortfolioCreatedScreen } from './outcome/ManagedPortfolioCreatedScreen'
import { ManagedPortfolioFailedScreen } from './outcome/ManagedPortfolioFailedScreen'
import { CreateSelfSelectedPortfolioGroup } from './selfSelected/CreateSelfSelectedPortfolioGroup'
import { InitQuestionnaireScreen } from './service/InitQuestionnaireScreen'
import { ManageTypeScreen } from './service/ManageTypeScreen'

const options = { gestureEnabled: false }

/** Opening a portfolio: its account, who runs it, and how it has ended. */
export const CreatePortfolioGroup = {
  InitQuestionnaireScreen: { getComponent: () => InitQuestionnaireScreen },
  ManageTypeScreen: { getComponent: () => ManageTypeScreen },
  RegulatoryTypeScreen: { getComponent: () => RegulatoryTypeScreen },
  PortfolioCreatingScreen: { getComponent: () => PortfolioCreatingScreen, options },
  QuickStartCreatingScreen: { getComponent: () => QuickStartCreatingScreen, options },
  ManagedPortfolioCreatedScreen: { getComponent: () => ManagedPortfolioCreatedScreen, options },
  ManagedPortfolioFailedScreen: { getComponent: () => ManagedPortfolioFailedScreen, options },
  ...CreateSelfSelectedPortfolioGroup,
} satisfies RouteGroup<'Tunnels'>
