/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'

type Row = [client: string, call: string, body: unknown, status: number, answer: unknown]

const invalid = (field: string) => ({ errors: [{ code: 'invalid', message: `${field} is not valid` }] })
const refused = (code: string, message: string) => ({ errors: [{ code, message }] })
const NOT_FOUND = { error: 'not_found' }

const person = { first_name: 'Nina', last_name: 'Example', gender: 'FEMALE', birthday: '1990-01-31' }
const signUp = { type: 'INDIVIDUAL', password: 'x', agreed_with_privacy_policy: 1 }
const passwords = { old_password: 'wrong', new_password1: 'a', new_password2: 'a' }
const answer = { question_id: 106, answer_ids: [1061], value: null }

const ROWS: Row[] = [
  ['anna', 'POST /oauth/token/', { grant_type: 'magic' }, 400, invalid('grant_type')],
  ['anna', 'POST /oauth/reauth/', { password: 'wrong' }, 400, { error: 'wrong_password' }],
  ['anna', 'POST /oauth/2fa/setup/', { password: 'no', action: 'enable' }, 400, { error: 'wrong_password' }],
  [
    'anna',
    'POST /oauth/2fa/setup/',
    { factor: 'PUSH', token: 'setup-2', action: 'enable' },
    400,
    { error: 'This link has expired' },
  ],
  ['anna', 'GET /oauth/2fa/status/', undefined, 404, NOT_FOUND],
  ['anna', 'POST /oauth/2fa/auth/', { key: 'x', action: 'allow' }, 400, { error: 'expired' }],
  ['anna', 'POST /oauth/2fa/recovery_codes/5/confirm/', undefined, 404, NOT_FOUND],
  [
    'anna',
    'POST /client/',
    { ...signUp, email: 'Ben@Example.com' },
    400,
    { email: ['This email is already in use'] },
  ],
  ['anna', 'POST /client/', { ...signUp, email: 'nobody' }, 400, invalid('email')],
  ['anna', 'PATCH /client/', { wealth_source: 'LOTTERY' }, 400, invalid('wealth_source')],
  [
    'anna',
    'POST /client/password/change/',
    passwords,
    400,
    { old_password: ['Your old password was entered incorrectly'] },
  ],
  ['anna', 'PATCH /client/verification_email/', {}, 400, invalid('email')],
  ['anna', 'PATCH /client/avatar/', {}, 400, invalid('avatar')],
  ['anna', 'GET /client/company/', undefined, 404, NOT_FOUND],
  [
    'anna',
    'POST /promocodes/apply/',
    { promocode: 'toString' },
    400,
    refused('invalid_promocode', 'This promo code is not valid'),
  ],
  ['anna', 'POST /bonuses/claim/', {}, 400, refused('no_bonus', 'There is no bonus to claim')],
  ['anna', 'POST /contacts/', person, 400, refused('owner_exists', 'This account already has an owner')],
  ['nina', 'POST /contacts/', { ...person, birthday: '1990-02-31' }, 400, invalid('birthday')],
  ['anna', 'PATCH /contacts/21/', { first_name: 'Mallory' }, 404, NOT_FOUND],
  [
    'anna',
    'PATCH /contacts/11/',
    { email: 'ben@example.com' },
    400,
    { email: ['This email is already in use'] },
  ],
  ['anna', 'PUT /contacts/11/addresses/', { street: 'x' }, 400, invalid('The body')],
  ['anna', 'POST /contacts/phone_confirmation/', { phone: '+447700900999' }, 400, { error: 'already_used' }],
  [
    'anna',
    'POST /oauth/2fa/setup/phone_confirmation/',
    { phone: '+447700900102' },
    400,
    { error: 'already_used' },
  ],
  ['anna', 'POST /contacts/phone_confirmation/', { phone: 'me' }, 400, invalid('phone')],
  ['anna', 'GET /id_check/identity/status/21/', undefined, 404, NOT_FOUND],
  ['anna', 'PATCH /notifications/WEATHER/', { enabled: true }, 404, NOT_FOUND],
  [
    'anna',
    'POST /notifications/close-panel/transfers-from-nominess/',
    { isa_transfer_id: 99 },
    404,
    NOT_FOUND,
  ],
  ['anna', 'GET /questionnaire/questions/', undefined, 400, invalid('regulatory_type')],
  ['anna', 'POST /questionnaire/client_answers/', { ...answer, goal_id: 32 }, 404, NOT_FOUND],
  [
    'anna',
    'POST /questionnaire/client_answers_batch/',
    { goal_id: 16, answers: [answer, { ...answer, answer_ids: [2061] }] },
    400,
    invalid('answer_ids'),
  ],
  ['anna', 'POST /reports/request/', { type: 'STATEMENT', format: 'CSV' }, 400, invalid('format')],
  [
    'anna',
    'POST /reports/request/',
    { type: 'TAX', format: 'PDF', portfolio_ids: [12] },
    400,
    invalid('portfolio_ids'),
  ],
  [
    'anna',
    'POST /reports/request/',
    { type: 'TAX', format: 'PDF', date_from: '2019-04-06', date_to: '2020-04-05' },
    400,
    refused('no_taxable_portfolios', 'You had no taxable portfolio in that time'),
  ],
]

test.each(ROWS)(
  '%s: %s with %j is refused and changes nothing',
  async (name, call, body, status, expected) => {
    const platform = openPlatform()
    const client = platform.as(name)
    const before = structuredClone(platform.world.accounts)
    const [method = '', path = ''] = call.split(' ')
    const send = { GET: client.get, POST: client.post, PUT: client.put, PATCH: client.patch }[method]!
    const response = await send(path, body)
    expect({ status: response.status, body: response.body }).toEqual({ status, body: expected })
    // Wrong passwords are counted, nothing else.
    client.account.profile.wrongPasswords = 0
    expect(platform.world.accounts).toEqual(before)
  },
)

test('a promo code is good once', async () => {
  const anna = openPlatform().as('anna')
  expect((await anna.post('/promocodes/apply/', { promocode: 'WELCOME' })).body).toEqual({
    bonus: { min: '25.00', max: '100.00' },
  })
  expect((await anna.post('/promocodes/apply/', { promocode: 'FIFTY' })).body).toEqual(
    refused('already_applied', 'You have already used a promo code'),
  )
})
