import {
  useAppDispatch,
  useAppSelector,
  useFlowReport,
  useQuestionnaire,
  useQuestionnaireAnswers,
} from '@/hooks'
import { getPortfolio, QuestionnaireActions } from '@/store'
import { lastPage, useRetakeEvents } from '../answers/useRetakeEvents'

export const useQuestionnaireResult = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('QuestionnaireResultScreen')
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const answers = useQuestionnaireAnswers({ portfolioId })
  const { isIO, setPortfolioAnswers } = useQuestionnaire()

  useRetakeEvents(portfolioId, lastPage)

  return {
    isIO,
    currentPresetId: portfolio?.preset,
    handleContinue: async () => {
      const { error } = await setPortfolioAnswers({ portfolioId, answers })
      if (!error) report('next')
    },
    handleRetakeQuestionnaire: () => {
      dispatch(QuestionnaireActions.deleteClientAnswers())
      report('details')
    },
    handleCancel: () => report('cancel'),
    handleSupportLink: () => report('support'),
  }
}
