/*
 * Loads the questionnaire answers of the current portfolio whenever the screen gains focus, and
 * reports which of the two buttons was pressed.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { getQuestionnaireType, useAppSelector, useFlowReport, useQuestionnaire } from '@/hooks'
import { getParameters, getPortfolio } from '@/store'

export const useViewPersonalInformationScreen = () => {
  const isFocused = useIsFocused()
  const report = useFlowReport('ViewPersonalInformationScreen')
  const portfolio = useAppSelector((state) => getPortfolio(state, getParameters(state).portfolioId))
  const { isIO, fetchPortfolioAnswers } = useQuestionnaire()

  // Loads the answers that the next screens show.
  const loadAnswers = useEffectEvent(() => {
    // Without a portfolio nothing is loaded; the effect runs again once its id appears.
    if (portfolio)
      fetchPortfolioAnswers({ portfolioId: portfolio.id, portfolioType: getQuestionnaireType(portfolio) })
  })
  // Depends on single fields, so other changes to the portfolio don't load the answers again. The
  // effect event still reads the latest portfolio.
  useEffect(() => {
    if (isFocused) loadAnswers()
  }, [isFocused, portfolio?.id, portfolio?.regulatory_type, portfolio?.preset_type, portfolio?.manage_type])

  return { isIO, handleUpdate: () => report('next'), handleConfirm: () => report('confirm') }
}
