/*
 * Pins the wording of the promo code and referral texts for complete, partial and missing bonus
 * ranges.
 */
import { getAppliedText } from './promocode/getAppliedText'
import { getReferralTexts } from './referral/referralTexts'

// The first row has equal ends written differently, the second shows that pence are cut and
// thousands get a comma.
test.each([
  [{ min: '50', max: '50.00' }, 'bonus of £50 when opening any account and investing £100'],
  [{ min: '25.90', max: '1000' }, 'bonus between £25-£1,000 when opening any account and investing £100'],
  [{ min: '25' }, 'bonus when opening any account and investing £100.'],
  [undefined, 'bonus when opening any account and investing £100.'],
])('a promo code worth %j', (bonus, end) => {
  expect(getAppliedText(bonus)).toBe(`You'll receive your ${end}`)
})

const individual = { referIsaOrGeneralBonusMin: '£1', referIsaOrGeneralBonusMax: '£2' }
/**
 * The amounts differ from the individual ones, so a mix-up of the two ranges would show.
 */
const business = { referFriendOrBusinessBonusMin: '£3', referFriendOrBusinessBonusMax: '£4' }

// The patterns use `\s` around '&' because those spaces are non-breaking, which a plain space
// wouldn't match.
test.each([
  [
    'both ranges',
    { ...individual, ...business },
    /£1\s&\s£2 or £3\s&\s£4 respectively$/,
    [/started’$/, /£2$/, /£4$/],
  ],
  ['the individual range', individual, /bonus$/, [/started’$/, /£2$/]],
  [
    'half an individual range',
    { ...individual, ...business, referIsaOrGeneralBonusMax: '' },
    /bonus$/,
    [/started’$/, /claim your bonus$/, /£4$/],
  ],
])('the referral texts with %s', (_, bonuses, introduction, steps) => {
  // Array lengths must match too, so two patterns also prove that the business step is gone.
  expect(getReferralTexts(bonuses)).toMatchObject({
    introduction: expect.stringMatching(introduction),
    firstSteps: steps.map((step) => expect.stringMatching(step)),
  })
})
