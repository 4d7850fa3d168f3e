/** @jest-environment node */
import type { ContractCall } from '../testing/walk'
import { walkContract } from '../testing/walk'
import { profileRoutes } from '.'

const upload = (field: string) => {
  const form = new FormData()
  form.append(field, new Blob(['picture'], { type: 'image/jpeg' }), 'picture.jpg')
  return form
}

const PASSWORD = 'Password123'
const ADDRESS = {
  street: '1 High Street',
  street2: null,
  city: 'York',
  postcode: 'YO1 7HH',
  country: 2635167,
}
const ANSWER = { id: null, question_id: 106, goal_id: 16, answer_ids: [1063], value: null }

const CALLS: ContractCall[] = [
  [
    'anna',
    'POST /oauth/token/',
    { grant_type: 'password', username: 'anna@example.com', password: PASSWORD },
  ],
  ['anna', 'POST /oauth/revoke-token/', { client_id: 'app', token: 'unknown' }],
  ['anna', 'POST /oauth/reauth/', { password: PASSWORD }],
  ['anna', 'GET /oauth/ping/'],
  ['tara', 'GET /oauth/2fa/auth_factors/'],
  ['tara', 'GET /oauth/2fa/details/'],
  ['anna', 'POST /oauth/2fa/setup/', { password: PASSWORD, action: 'disable', type: 'push_and_sms' }],
  ['anna', 'POST /oauth/2fa/setup/email/'],
  ['tara', 'POST /oauth/2fa/sms/send/', {}],
  ['anna', 'POST /oauth/2fa/setup/phone_confirmation/', { phone: '+447700900101' }],
  ['anna', 'POST /contacts/phone_confirmation/', { phone: '+447700900555' }],
  ['tara', 'POST /oauth/2fa/resend/', {}],
  ['tara', 'GET /oauth/2fa/requests/'],
  ['tara', 'POST /oauth/2fa/recovery_codes/'],
  ['tara', 'POST /oauth/2fa/recovery_codes/auth/login/', { code: 'quiet river stone maple under cloud' }],
  [
    'anna',
    'POST /client/',
    {
      type: 'INDIVIDUAL',
      email: 'new@example.com',
      password: 'x',
      agreed_with_privacy_policy: 1,
      agreed_with_promo_notifications: false,
    },
  ],
  ['anna', 'GET /client/'],
  ['anna', 'PATCH /client/', { agreed_with_terms: 4, third_party_notification_email: 'boss@example.com' }],
  ['ben', 'POST /client/declaration/sign/', { declaration: 'SIPP' }],
  ['anna', 'POST /client/password/reset/', { email: 'nobody@example.com' }],
  [
    'anna',
    'POST /client/password/change/',
    { old_password: PASSWORD, new_password1: 'new', new_password2: 'new' },
  ],
  ['anna', 'PATCH /client/verification_email/', { email: 'anna@example.com' }],
  ['anna', 'PATCH /client/avatar/', upload('avatar')],
  ['anna', 'POST /client/message/', { email: 'anna@example.com', name: 'Anna', message: 'Hello' }],
  [
    'anna',
    'POST /client/gcm/',
    {
      registration_id: 'x',
      cloud_message_type: 'FCM',
      application_key: 'app',
      permissions_status: 'granted',
    },
  ],
  ['olive', 'GET /client/company/'],
  ['olive', 'GET /client/significant_control/'],
  ['anna', 'GET /contacts/'],
  [
    'nina',
    'POST /contacts/',
    { first_name: 'Nina', last_name: 'Example', gender: 'FEMALE', birthday: '1990-01-31', phone: '' },
  ],
  ['anna', 'PATCH /contacts/11/', { nationalities: [2635167, 690791] }],
  ['anna', 'PUT /contacts/11/addresses/', [{ ...ADDRESS, years: 5, months: 0, is_current: true }]],
  ['anna', 'POST /contacts/11/addresses/', ADDRESS],
  ['milo', 'POST /contacts/41/files/', upload('document_bill')],
  ['milo', 'GET /id_check/identity/status/41/'],
  ['milo', 'POST /id_check/identity/generate_sdk_token/41/', { referrer: '*' }],
  ['milo', 'POST /id_check/documents/start/41/'],
  ['milo', 'GET /id_check/documents/status/41/'],
  ['anna', 'GET /id-check/gbg-authentication-bank-account/status/3/'],
  ['anna', 'GET /promocodes/status/'],
  ['anna', 'POST /promocodes/apply/', { promocode: 'FIFTY' }],
  ['ben', 'GET /bonuses/?state=NEW'],
  ['ben', 'POST /bonuses/claim/', {}],
  ['olive', 'GET /questionnaire/questions/?client_type=SME&regulatory_type=GIA&preset_type=GROWTH'],
  ['anna', 'GET /questionnaire/client_answers/?goal_id=16'],
  ['anna', 'POST /questionnaire/client_answers/', ANSWER],
  ['anna', 'PATCH /questionnaire/client_answers/161/', { answer_ids: [], value: 42, goal_id: 16 }],
  ['anna', 'DELETE /questionnaire/client_answers/?goal_id=16'],
  ['anna', 'POST /questionnaire/client_answers_batch/', { goal_id: 16, answers: [ANSWER] }],
  [
    'anna',
    'POST /questionnaire/recommended_preset/',
    { client_type: 'INDIVIDUAL', regulatory_type: 'GIA', preset_type: 'GROWTH', answers: [ANSWER] },
  ],
  ['anna', 'GET /portfolios/recommended/16/10/'],
  ['anna', 'GET /hints/'],
  ['nina', 'PATCH /hints/', { key: 'dashboard', is_viewed: true }],
  ['anna', 'GET /marketing/review/'],
  ['anna', 'PATCH /marketing/review/', { last_seen: 1_770_000_000_000 }],
  ['anna', 'GET /marketing/referrals/share-link-data/'],
  ['anna', 'GET /notifications/'],
  ['anna', 'PATCH /notifications/PROMO/', { enabled: false }],
  ['anna', 'GET /notifications/panels/?scope=CLIENT'],
  ['anna', 'POST /notifications/close-panel/transfers-from-nominess/', { isa_transfer_id: 1 }],
  ['anna', 'GET /reports/'],
  ['anna', 'GET /client/documents/'],
  ['anna', 'GET /reports/types/'],
  ['anna', 'POST /reports/request/', { type: 'TAX', format: 'PDF', portfolio_ids: null }],
]

// These need earlier calls: signIn.test.ts covers them.
const IN_STEPS = [
  '/oauth/2fa/status/',
  '/oauth/2fa/auth/',
  '/oauth/2fa/sms/auth/',
  '/oauth/2fa/recovery_codes/:id/confirm/',
  '/oauth/2fa/setup/recovery_codes/:id/confirm/',
]

walkContract(
  profileRoutes.filter(({ path }) => !IN_STEPS.includes(path)),
  CALLS,
)
