/*
 * Runs two overlapping sign-ups for one address against mocked calls, and checks that
 * `createAccount` can still find the account after a refusal and a lost answer.
 */
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import { ClientApi } from '../calls/ClientApi'
import { foundAnswer, noAnswer } from '../client/askingFirst'
import { createAccount } from './createAccount'

const fields = {
  type: 'INDIVIDUAL',
  email: 'zoe@example.com',
  password: 'Password123',
  agreed_with_privacy_policy: '1',
  agreed_with_promo_notifications: false,
} as const

// Both tries send one password, so its count is 2. The refusal deletes a password only at count 1,
// so `find` still has it to sign in with.
test('a late refusal of the first try keeps the password with which the second has opened the account', async () => {
  const answers: ((response: ApiResponse<never>) => void)[] = []
  jest.spyOn(ClientApi, 'create').mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const tokens = { access_token: 'access', refresh_token: 'refresh', scope: 'fully_authorised' }
  jest.spyOn(AuthApi, 'login').mockResolvedValue(foundAnswer(tokens) as never)
  // Any state but `NEW` would make `signInSilently` revoke the tokens.
  jest.spyOn(AuthApi, 'getClient').mockResolvedValue(foundAnswer({ state: 'NEW' }) as never)

  const tries = [createAccount(fields), createAccount(fields)]
  answers[0]?.({ ...noAnswer, status: 400 })
  await tries[0]
  answers[1]?.(noAnswer)
  expect(await tries[1]).toMatchObject({ ok: true, data: tokens })
})
