import { z } from 'zod'
import { Wrapper } from '../../src/api/records/common'
import { OnboardingState } from '../../src/api/records/portfolio'
import type { Call } from '../http'
import { readBody, route } from '../http'
import { portfolioOf } from './lookup'
import { onboardingOf } from './onboarding'

const Position = z.int().nullable()

const Settings = z.object({
  portfolios: z
    .record(
      z.string(),
      z.object({ position: Position, is_hidden: z.boolean(), regulatory_type_position: Position }).partial(),
    )
    .default({}),
  regulatory_types: z.partialRecord(Wrapper, z.object({ position: Position })).default({}),
})

const changeDisplay = (call: Call) => {
  const { portfolios, regulatory_types } = readBody(call, Settings)
  const changes = Object.entries(portfolios).map(([id, display]) => ({
    display,
    portfolio: portfolioOf(call.account, id),
  }))
  for (const { portfolio, display } of changes) Object.assign(portfolio.settings.display, display)
  for (const { settings } of call.account.money.portfolios) {
    const wrapper = regulatory_types[settings.regulatory_type]
    if (wrapper) settings.display.regulatory_type_position = wrapper.position
  }
}

export const displayRoutes = [
  route('PATCH', '/portfolios/display-settings/', changeDisplay),
  route(
    'GET',
    '/portfolios/:id/onboarding/',
    ({ world, account, params }) => {
      const state = onboardingOf(world, account, portfolioOf(account, params.id))
      return state === 'COMPLETED' ? {} : { state }
    },
    { answer: z.object({ state: OnboardingState.optional() }) },
  ),
]
