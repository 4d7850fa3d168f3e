/*
 * Writes the referral page's introduction and steps from four bonus bounds that may be absent. Two
 * bounds make a range or, if one is missing, an empty string, and that string removes the words
 * that would name the range.
 */
import type { ReferralBonuses } from '@/api'

/** The words stay on one line. */
const bind = (words: string) => words.replaceAll(' ', '\u00A0')

/**
 * Bounds are joined as they come: '£1' and '£2' give '£1 & £2'. The fallback is '' because it is
 * falsy for `&&` and leaves no trace in a template.
 */
const getRange = (min?: string | null, max?: string | null) => (min && max ? min + bind(' & ') + max : '')

/** A range that lacks an end isn't named. */
export const getReferralTexts = (bonuses: ReferralBonuses) => {
  const individual = getRange(bonuses.referIsaOrGeneralBonusMin, bonuses.referIsaOrGeneralBonusMax)
  const business = getRange(bonuses.referFriendOrBusinessBonusMin, bonuses.referFriendOrBusinessBonusMax)
  // Needs both ranges, as 'respectively' pairs them with the two accounts.
  const ranges = individual && business && ` of between ${individual} or ${business} respectively`
  // Without a business range its step is '' and is filtered out, leaving two first steps.
  return {
    introduction: `Share your unique link to refer a friend to our Individual or Business account, and we'll give you both a randomly selected investment bonus${ranges}`,
    /** Before the step that leads to the terms. */
    firstSteps: [
      `Share your unique referral link with your friend and ask them to create ${bind('an account')} ${bind('by clicking')} ‘Get started’`,
      `When your friend successfully invests at least £100, we'll send you a notification to claim your bonus${individual && ` of between ${individual}`}`,
      business && `Or if your friend invests via a Business Account, you could earn between ${business}`,
    ].filter(Boolean),
    lastSteps: [
      `Remain invested ${bind('for a minimum')} ${bind('of 12 months')} ${bind('to keep')} your bonus`,
      `Refer ${bind('up to 25 of your')} own friends ${bind('or businesses')} ${bind('for the chance')} ${bind('to earn')} more!`,
    ],
  }
}
