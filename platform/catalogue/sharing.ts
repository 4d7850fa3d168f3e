import { z } from 'zod'
import { SharingData } from '../../src/api/records/securities'
import type { Call } from '../http'
import { readBody, route } from '../http'
import { writeWeight } from '../money/amount'
import { portfolioOf } from '../money/lookup'
import type { PortfolioState } from '../money/state'
import type { World } from '../world'
import { breakdownOf } from './lookThrough'
import { ofDraft, targetsOf } from './subjects'

/** Where anybody with the link sees the outline. */
export const shareUrlOf = ({ origin }: Pick<World, 'origin'>, { settings }: PortfolioState) =>
  `${origin}/shared/${settings.reference}/`

const Changes = z.object({ is_enabled: z.boolean(), title: z.string(), description: z.string() }).partial()

const changeSharing = (call: Call) => {
  const portfolio = portfolioOf(call.account, call.params.id)
  const { is_enabled, ...texts } = readBody(call, Changes)
  Object.assign(portfolio.outline, texts)
  if (is_enabled !== undefined) {
    portfolio.settings.share_url = is_enabled ? shareUrlOf(call.world, portfolio) : null
  }
}

/** Tells how the portfolio is meant to be, never what it is worth. */
const getSharingData = ({ world, account, params }: Call): SharingData => {
  const portfolio = portfolioOf(account, params.id)
  const { outline, settings } = portfolio
  const draft = [...targetsOf(world, portfolio)]
    .filter(([, weight]) => weight > 0)
    .map(([security_id, weight]) => ({ security_id, weight }))
  const subject = ofDraft(world, draft, null)
  const { regions, sectors, equities, equity_types: types } = breakdownOf(world, subject)
  return {
    title: outline.title ?? settings.title,
    description: outline.description,
    referral_url: account.profile.referralLink,
    securities: subject.parts.map(({ security, target }) => ({
      id: security.id,
      title: security.title,
      logo_uri: security.logo_uri,
      ticker: security.ticker ?? '',
      target_weight: writeWeight(target),
      ter: security.ter,
      ...(security.estimated_yield && { estimated_yield: security.estimated_yield }),
      dividends_type: security.dividends_type,
    })),
    regions,
    sectors,
    equities,
    equity_types: {
      STOCK: types.STOCK?.actual_weight ?? '0.00',
      BOND: types.BOND?.actual_weight ?? '0.00',
      ALTERNATIVE: types.ALTERNATIVE?.actual_weight ?? '0.00',
    },
  }
}

export const sharingRoutes = [
  route('PATCH', '/portfolio/:id/share/', changeSharing),
  route('GET', '/portfolio/:id/sharing_data/', getSharingData, { answer: SharingData }),
]
