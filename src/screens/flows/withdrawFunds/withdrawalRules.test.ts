import type { Portfolio } from '@/api'
import { getWithdrawal } from '@/hooks'
import { aPortfolio } from '@/testing'
import { getAmountError, judgeWithdrawal } from './withdrawalRules'

const managed = (withdrawable_cash: string, fields?: Partial<Portfolio>) =>
  aPortfolio({
    manage_type: 'MANAGED',
    preset_recommended: 2,
    safe_withdrawable_cash: '1.00',
    withdrawable_cash,
    ...fields,
  })
const own = (safe_withdrawable_cash: string, withdrawable_cash: string) =>
  aPortfolio({ manage_type: 'DIY', preset_recommended: null, safe_withdrawable_cash, withdrawable_cash })

test.each([
  ['', 'Please enter a value'],
  ['0.0', 'Please enter a value'],
  ['0.01', undefined],
  ['300', undefined],
  ['300.01', 'Cannot exceed available balance'],
])('"%s" of £300: %s', (amount, error) => expect(getAmountError(amount, '300.00')).toBe(error))

test.each<[string, Portfolio, string]>([
  ['managed', managed('230.15'), '50'],
  ['managed, nothing recommended', managed('230.15', { preset_recommended: null }), '230.15'],
  ['the same, overdrawn', managed('-12.00', { preset_recommended: null }), '0'],
  ['managed, the key missing', managed('230.15', { preset_recommended: undefined }), '50'],
  ['ready-made', managed('230.15', { manage_type: 'SELF_SELECTED', preset_recommended: null }), '50'],
  ['DIY', own('230.15', '230.15'), '50'],
])('what leaves when 50 is asked for: %s', (_, portfolio, sent) =>
  expect(getWithdrawal(portfolio, '50').amount).toBe(sent),
)

test.each<[Portfolio, string, string, boolean, boolean]>([
  [managed('-12.00'), '0', '0', false, false],
  [managed('150.10'), '50.10', '150.10', false, false],
  [managed('150.10'), '50.11', '150.10', true, false],
  [managed('80.00'), '', '80.00', true, false],
  [managed('150.10', { manage_type: 'SELF_SELECTED' }), '50', '150.10', false, false],
  [own('40.00', '140.00'), '40', '40.00', false, true],
  [own('40.00', '140.00'), '39.99', '40.00', false, false],
  [own('40.00', '40.00'), '40', '40.00', false, false],
])('balance and warnings, case %#', (portfolio, typed, availableBalance, sellsAll, isAtMaximum) =>
  expect(judgeWithdrawal(portfolio, typed, 100)).toMatchObject({
    availableBalance,
    balanceWillBeLessMinimal: sellsAll,
    isSafeWithdrawalDIYMaximum: isAtMaximum,
  }),
)
