import type { Platform } from './platform'

type Portfolio = import('../src/api/records/portfolio').Portfolio

interface Account {
  client: { id: number }
  allowances: { isa: { remaining_allowance: string } }
  portfolios: Record<string, Portfolio>
}

/** Formats an amount without the app's own functions, which are under test. */
const withPence = (amount: string | number) =>
  Number(amount).toLocaleString('en-GB', { style: 'currency', currency: 'GBP' })

const short = (amount: string | number) => withPence(amount).replace(/\.00$/, '')

/** What the platform holds for a client, in all and in the ISA, written as the app has to show it. */
export const readHoldings = async ({ control }: Platform, email: string) => {
  const account = await control<Account>(`clients/${email}`)
  const all = Object.values(account.portfolios)
  const portfolios = all
    .filter(({ regulatory_type, state }) => regulatory_type === 'ISA' && state === 'APPROVED')
    .map(({ id, manage_type, current_balance, available_to_invest_cash }) => ({
      id,
      kind: manage_type,
      balance: Number(current_balance) ? withPence(current_balance) : '£0',
      cash: Number(available_to_invest_cash) ? withPence(available_to_invest_cash) : '£0',
    }))
  return {
    clientId: account.client.id,
    total: short(all.reduce((total, { current_balance }) => total + Number(current_balance), 0)),
    allowance: short(account.allowances.isa.remaining_allowance),
    portfolios,
    getId: (wanted: string) => portfolios.find(({ kind }) => kind === wanted)!.id,
  }
}
