/*
 * Checks which wording `getRiskText` picks, how its range stops at the ends of the list, and when
 * it returns nothing.
 */
import { getRiskText } from './getRiskText'

/**
 * Seven titles let D at 3 have two full neighbours on both sides, B to F, while 0 and 5 run past
 * an end.
 */
const titles = ['A', 'B', 'C', 'D', 'E', 'F', 'G']

test.each([
  [3, 5, true, /portfolios B to F are.*recommend D as.*selection of F\.\n\nWhile higher-risk/],
  [0, 1, true, /portfolios A to C are.*\n\nWhile higher-risk/],
  [5, 4, true, /portfolios D to G are.*\n\nWhile lower-risk/],
  [3, 5, false, /^You have selected a portfolio that is more risky/],
  [3, 2, false, /^You have selected a portfolio that is less risky/],
  // A preset without a title can't be named.
  [-1, 0, true, /^You have selected a portfolio that is more risky/],
  [3, -1, true, /^You have selected a portfolio that is less risky/],
  [3, 3, true, /^$/],
])('recommended %d, chosen %d, new questionnaire %s', (recommended, chosen, isNewQuestionnaire, text) => {
  const positions = { recommendedPresetIndex: recommended, currentPresetIndex: chosen }
  // `toMatch` needs a string, so undefined becomes an empty one, which `/^$/` accepts.
  expect(getRiskText({ titles, isNewQuestionnaire, ...positions }) ?? '').toMatch(text)
})
