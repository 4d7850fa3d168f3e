import type { PanelAction } from '@/api'
import { browser } from '@/device'
import { AppStoreService, NotificationService, navigate } from '@/services'
import type { FlowRequest } from '@/store'
import {
  getClient,
  isClientApproved,
  isClientBusiness,
  isUnsupportedPortfolio,
  NavigationActions,
  PanelActions,
  whenKnown,
} from '@/store'
import { useAppStore } from '../io/useAppStore'
import { usePortfolioMoney } from '../money/usePortfolioMoney'

/** Ids come as numbers or as texts. */
type Params = Partial<PanelAction['params']>

/** Opens what a panel, or a link in its text, leads to. */
export const usePanelAction = () => {
  const { dispatch, getState } = useAppStore()
  const { openAddFunds } = usePortfolioMoney()
  const start = (flow: FlowRequest) => dispatch(NavigationActions.setFlow(flow))

  /** Without a page for its kind, a portfolio can be neither funded nor reviewed here. */
  const inPortfolio = (id: unknown, act: (portfolioId: number) => unknown) =>
    dispatch(
      whenKnown(['portfolios'], () =>
        isUnsupportedPortfolio(getState(), Number(id)) ? AppStoreService.askToUpdate() : act(Number(id)),
      ),
    )

  const register = () => {
    const client = getClient(getState())
    if (isClientBusiness(client))
      return NotificationService.showInfo('Please return to our website to complete your registration.')
    if (!isClientApproved(client))
      return start({ flowName: 'client-registration', parameters: { skipIntro: true } })
    // The notice is older than the registration, whose journey would end at once.
    dispatch(PanelActions.removePanel({ code: 'setup-account' }))
    return NotificationService.showInfo('Registration complete')
  }

  const targets: Record<string, (params: Params) => unknown> = {
    'dashboard.setup-account': () => dispatch(whenKnown(['client'], register)),
    'verify-email': () => navigate('Entities', 'VerifyEmailScreen'),
    'dashboard.claim-bonus': () => navigate('Entities', 'ClaimBonusScreen'),
    'dashboard.portfolio.add-funds': ({ id }) => inPortfolio(id, (portfolioId) => openAddFunds(portfolioId)),
    'yearly-review': ({ portfolio_id }) =>
      inPortfolio(portfolio_id, (portfolioId) =>
        start({ flowName: 'portfolio-yearly-review', parameters: { portfolioId } }),
      ),
    'dashboard.portfolio.add-funds.bank-transfer': ({ id, credit, transaction_id }) =>
      start({
        flowName: 'money-manual-payment',
        screen: 'ManualTransferAmountScreen',
        parameters: {
          portfolioId: Number(id),
          credit: credit?.toString(),
          transactionId: Number(transaction_id),
        },
      }),
    'isa-transfer': () => start({ flowName: 'portfolio-transfer-isa-prefilled' }),
    'dashboard.stories': ({ story_id }) =>
      story_id &&
      navigate('Root', 'StoryScreen', { storyId: Number(story_id), scope: 'dashboard', query: {} }),
    'dashboard.profile.login-settings.two-factor-auth-setup-start': () =>
      start({ flowName: 'client-activate2FA', parameters: { startScreen: 'DashboardScreen' } }),
  }

  return ({ type, link, params }: PanelAction) => {
    if (!link) return
    if (type === 'URL') browser.open(link)
    else if (Object.hasOwn(targets, link)) targets[link]?.(params ?? {})
    else AppStoreService.askToUpdate()
  }
}
