import type { Id } from '../../src/api/records/common'
import type { World } from '../world'
import type { PortfolioState } from './state'

/** Only the plan changes: what the portfolio holds stays. */
export const changePreset = (
  world: Pick<World, 'now'>,
  { settings }: Pick<PortfolioState, 'settings'>,
  preset: Id | null,
) => {
  if (preset !== settings.preset && settings.state !== 'NEW') settings.preset_modified = world.now()
  settings.preset = preset
}
