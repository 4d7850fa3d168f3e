/*
 * Runs the questionnaire of a new managed portfolio as pages in a pager, from the amount to the
 * review of the plan. The pager draws the questions itself and asks this screen for the pages
 * around them.
 */
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import type { ScreenProps } from '@/services'
import { getPortfolio } from '@/store'
import { MissingPortfolio } from '../pager/MissingPortfolio'
import { QuestionPager } from '../pager/QuestionPager'
import { ReviewPortfolio } from '../plan/ReviewPortfolio'
import { InitialQuestion } from './InitialQuestion'
import { useQuestionnaireScreen } from './useQuestionnaireScreen'

/**
 * Kept apart from the screen so that its hook runs only with a portfolio that exists.
 */
const Questionnaire = ({ portfolio }: { portfolio: Portfolio }) => {
  const {
    pager,
    isWorking,
    handleInitialAnswer,
    handleAnswer,
    handleConfirm,
    handlePlanSaved,
    handleCancel,
  } = useQuestionnaireScreen(portfolio)
  // Any step but 'elaboration' gets the review. A page may be rendered while it isn't shown, so an
  // initial answer from a hidden page is dropped and the review is told whether it is active.
  return (
    <QuestionPager
      title="Get started"
      pager={pager}
      isWorking={isWorking}
      onAnswer={handleAnswer}
      onConfirm={handleConfirm}
      onCancel={handleCancel}
      renderPage={(step, isShown) =>
        step === 'elaboration' ? (
          <InitialQuestion
            portfolioId={portfolio.id}
            onAnswer={(answer) => isShown && handleInitialAnswer(answer)}
          />
        ) : (
          <ReviewPortfolio portfolio={portfolio} isActive={isShown} onSubmit={handlePlanSaved} />
        )
      }
    />
  )
}

/** From the amount through the questions to the plan of a new managed portfolio. */
export const QuestionnaireScreen = ({ route }: ScreenProps<'QuestionnaireScreen'>) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, route.params.portfolioId))
  return portfolio ? (
    <Questionnaire portfolio={portfolio} />
  ) : (
    <MissingPortfolio screen="QuestionnaireScreen" />
  )
}
