/*
 * Collects an account and a service in either order, then has the portfolio created and hands it
 * to the journey that fills it. What is chosen travels in the journey's parameters, and each step
 * asks for what they still lack. The declaration is checked between the choice of the account and
 * the service.
 */
import { getDevFeature } from '@/store'
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { completeOn, end, inOrder, open, start } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import type { AccountSteps } from '../parts/accountPart'
import { accountPart, checkDeclaration, chooseAccount, hasChoiceOfAccount } from '../parts/accountPart'
import { supportPart } from '../parts/supportPart'
import { getCancelTab } from './getCancelTab'

const cancel = (journey: Journey) => completeOn('Main', getCancelTab(journey))

/** The screen of the choice that is still to be made. */
const askWhatIsMissing = ({ parameters: { manageType, regulatoryType } }: Journey) => {
  if (!manageType) return open('ManageTypeScreen')
  return regulatoryType ? undefined : open('RegulatoryTypeScreen')
}

/**
 * `askWhatIsMissing` gives undefined once both choices are made, and that lets creation go ahead.
 */
const create = (journey: Journey) => askWhatIsMissing(journey) ?? open('PortfolioCreatingScreen')

const introduceOrCreate = (journey: Journey) => {
  const { manageType, isDefaultPresetUsed } = journey.parameters
  // A managed portfolio gets the introduction only with the new questionnaire and without the
  // default preset. Other cases go straight to creation.
  const hasIntroduction =
    manageType === 'MANAGED' && !isDefaultPresetUsed && getDevFeature(journey.state, 'new-questionnaire')
  return hasIntroduction ? (askWhatIsMissing(journey) ?? open('InitQuestionnaireScreen')) : create(journey)
}

const followService = (journey: Journey) => {
  const { manageType, regulatoryType } = journey.parameters
  // Another journey takes over here with the chosen account, so this one ends first.
  if (manageType === 'SELF_SELECTED')
    return inOrder(
      end,
      start({ flowName: 'portfolio-create-self-selected-dashboard', parameters: { regulatoryType } }),
    )
  // A missing or unknown service cancels the journey instead of creating a portfolio.
  return manageType === 'MANAGED' || manageType === 'DIY' ? introduceOrCreate(journey) : cancel(journey)
}

const account: AccountSteps = {
  // The service may already be known, as after a registration that kept `manageType`; then its
  // screen is skipped.
  onChosen: (journey) => (journey.parameters.manageType ? followService(journey) : open('ManageTypeScreen')),
  onSigned: introduceOrCreate,
  cancel,
  resume: { flowName: 'portfolio-create', keeps: ['portfolioId', 'manageType', 'regulatoryType'] },
}

/**
 * An account given at the start skips its screen but not its declaration, and then the service is
 * asked for even if one was given. A client without a choice gets the general account, whatever
 * was requested: a business that asks for an ISA does too.
 */
const begin = (journey: Journey) =>
  hasChoiceOfAccount(journey) && journey.parameters.regulatoryType
    ? checkDeclaration({ ...account, onChosen: () => open('ManageTypeScreen') })(journey)
    : chooseAccount(journey)

/**
 * The tab is passed on, so that cancelling the next journey can return to the same place.
 */
const fillPortfolio = withPortfolio((portfolioId, journey) =>
  start({
    flowName:
      journey.parameters.manageType === 'DIY' ? 'portfolio-edit-diy-universe' : 'portfolio-edit-managed',
    parameters: { portfolioId, cancelScreen: getCancelTab(journey) },
  }),
)

/**
 * Lets the client choose the account and the service of a new portfolio. The journey of that service then fills and
 * completes it.
 */
export const createPortfolioFlow = createFlow({
  name: 'portfolio-create',
  needs: ['client', 'contacts', 'features', 'portfolios'],
  start: begin,
  startsMidway: true,
  everywhere: { cancel },
  screens: {
    ...supportPart,
    ...accountPart(account),
    DashboardScreen: begin,
    ManageTypeScreen: followService,
    InitQuestionnaireScreen: create,
    PortfolioCreatingScreen: fillPortfolio,
  },
})
