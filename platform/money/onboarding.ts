import type { OnboardingState } from '../../src/api/records/portfolio'
import { addDays, todayOf } from '../days'
import type { Account, World } from '../world'
import { findNominated } from './lookup'
import type { PortfolioState } from './state'
import { holdingsValueOf } from './state'

/** After the first top-up the progress bar is done with. */
const LASTS_DAYS = 90

/** How far the client has come with a portfolio: the first state whose condition holds. */
export const onboardingOf = (world: World, account: Account, portfolio: PortfolioState): OnboardingState => {
  const { client, money } = account
  const { id, manage_type, first_topup } = portfolio.settings
  const isOld = first_topup && first_topup < addDays(todayOf(world), -LASTS_DAYS)
  const nominated = findNominated(account)
  const isAnnounced = money.transactions.some(({ record }) => record.goal === id && record.is_deletable)
  const hasOrder = money.orders.some(
    ({ record }) => record.portfolio_id === id && record.state === 'SUBMITTED',
  )

  if (portfolio.onboardingClosed || isOld || manage_type === 'CASH') return 'COMPLETED'
  if (client.state === 'NEW' || client.state === 'NOT_COMPLETED') return 'REGISTRATION_NOT_COMPLETED'
  if (client.state === 'COMPLETED') return 'REGISTRATION_CHECK'
  if (nominated?.state === 'AWAITING_APPROVAL') return 'BANK_ACCOUNT_AWAITING_APPROVAL'
  if (!first_topup) return isAnnounced ? 'TOPUP_VERIFYING' : 'MAKE_TOPUP'
  if (holdingsValueOf(portfolio)) return 'HAS_SECURITIES'
  if (hasOrder) return 'ORDER_PLACED'
  return manage_type === 'DIY' ? 'PLACE_AN_ORDER' : 'ORDER_PROCESSING'
}
