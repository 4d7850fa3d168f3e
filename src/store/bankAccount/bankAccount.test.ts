import { aBankAccount } from '@/testing'
import { stateAfter } from '../stateAfter'
import { getNominatedAccount, getTrueLayerAccounts } from './selectors'
import { BankAccountActions } from './slice'

const accounts = [7, 5, 3].map((id) => aBankAccount({ id, is_nominated: id === 5 }))

test('linked accounts come as the account list has them; one that is not listed yet is left out', () => {
  const state = stateAfter(
    BankAccountActions.setTrueLayerAccounts({ accounts: [3, 7, 8].map((id) => ({ id })) }),
    BankAccountActions.setBankAccounts({ accounts }),
  )
  expect(getTrueLayerAccounts(state).map(({ id }) => id)).toEqual([7, 3])
})

test('withdrawals go to the nominated account', () => {
  expect(getNominatedAccount(stateAfter(BankAccountActions.setBankAccounts({ accounts })))?.id).toBe(5)
  expect(getNominatedAccount(stateAfter())).toBeNull()
})
