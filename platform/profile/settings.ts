import { z } from 'zod'
import { MarketingReview, Referral } from '../../src/api/records/client'
import { NotificationSetting } from '../../src/api/records/content'
import type { Call } from '../http'
import { notFound, readBody, route } from '../http'

const markHint = ({ account, ...call }: Call) => {
  const { key } = readBody(call, z.object({ key: z.string().min(1), is_viewed: z.literal(true) }))
  account.profile.hints[key] = true
}

const Review = z
  .object({
    /** Milliseconds. */
    last_seen: z.number().min(0).max(8.64e15),
    left_review: z.boolean(),
    review_type: z.enum(['TRUSTPILOT', 'ZENDESK']),
  })
  .partial()

const changeReview = ({ account, ...call }: Call) => {
  const { last_seen, ...changes } = readBody(call, Review)
  Object.assign(account.profile.review, changes)
  if (last_seen !== undefined) account.profile.review.last_seen = new Date(last_seen).toISOString()
}

const listNotifications = ({ account }: Call) =>
  Object.entries(account.profile.notifications).map(([type, enabled]) => ({ type, enabled }))

const changeNotification = ({ account, params, ...call }: Call) => {
  const { notifications } = account.profile
  const type = NotificationSetting.shape.type.options.find((each) => each === params.type)
  if (!type) throw notFound()
  notifications[type] = readBody(call, z.object({ enabled: z.boolean() })).enabled
}

export const settingRoutes = [
  route('GET', '/hints/', ({ account }) => account.profile.hints, {
    answer: z.object({ dashboard: z.boolean(), edit_weights: z.boolean() }),
  }),
  route('PATCH', '/hints/', markHint),
  route('GET', '/marketing/review/', ({ account }) => account.profile.review, { answer: MarketingReview }),
  route('PATCH', '/marketing/review/', changeReview),
  route(
    'GET',
    '/marketing/referrals/share-link-data/',
    ({ account }) => ({ link: account.profile.referralLink }),
    { answer: Referral },
  ),
  route('GET', '/notifications/', listNotifications, { answer: z.array(NotificationSetting) }),
  route('PATCH', '/notifications/:type/', changeNotification),
]
