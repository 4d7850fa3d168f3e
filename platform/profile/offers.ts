import { z } from 'zod'
import { Bonus, PromocodeBonus, PromocodeStatus } from '../../src/api/records/client'
import { Decimal } from '../../src/api/records/common'
import type { Call } from '../http'
import { readBody, refuseWithText, route } from '../http'
import { units } from '../money/amount'
import { payBonus } from '../money/cash'

const PROMOCODES: Record<string, { min: string; max: string }> = {
  WELCOME: { min: '25.00', max: '100.00' },
  FIFTY: { min: '50.00', max: '50.00' },
}

const applyPromocode = ({ account, ...call }: Call) => {
  const { promocode } = readBody(call, z.object({ promocode: z.string() }))
  if (account.profile.promocodeApplied) {
    throw refuseWithText('already_applied', 'You have already used a promo code')
  }
  const code = promocode.trim().toUpperCase()
  if (!Object.hasOwn(PROMOCODES, code)) {
    throw refuseWithText('invalid_promocode', 'This promo code is not valid')
  }
  account.profile.promocodeApplied = true
  return { bonus: PROMOCODES[code] }
}

const listBonuses = ({ account, query }: Call) =>
  ['', 'NEW'].includes(query.get('state') ?? '') ? account.profile.bonuses : []

const claimBonus = ({ world, account }: Call) => {
  const { bonuses } = account.profile
  const [bonus] = bonuses
  const target = account.money.portfolios.find(
    ({ settings }) => settings.manage_type === 'CASH' && settings.regulatory_type === 'GIA',
  )
  if (!bonus || !target) throw refuseWithText('no_bonus', 'There is no bonus to claim')
  account.profile.bonuses = bonuses.slice(1)
  payBonus(world, account, target, units(bonus.amount))
  return { amount: bonus.amount }
}

export const offerRoutes = [
  route(
    'GET',
    '/promocodes/status/',
    ({ account }) => ({ status: account.profile.promocodeApplied ? 'APPLIED' : 'AVAILABLE' }),
    { answer: PromocodeStatus },
  ),
  route('POST', '/promocodes/apply/', applyPromocode, {
    answer: PromocodeBonus,
  }),
  route('GET', '/bonuses/', listBonuses, { answer: z.array(Bonus) }),
  route('POST', '/bonuses/claim/', claimBonus, { answer: z.object({ amount: Decimal }) }),
]
