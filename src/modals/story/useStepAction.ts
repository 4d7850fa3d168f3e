import { useState } from 'react'
import { browser, parseLink } from '@/device'
import { useAppStore } from '@/hooks'
import { AnalyticService, AppStoreService, navigate } from '@/services'
import {
  getClient,
  getPortfolios,
  isCash,
  isISA,
  NavigationActions,
  PortfolioActions,
  whenKnown,
} from '@/store'

interface StepAction {
  storyId: number
  currentStepIndex: number
  /** A web address, a link to the client's impact page, or a code. */
  action?: string
}

/** What the button of a step does. */
export const useStepAction = ({ storyId, currentStepIndex, action = '' }: StepAction) => {
  const { dispatch, getState } = useAppStore()
  const [isPageOpen, setIsPageOpen] = useState(false)

  /** Opens a web page. An iPhone shows it over the app, which would go on playing the story if it didn't note that. */
  const openPage = async () => {
    setIsPageOpen(true)
    await browser.open(action)
    setIsPageOpen(false)
  }

  const topUpISA = () => {
    const isa = getPortfolios(getState()).find(
      (each) => isISA(each) && !isCash(each) && ['COMPLETED', 'APPROVED'].includes(each.state),
    )
    if (isa) return navigate('Entities', 'PortfolioScreen', { portfolioId: isa.id })
    dispatch(PortfolioActions.clearDraftPortfolio())
    dispatch(
      NavigationActions.setFlow({ flowName: 'portfolio-create', parameters: { regulatoryType: 'ISA' } }),
    )
  }

  const codes: Record<string, () => unknown> = {
    'topup-isa': () => dispatch(whenKnown(['portfolios'], topUpISA)),
    'transfer-isa': () =>
      dispatch(NavigationActions.setFlow({ flowName: 'portfolio-transfer-isa-dashboard' })),
  }

  const openImpact = (year?: string) => {
    const url = year && getClient(getState()).impact?.[Number(year)]
    if (url) navigate('Root', 'ModalWebViewScreen', { url })
  }

  const handleStepAction = () => {
    const link = parseLink(action)
    if (link?.scheme === 'https' || link?.scheme === 'http') return openPage()
    if (link?.scheme === 'personalized-impact-link')
      return dispatch(whenKnown(['client'], () => openImpact(link.query.year)))
    if (!Object.hasOwn(codes, action)) return AppStoreService.askToUpdate()
    AnalyticService.trackEvent('CTA_clicked', { story_id: storyId, step_number: currentStepIndex })
    return codes[action]?.()
  }

  return { isPageOpen, handleStepAction }
}
