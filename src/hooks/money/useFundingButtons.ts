import type { Portfolio } from '@/api'
import type { FlowName } from '@/services'
import { navigate, SystemSheetService, trackPlanInterest, trackPortfolio } from '@/services'
import { getClient, isClientApproved, isDIY, isKnown, NavigationActions } from '@/store'
import type { IconName } from '@/theme'
import { useAppDispatch } from '../io/useAppDispatch'
import { useAppSelector } from '../io/useAppSelector'
import { hasSavingsPlan } from './fundingRules'
import { usePortfolioMoney } from './usePortfolioMoney'

/** One row of a portfolio's actions. */
export interface OptionButton {
  title: string
  icon?: IconName<24>
  visible: boolean
  disabled?: boolean
  /** When given, the row tells "On" or "Off". */
  enabled?: boolean
  /** The press asks a question, and the options stay open under it. */
  staysOpen?: boolean
  /** The press is not recorded as a click on the page. */
  isUntracked?: boolean
  onPress: () => unknown
}

/** The rows that lead to a portfolio's money. Each list takes those that it shows, in its own order. */
export const useFundingButtons = (portfolio: Portfolio | null) => {
  const dispatch = useAppDispatch()
  const isApproved = useAppSelector((state) => isClientApproved(getClient(state)))
  const { openAddFunds, openSavingsPlan } = usePortfolioMoney()
  /** Undefined until the plans are known: the row then claims nothing, and its press waits for them. */
  const hasPlan = useAppSelector((state) =>
    portfolio && isKnown(state, ['savingsPlans']) ? hasSavingsPlan(state, portfolio.id) : undefined,
  )

  const addCash: OptionButton = {
    title: 'Add cash',
    visible: isDIY(portfolio),
    onPress: () => {
      trackPortfolio('add_cash', portfolio)
      return portfolio && openAddFunds(portfolio.id)
    },
  }

  const savingsPlan: OptionButton = {
    title: hasPlan === false ? 'Set up a Savings Plan' : 'Savings Plan',
    visible: true,
    enabled: hasPlan,
    isUntracked: true,
    onPress: () => portfolio && openSavingsPlan({ portfolioId: portfolio.id }),
  }

  /** The same row for a menu of options, where a press also records the interest in a first plan. */
  const savingsPlanOption: OptionButton = {
    ...savingsPlan,
    onPress: () => {
      if (portfolio && hasPlan === false) trackPlanInterest('sp_setup_in_menu_options_clicked', portfolio)
      return savingsPlan.onPress()
    },
  }

  const start = (flowName: FlowName) =>
    portfolio && dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId: portfolio.id } }))

  const autoInvest: OptionButton = {
    title: 'AutoInvest available cash',
    visible: isDIY(portfolio),
    enabled: portfolio?.is_autoinvest_enabled,
    // AutoInvest follows the target weights, so these must be set first.
    onPress: () =>
      portfolio?.weights_setup_needed
        ? SystemSheetService.present('HoldingsChangedSheet', { portfolioId: portfolio.id })
        : start('portfolio-auto-invest'),
  }

  const withdrawCash: OptionButton = {
    title: 'Withdraw cash',
    visible: true,
    disabled: !isApproved,
    onPress: () => start('money-withdraw-funds'),
  }

  const moveCash = (title: string, action: 'move_in' | 'move_out'): OptionButton => ({
    title,
    visible: true,
    disabled: !isApproved,
    onPress: () =>
      portfolio &&
      navigate('Entities', 'MoveCashPortfolioScreen', { currentPortfolioId: portfolio.id, action }),
  })
  const moveCashIn = moveCash('Move cash in', 'move_in')
  const moveCashOut = moveCash('Move cash out', 'move_out')

  return { addCash, autoInvest, savingsPlan, savingsPlanOption, withdrawCash, moveCashIn, moveCashOut }
}
