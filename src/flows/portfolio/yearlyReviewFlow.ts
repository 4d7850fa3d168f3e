/*
 * Leads a client through their personal details to the answers behind one portfolio. The start
 * wraps its first screen in withoutAnswers, and skips the details for a client who is not
 * completed. From the answers on, the entries of retakeQuestionnairePart take over.
 */
import { getClient, isClientNotCompleted } from '@/store'
import { createFlow } from '../engine/createFlow'
import { back, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { retakeQuestionnairePart, showProjections, withoutAnswers } from '../parts/retakeQuestionnairePart'

/**
 * Answers both the confirmed and the updated details, taking the portfolio from the journey.
 */
const showAnswers = withPortfolio((portfolioId) => open('PortfolioAnswersScreen', { portfolioId }))

/** The client confirms or corrects their personal details, then the answers behind one portfolio. */
export const yearlyReviewFlow = createFlow({
  name: 'portfolio-yearly-review',
  needs: ['client', 'portfolios'],
  startsMidway: true,
  start: withPortfolio((portfolioId, { state }) =>
    withoutAnswers(
      isClientNotCompleted(getClient(state))
        ? open('PortfolioAnswersScreen', { portfolioId })
        : open('ViewPersonalInformationScreen'),
    ),
  ),
  screens: {
    ...retakeQuestionnairePart,
    ViewPersonalInformationScreen: { confirm: showAnswers, other: open('UpdatePersonalInformationScreen') },
    UpdatePersonalInformationScreen: { details: open('UpdateAddressScreen'), back, next: showAnswers },
  },
  everywhere: { cancel: showProjections },
})
