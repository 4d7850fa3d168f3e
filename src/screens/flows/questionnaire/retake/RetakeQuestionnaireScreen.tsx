/*
 * Runs the question pager again for a portfolio that is already in the store. The outer component
 * looks the portfolio up by the id in the route and mounts the inner one only when it is found, so
 * the hook behind the pager can count on having one.
 */
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import type { ScreenProps } from '@/services'
import { getPortfolio } from '@/store'
import { MissingPortfolio } from '../pager/MissingPortfolio'
import { QuestionPager } from '../pager/QuestionPager'
import { useRetakeQuestionnaireScreen } from './useRetakeQuestionnaireScreen'

const Retake = ({ portfolio }: { portfolio: Portfolio }) => {
  const { pager, isIO, handleAnswer, handleConfirm, handleCancel } = useRetakeQuestionnaireScreen(portfolio)
  return (
    <QuestionPager
      pager={pager}
      isWorking={isIO}
      onAnswer={handleAnswer}
      onConfirm={handleConfirm}
      onCancel={handleCancel}
    />
  )
}

/** The questions once more. Nothing is saved before the client has seen the result. */
export const RetakeQuestionnaireScreen = ({ route }: ScreenProps<'RetakeQuestionnaireScreen'>) => {
  // The lookup follows the store, so the pager gives way to the missing-portfolio view if the
  // portfolio goes while the screen is open.
  const portfolio = useAppSelector((state) => getPortfolio(state, route.params.portfolioId))
  return portfolio ? (
    <Retake portfolio={portfolio} />
  ) : (
    <MissingPortfolio screen="RetakeQuestionnaireScreen" />
  )
}
