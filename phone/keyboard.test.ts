/*
 * Checks that the keyboard neither hides what is needed nor costs an extra tap. Nothing is laid
 * out here, so the journeys read animated offsets, properties and the commands sent to native
 * views instead of positions on a screen.
 */
import { keyboardHeight, showKeyboard } from './fakes/keyboard'
import { phone } from './fakes/phone'
import { tellFocus } from './fakes/views'
import { findAll, untilStill } from './harness/screen'
import { findNative, press, pressInOptions, report, see, signIn, type, until } from './steps'

/** How far the sheet and its footer have moved a view down, in all. */
const getShift = (name: string) => {
  // Updates the animated values that depend on others, as a phone does at each frame.
  Reflect.get(globalThis, '__mapperRun')()
  // Only the views around the first match count. Offsets of 300 and -50 add up to 250; a view
  // without an animated style adds nothing, and a name that isn't drawn gives 0.
  const moves: { translateY?: number }[] = (findAll(name)[0]?.around ?? []).flatMap(
    ({ props }) => props.jestAnimatedStyle?.value?.transform ?? [],
  )
  return moves.reduce((sum, { translateY = 0 }) => sum + translateY, 0)
}

test("a sheet's footer rises by all that the keyboard covers", async () => {
  await signIn()
  await press('portfolio-12')
  await pressInOptions('Rename portfolio')
  await see('Change')
  report(await findNative('TextInput', 'Portfolio name'), 'onFocus', { target: 1 })
  // The sheet is still moving while it opens, and a value read on its way would spoil the
  // comparison below.
  await untilStill('the sheet to stand still', () => getShift('Change'))
  const before = getShift('Change')

  showKeyboard()
  // Rising makes the shift smaller: from 40 to -260 is a rise of 300. Rounding allows for the
  // fractions of an animation.
  await until('the footer to rise', () => Math.round(before - getShift('Change')) === keyboardHeight)
})

test('one tap opens an ETF that a collection has found, also while the keyboard is open', async () => {
  await signIn()
  await press('etf-range', 'income')
  await see('collection-page')
  await type('Search', 'property')
  tellFocus()
  showKeyboard()
  // Pressed just once, so a tap that did no more than close the keyboard would fail the journey.
  await press('Global Property')
  await see('security-screen')
})

test('a refused amount closes the keyboard, under which its reason may lie', async () => {
  await signIn()
  await press('portfolio-12', 'Invest')
  await type('Amount', '250.01')
  tellFocus()
  await press('Review order')
  await see('Not enough in your portfolio')
  // Waits for late commands too, as a focus that follows the blur would bring the keyboard back.
  await untilStill('the focus', () => phone.commands.length)
  expect(phone.commands.map(({ name }) => name).filter((name) => /focus|blur/.test(name))).toEqual(['blur'])
})

test('the search among the companies of a ready-made portfolio stays above the keyboard', async () => {
  await signIn()
  await press('portfolio-20', 'Portfolio details', 'Holdings')
  const { around } = await until('the search', () => findAll('Search')[0])
  expect(around.some(({ props }) => props.behavior === 'padding')).toBe(true)
})
