import { z } from 'zod'
import { Id, Manage, Wrapper } from '../../src/api/records/common'
import { Portfolio } from '../../src/api/records/portfolio'
import { findPreset } from '../find'
import type { Call } from '../http'
import { invalid, Refusal, readBody, refuseWithText, route } from '../http'
import { changePreset } from './changePreset'
import { figuresOf, portfolioRecord } from './figures'
import { Between, CashBuffer, OptionalMoney } from './input'
import { portfolioOf } from './lookup'
import { DEFAULT_PRESET, LONGEST_TERM, newPortfolio, WRAPPER_POSITIONS } from './newPortfolio'
import type { PortfolioState } from './state'

const NewPortfolio = z.object({
  regulatory_type: Wrapper,
  manage_type: Manage,
  is_default_preset_used: z.boolean().default(false),
  preset: Id.nullish(),
  agreed_with_self_selected_terms: z.boolean().optional(),
})

const checkPreset = ({ world }: Pick<Call, 'world'>, preset: number | null | undefined) => {
  if (preset && !findPreset(world, preset)) throw invalid('preset')
}

const recordOf = ({ world, account }: Pick<Call, 'world' | 'account'>, portfolio: PortfolioState) =>
  portfolioRecord(world, account, portfolio)

/** The place that the client has given to portfolios of that kind. */
const wrapperPosition = ({ account }: Call, wrapper: Wrapper) =>
  account.money.portfolios.find(({ settings }) => settings.regulatory_type === wrapper)?.settings.display
    .regulatory_type_position ?? WRAPPER_POSITIONS[wrapper]

const createPortfolio = (call: Call) => {
  const wanted = readBody(call, NewPortfolio)
  const { regulatory_type, manage_type, is_default_preset_used } = wanted
  const isReadyMade = manage_type === 'SELF_SELECTED'
  checkPreset(call, wanted.preset)
  if (isReadyMade && !wanted.preset) throw invalid('preset')
  if (isReadyMade && !wanted.agreed_with_self_selected_terms) throw invalid('agreed_with_self_selected_terms')

  const { world, account } = call
  const portfolio = newPortfolio(world, world.nextId(), {
    regulatory_type,
    manage_type,
    is_default_preset_used,
    preset: isReadyMade ? (wanted.preset ?? null) : is_default_preset_used ? DEFAULT_PRESET : null,
  })
  portfolio.settings.display.regulatory_type_position = wrapperPosition(call, regulatory_type)
  account.money.portfolios.push(portfolio)
  return recordOf(call, portfolio)
}

const Changes = z
  .object({
    title: z.string().max(200).nullable(),
    regulatory_type: Wrapper,
    preset: Id.nullable(),
    term: Between(0, LONGEST_TERM),
    target: OptionalMoney,
    initial_deposit: OptionalMoney,
    one_off_payment: OptionalMoney,
    monthly_deposit: OptionalMoney,
    is_autoinvest_enabled: z.boolean(),
    min_autoinvest_amount: CashBuffer,
    is_isa_transfer: z.boolean(),
    completed: z.boolean(),
  })
  .partial()

const changePortfolio = (call: Call) => {
  const { world, account, params } = call
  const portfolio = portfolioOf(account, params.id)
  const { settings } = portfolio
  const { preset, is_isa_transfer, completed, regulatory_type, ...changes } = readBody(call, Changes)
  checkPreset(call, preset)
  if (regulatory_type && regulatory_type !== settings.regulatory_type && settings.state !== 'NEW') {
    throw refuseWithText('invalid', 'regulatory_type of an open portfolio cannot change')
  }
  if (changes.is_autoinvest_enabled && settings.weights_setup_needed) {
    throw new Refusal(400, { is_autoinvest_enabled: ['Set your target weights first'] })
  }

  Object.assign(settings, changes)
  if (regulatory_type && regulatory_type !== settings.regulatory_type) {
    settings.regulatory_type = regulatory_type
    settings.display.regulatory_type_position = wrapperPosition(call, regulatory_type)
    settings.isa = regulatory_type === 'ISA' ? { transferring_in_process: false } : null
  }
  if (preset !== undefined) changePreset(world, portfolio, preset)
  if (is_isa_transfer !== undefined && settings.isa) settings.isa.transferring_in_process = is_isa_transfer
  if (completed) {
    settings.completed = true
    if (settings.state === 'NEW') {
      settings.state = account.client.state === 'APPROVED' ? 'APPROVED' : 'COMPLETED'
    }
  }
  return recordOf(call, portfolio)
}

const deletePortfolio = ({ world, account, params }: Call) => {
  const portfolio = portfolioOf(account, params.id)
  if (!figuresOf(world, account, portfolio).is_deletable) {
    throw refuseWithText('not_deletable', 'This portfolio cannot be deleted')
  }
  const { id } = portfolio.settings
  const { money } = account
  money.portfolios = money.portfolios.filter((each) => each !== portfolio)
  money.orders = money.orders.filter(({ record }) => record.portfolio_id !== id)
  money.isaTransfers = money.isaTransfers.filter(({ portfolioId }) => portfolioId !== id)
  // An announced transfer has nowhere to arrive any more.
  money.transactions = money.transactions.filter(({ record }) => record.goal !== id || !record.is_deletable)
}

export const portfolioRoutes = [
  route(
    'GET',
    '/portfolios/',
    (call) => call.account.money.portfolios.map((portfolio) => recordOf(call, portfolio)),
    { answer: z.array(Portfolio) },
  ),
  route('POST', '/portfolios/', createPortfolio, { answer: Portfolio }),
  route('GET', '/portfolios/:id/', (call) => recordOf(call, portfolioOf(call.account, call.params.id)), {
    answer: Portfolio,
  }),
  route('PATCH', '/portfolios/:id/', changePortfolio, { answer: Portfolio }),
  route('DELETE', '/portfolios/:id/', deletePortfolio),
]
