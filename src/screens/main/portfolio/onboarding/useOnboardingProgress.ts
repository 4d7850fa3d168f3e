import type { OnboardingState } from '@/api'
import {
  loadForPress,
  useAppSelector,
  useAppStore,
  useBusyPress,
  useFeatureToggle,
  usePortfolioMoney,
  usePortfolioPropertiesIO,
} from '@/hooks'
import { NotificationService, trackPortfolio, watchShownScreen } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import {
  getClient,
  getPortfolio,
  getPortfolioOnboardingProgress,
  getPortfolioPendingOrders,
  isClientApproved,
  NavigationActions,
} from '@/store'

export interface OnboardingProps {
  portfolioId: number
  /** Runs when "Place an order" is pressed. Only pages with an "Invest" button have it. */
  handleInvest?: () => unknown
}

interface Step {
  index: number
  /** Whose turn it is: the client's, with a button, or ours, with a note. */
  kind?: 'button' | 'note'
  text?: string
  link?: () => unknown
}

export const stepTitles = ['Registration', 'Bank Account', 'Top Up', 'Placing Orders']

/** For a state that the app doesn't know. */
const lastStep: Step = { index: 3 }

/** Where a new portfolio stands on its way to the first holdings, and what comes next. */
export const useOnboardingProgress = ({ portfolioId, handleInvest }: OnboardingProps) => {
  const { dispatch, getState } = useAppStore()
  const links = useBrimvaleLinks()
  const { openAddFunds } = usePortfolioMoney()
  const { isIO, fetchPortfolioOnboardingProgressIO, closePortfoliosOnboardingProgressIO } =
    usePortfolioPropertiesIO()
  const isOn = useFeatureToggle('onboarding-progress-bar')
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const progress = useAppSelector((state) => getPortfolioOnboardingProgress(state, portfolioId))
  const order = useBusyPress(() => handleInvest?.())
  const hasOrders = useAppSelector((state) => getPortfolioPendingOrders(state, portfolioId).length > 0)
  // An order that was just placed is listed before the platform's next step has come.
  const stepState = progress.state === 'PLACE_AN_ORDER' && hasOrders ? 'ORDER_PLACED' : progress.state

  /** A new step shows, and a failed load is told. */
  const reloadStep = async () => {
    const hasMovedOn = watchShownScreen()
    const { error } = await loadForPress((how) => fetchPortfolioOnboardingProgressIO({ portfolioId }, how))
    const { state } = getPortfolioOnboardingProgress(getState(), portfolioId)
    if (!error && !hasMovedOn() && state === 'REGISTRATION_NOT_COMPLETED')
      NotificationService.showInfo('Registration complete')
  }

  const register = () => {
    // The step lags behind the registration, whose journey would end at once.
    if (isClientApproved(getClient(getState()))) return reloadStep()
    dispatch(
      NavigationActions.setFlow({
        flowName: 'client-registration',
        parameters: { portfolioId, skipIntro: true },
      }),
    )
  }

  const topUp = () => {
    trackPortfolio('add_cash', portfolio)
    return openAddFunds(portfolioId)
  }

  const steps: Partial<Record<OnboardingState, Step>> = {
    REGISTRATION_NOT_COMPLETED: { index: 0, kind: 'button', text: 'Complete Registration', link: register },
    REGISTRATION_CHECK: {
      index: 0,
      kind: 'note',
      text: "We're currently verifying your account. Please look out for an email for further updates.",
    },
    BANK_ACCOUNT_AWAITING_APPROVAL: {
      index: 1,
      kind: 'note',
      text: 'We are completing some final checks. An email will notify you if any further action is required.',
    },
    MAKE_TOPUP: { index: 2, kind: 'button', text: 'Make your 1st Top Up', link: topUp },
    TOPUP_VERIFYING: {
      index: 2,
      kind: 'note',
      text: 'Your payment is being verified.',
      link: links.handlePressOnManualTransfers,
    },
    PLACE_AN_ORDER: { index: 3, kind: 'button', text: 'Place an order', link: order.press },
    ORDER_PLACED: {
      index: 3,
      kind: 'note',
      text: 'Your orders are awaiting execution.',
      link: links.handlePressOnOrderExecution,
    },
    ORDER_PROCESSING: {
      index: 3,
      kind: 'note',
      text: 'An order will be generated automatically during the next order window.',
      link: links.handlePressOnNewFunds,
    },
    HAS_SECURITIES: { index: 3, kind: 'button', text: 'Close', link: links.handlePressOnSettlementRisk },
  }
  const currentStep = steps[stepState] ?? lastStep

  const handleClose = () =>
    portfolio && closePortfoliosOnboardingProgressIO({ portfolioType: portfolio.manage_type, portfolioId })

  return {
    isVisibleOnboarding: isOn && stepState !== 'COMPLETED',
    isCompleted: stepState === 'HAS_SECURITIES',
    currentStep,
    isIO: isIO || order.isBusy,
    handleClose,
  }
}

export type Onboarding = ReturnType<typeof useOnboardingProgress>
