import { emit } from './fakes/native'
import { screenSize } from './fakes/views'
import { findAll, untilStill } from './harness/screen'
import { findNative, press, pressInOptions, report, see, signIn, until } from './steps'

/** How far the sheet and its footer have moved a view down, in all. */
const getShift = (name: string) => {
  // Updates the animated values that depend on others, as a phone does at each frame.
  Reflect.get(globalThis, '__mapperRun')()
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
  await untilStill('the sheet to stand still', () => getShift('Change'))
  const before = getShift('Change')

  // The window keeps its size, and Android tells the keyboard's height without the bar under it.
  const [height, bar] = [300, 48]
  emit('keyboardDidShow', {
    endCoordinates: { height, screenY: screenSize.height - height - bar },
    duration: 0,
    easing: 'keyboard',
  })
  await until('the footer to rise', () => Math.round(before - getShift('Change')) === height + bar)
})
