import type { Id } from '../../src/api/records/common'
import type { World } from '../world'
import type { AccountMoney, PortfolioSettings, PortfolioState } from './state'
import { noMoney } from './state'

export const WRAPPER_POSITIONS = { GIA: 0, ISA: 1, SIPP: 2 }

export const DEFAULT_PRESET = 7
/** In years. */
export const LONGEST_TERM = 100

const FIRST_REFERENCE = 4459

type Kind = Pick<PortfolioSettings, 'regulatory_type' | 'manage_type'>

const PRESET_TYPES = { MANAGED: 'GROWTH', SELF_SELECTED: 'SELF_SELECTED', DIY: null, CASH: null } as const

/** An empty portfolio as the client has just opened it. */
export const newPortfolio = (
  world: Pick<World, 'now'>,
  id: Id,
  { regulatory_type, manage_type, ...settings }: Kind & Partial<PortfolioSettings>,
): PortfolioState => ({
  settings: {
    id,
    title: manage_type === 'CASH' ? 'Cash' : null,
    reference: `BV-${FIRST_REFERENCE + id}`,
    regulatory_type,
    manage_type,
    preset: null,
    preset_type: PRESET_TYPES[manage_type],
    preset_recommended: null,
    preset_modified: null,
    is_default_preset_used: false,
    completed: false,
    state: 'NEW',
    created: world.now(),
    first_topup: null,
    data_confirmed: null,
    is_autoinvest_enabled: false,
    min_autoinvest_amount: null,
    weights_setup_needed: false,
    initial_deposit: null,
    one_off_payment: null,
    monthly_deposit: null,
    target: null,
    share_url: null,
    display: {
      is_hidden: false,
      position: null,
      regulatory_type_position: WRAPPER_POSITIONS[regulatory_type],
    },
    isa: regulatory_type === 'ISA' ? { transferring_in_process: false } : null,
    ...settings,
  },
  settled: 0,
  unsettled: 0,
  inOrders: 0,
  hmrcPending: 0,
  holdings: [],
  contributions: [],
  quickStart: null,
  onboardingClosed: false,
  outline: { title: null, description: '' },
  set: {},
})

/** What every client has from the first day: an empty cash portfolio. */
export const firstMoney = (world: Pick<World, 'now' | 'nextId'>): AccountMoney => ({
  ...noMoney(),
  portfolios: [
    newPortfolio(world, world.nextId(), {
      regulatory_type: 'GIA',
      manage_type: 'CASH',
      state: 'APPROVED',
      completed: true,
    }),
  ],
})
