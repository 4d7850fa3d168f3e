/*
 * Checks that a cut leaves no half tag, entity, comment or reference link, and that link
 * definitions survive.
 */
import { cutMarkdown } from './cutMarkdown'

// The brackets of a reference link count towards the 19: "[Fees][1] are low t" is exactly that
// long.
it.each([
  ['It costs about &pound;5 a year', 'It costs about ...'],
  ['It costs <a href="/fees/">little</a>', 'It costs ...'],
  ['It costs [very little][1]\n\n[1]: /fees/', 'It costs ...\n\n[1]: /fees/'],
  ['[Fees][1] are low this year\n\n[1]: /fees/', '[Fees][1] are low t...\n\n[1]: /fees/'],
  ['It costs [a little][1] a year\n\n[1]: /fees/', 'It costs ...\n\n[1]: /fees/'],
  ['It costs [a bit][1] a year\n\n[1]: /fees/', 'It costs [a bit][1]...\n\n[1]: /fees/'],
  ['It costs <!-- ask the desk --> little', 'It costs ...'],
  ['It costs < 1% in each year', 'It costs < 1% in ea...'],
])('%j is cut to %j', (text, beginning) => {
  expect(cutMarkdown(text, 19)).toBe(beginning)
})
