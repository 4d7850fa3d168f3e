import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { TransferProvider } from '../../src/api/records/content'
import { ISATransfer, ISATransferResult, SIPPTransfer } from '../../src/api/records/portfolio'
import type { Call } from '../http'
import { invalid, readBody, refuseWithText, route } from '../http'
import { money } from './amount'
import { Amount } from './input'
import { openPortfolioOf, portfolioOf } from './lookup'
import { newPortfolio } from './newPortfolio'
import { providersOf } from './providers'

const STEPS = [
  { short_name: 'Request received', description: 'We have your transfer request.' },
  { short_name: 'Sent to provider', description: 'Your old provider has our request.' },
  { short_name: 'Cash on its way', description: 'Your old provider is sending the money.' },
  { short_name: 'Completion', description: 'The money is in your portfolio.' },
]

/** The steps of a transfer, of which the first ones are done. */
export const stepsDone = (count: number): ISATransfer['steps'] =>
  STEPS.map((step, place) => ({ ...step, state: place < count ? 'DONE' : 'TO_DO', error: null }))

/** Kept without blanks at its ends. */
const AccountNumber = z.string().trim().min(1)

const ISAWish = z.object({
  portfolio_id: Id.nullable(),
  isa_provider_id: Id.nullable(),
  isa_provider_name: z.string().nullish(),
  isa_account: AccountNumber,
  transfer_current_year: z.enum(['YES', 'NO']),
  transfer_previous_years: z.enum(['NO', 'ALL', 'PART']),
  previous_years_amount: Amount.nullish(),
  transfer_details: z.literal(true),
})

const openISA = ({ world, account }: Call) => {
  const portfolio = newPortfolio(world, world.nextId(), {
    regulatory_type: 'ISA',
    manage_type: 'DIY',
    state: 'APPROVED',
    completed: true,
  })
  account.money.portfolios.push(portfolio)
  return portfolio
}

const transferISA = (call: Call) => {
  const { world, account } = call
  const { portfolio_id, isa_provider_id, isa_provider_name, isa_account } = readBody(call, ISAWish)
  const wanted = portfolio_id === null ? null : openPortfolioOf(account, portfolio_id, 'portfolio_id')
  if (wanted && wanted.settings.regulatory_type !== 'ISA') {
    throw refuseWithText('not_an_isa', 'An ISA can only move into an ISA')
  }
  const provider = providersOf(world).find(({ id }) => id === isa_provider_id)
  if (isa_provider_id !== null && provider?.regulatory_type !== 'ISA') throw invalid('isa_provider_id')
  const providerName = provider?.name ?? isa_provider_name
  if (!providerName) throw invalid('isa_provider_name')

  const portfolioId = (wanted ?? openISA(call)).settings.id
  const record: ISATransfer = {
    id: world.nextId(),
    provider_name: providerName,
    account_number: isa_account,
    estimated_completion_date: null,
    steps: stepsDone(1),
  }
  account.money.isaTransfers.push({ portfolioId, record })
  const prefill = account.client.isa_transfer_prefilled_data
  if ('isa_transfer' in prefill) prefill.isa_transfer = record.id
  return {
    portfolio_id: portfolioId,
    isa_provider_id,
    jotform_link: provider?.signature_type ? `${world.origin}/transfer-signature/${record.id}/` : null,
  }
}

const closePanel = (call: Call) => {
  const { portfolio_id } = readBody(call, z.object({ portfolio_id: Id }))
  const { settings } = portfolioOf(call.account, portfolio_id)
  if (settings.isa) settings.isa.transferring_in_process = false
}

const SIPPWish = z.object({
  portfolio: Id.nullish(),
  provider: Id,
  plan_number: AccountNumber,
  amount: Amount.transform(money),
  part_type: z.literal('FULL'),
  asset_transfer_type: z.enum(['IN_SPECIE', 'ENCASH']),
})

const transferSIPP = (call: Call) => {
  const { world, account } = call
  const { portfolio, provider, plan_number, amount } = readBody(call, SIPPWish)
  if (!providersOf(world).some(({ id, regulatory_type }) => id === provider && regulatory_type === 'SIPP')) {
    throw invalid('provider')
  }
  if (portfolio && portfolioOf(account, portfolio).settings.regulatory_type !== 'SIPP') {
    throw refuseWithText('not_a_pension', 'A pension can only move into a pension')
  }
  const record = { id: world.nextId(), provider, plan_number, amount, created: world.now() }
  account.money.sippTransfers.push({ portfolioId: portfolio ?? null, record })
}

const listISATransfers = ({ account, params }: Call) => {
  const { id } = portfolioOf(account, params.id).settings
  return account.money.isaTransfers
    .filter(({ portfolioId }) => portfolioId === id)
    .map(({ record }) => record)
}

export const transferRoutes = [
  route('GET', '/portfolios/:id/transfers-from-nominess/', listISATransfers, {
    answer: z.array(ISATransfer),
  }),
  route('POST', '/portfolios/transfer-isa/', transferISA, {
    answer: ISATransferResult,
  }),
  route('POST', '/portfolios/close-isa-panel/', closePanel),
  route('POST', '/portfolios/sipp-transfer-request/', transferSIPP),
  route(
    'GET',
    '/nominees-transfers/requests/',
    ({ account }) => account.money.sippTransfers.map(({ record }) => record),
    { answer: z.array(SIPPTransfer) },
  ),
  route('GET', '/nominees-transfers/providers/', ({ world }) => providersOf(world), {
    answer: z.array(TransferProvider),
  }),
]
