import {
  useAppDispatch,
  useAppSelector,
  useBackBlocker,
  useFlowReport,
  useOnFocus,
  useQuestionnaire,
  useQuestionnaireAnswers,
} from '@/hooks'
import { AnalyticService } from '@/services'
import { getPortfolio, QuestionnaireActions } from '@/store'

export const useQuestionnaireResult = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('QuestionnaireResultScreen')
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const answers = useQuestionnaireAnswers({ portfolioId })
  const { isIO, setPortfolioAnswers } = useQuestionnaire()

  useBackBlocker()
  useOnFocus(() =>
    AnalyticService.trackEvent('retake_questionnaire_page_visit', {
      step_description: 'which_instruments_invested_in_before_result',
      regulatory_type: portfolio?.regulatory_type,
      version: 'default',
    }),
  )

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
