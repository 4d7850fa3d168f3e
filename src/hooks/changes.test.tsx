/*
 * Checks which requests a change sends, which reloads follow it and what its caller is told.
 * `changes` lists each change with its own request and its reloads, and `make` runs one of them
 * through the hooks that `useChanges` merges, then hands back the error, the calls and the first
 * body. Every row goes through the case where the reload fails, and one row also through a refusal
 * and a lost answer. All tests share one `app`, so each starts from a reset and a fresh login.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { IOResult } from '@/api'
import { setUpApp, withStore } from '@/testing'
import { useBankAccount } from './bankAccounts/useBankAccount'
import { useBankAccountIO } from './bankAccounts/useBankAccountIO'
import { useContactIO } from './contacts/useContactIO'
import { useContactOperationsIO } from './contacts/useContactOperationsIO'
import { useHintIO } from './hints/useHintIO'
import { useMarketingIO } from './marketing/useMarketingIO'
import { useReportIO } from './reports/useReportIO'

const app = setUpApp()

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  // Empties the record of requests, so that what `make` takes later belongs to the change alone
  // and can be compared as a whole list.
  await app.takeRequests()
})

const useChanges = () => ({
  ...useBankAccount(),
  ...useBankAccountIO(),
  ...useContactIO(),
  ...useContactOperationsIO(),
  ...useHintIO(),
  ...useMarketingIO(),
  ...useReportIO(),
})
type Changes = ReturnType<typeof useChanges>

const numbers = { sort_code: '200000', account_number: '12345678' }
const address = {
  street: '1 High Street',
  street2: '',
  city: 'London',
  postcode: 'SW1A 1AA',
  country: 2635167,
  months_at_address: 14,
  is_current: true,
}
const report = { type: 'TAX', format: 'PDF', date_from: '2026-01-01', date_to: '2026-02-01' } as const

/** A change, its request and what it reloads. */
const changes: [string, (hooks: Changes) => Promise<IOResult<unknown>>, string, string[]][] = [
  [
    'a new bank account',
    ({ makeBankAccount }) => makeBankAccount(numbers),
    'POST /bank-accounts/',
    ['GET /bank-accounts/', 'GET /bank-accounts/'],
  ],
  [
    'other numbers of a bank account',
    ({ makeBankAccount }) => makeBankAccount(numbers, 71),
    'PATCH /bank-accounts/71/',
    ['GET /bank-accounts/', 'GET /bank-accounts/'],
  ],
  [
    'the account for withdrawals',
    ({ setNominatedBankAccountIO }) => setNominatedBankAccountIO(71),
    'POST /bank-accounts/71/nominate/',
    ['GET /bank-accounts/'],
  ],
  [
    "a person's name",
    ({ updateContactIO }) => updateContactIO({ id: '1', middle_name: 'Maria' }),
    'PATCH /contacts/1/',
    ['GET /contacts/'],
  ],
  [
    'an address',
    ({ createAddressIO }) => createAddressIO({ contact_id: 1, address }),
    'POST /contacts/1/addresses/',
    ['GET /contacts/'],
  ],
  [
    'a seen hint',
    ({ updateHintIO }) => updateHintIO({ key: 'dashboard', is_viewed: true }),
    'PATCH /hints/',
    ['GET /hints/'],
  ],
  [
    'a review',
    ({ updateReviewIO }) => updateReviewIO({ last_seen: 1 }),
    'PATCH /marketing/review/',
    ['GET /marketing/review/'],
  ],
  [
    'a wanted report',
    ({ createReportRequestIO }) => createReportRequestIO(report),
    'POST /reports/request/',
    ['GET /client/documents/'],
  ],
]

const make = async (change: (hooks: Changes) => Promise<IOResult<unknown>>) => {
  const { result } = renderHook(useChanges, { wrapper: withStore(app.store) })
  // The requests are taken only after the change's promise has settled, so reloads that the change
  // waits for are among them, in the order sent.
  const { error } = await act(() => change(result.current))
  const requests = await app.takeRequests()
  return { error, calls: requests.map(({ method, path }) => `${method} ${path}`), body: requests[0]?.body }
}

test.each(changes)(
  '%s that was made stays made when the reload fails',
  async (_, change, request, reloads) => {
    // "PATCH /bank-accounts/71/" gives the method "PATCH" and the path "/bank-accounts/71/".
    const [method, path = ''] = request.split(' ')
    await app.addRule({ path, method, status: 200, body: { id: 1 } })
    // Limited to GET, so it can't catch the POST or PATCH itself. No row expects more than two
    // reloads, so nine failures cover them all.
    await app.addRule({ path: '/**', method: 'GET', times: 9, status: 500, body: {} })
    const { error, calls, body } = await make(change)
    expect(error).toBeUndefined()
    expect(calls).toEqual([request, ...reloads])
    expect(body).not.toHaveProperty('id')
  },
)

// One change stands for all that leave no note.
describe.each([changes[2]!])('%s', (_, change, request, reloads) => {
  const [method, path = ''] = request.split(' ')
  test.each([
    ['that is refused reloads nothing', { status: 400, body: {} }, false, []],
    ['that got no answer is looked up', { status: 0 }, true, reloads],
  ])('%s', async (_name, answer, isUnanswered, calls) => {
    await app.addRule({ path, method, ...answer })
    const made = await make(change)
    expect(made.error).toBeDefined()
    // Both answers leave an error, and only `isUnanswered` tells them apart. After a refusal
    // nothing has changed, so the request stands alone; after silence the nomination may have been
    // carried out, so the accounts are fetched too.
    expect([Boolean(made.error?.meta?.isUnanswered), made.calls]).toEqual([isUnanswered, [request, ...calls]])
  })
})
