/**
 * Checks which presses `scenes` ignores after something new has come to show, on a faked clock
 * that moves only when a test advances it. Most tests press once, let a scene change, arrive or be
 * uncovered, and press again after a chosen pause; true means that the press was ignored. The
 * pauses lie just inside or on the limits of 300 ms for seeing and 1000 ms for reading.
 */
type Scenes = typeof import('./scenes')['scenes']

const arrow = { x: 20, y: 30 }
const far = { x: 200, y: 700 }

let scenes: Scenes

beforeEach(() => {
  jest.useFakeTimers()
  // `scenes` keeps its last press, veil and counts in the module itself, so each test loads a new
  // one.
  jest.isolateModules(() => {
    scenes = require('./scenes').scenes
  })
})
afterEach(() => jest.useRealTimers())

/** Presses so many milliseconds after the last press or change. */
const press = (pause: number, spot: Parameters<Scenes['ignores']>[0] = arrow) => {
  jest.advanceTimersByTime(pause)
  return scenes.ignores(spot, performance.now())
}

const showAfterButton = () => {
  // Comes first because `expect` draws the veil, which copies from the last press whether it was
  // wide.
  scenes.widen()
  scenes.expect()
}

// The first press is at 20, 30 and a finger's width is 24. So 30, 40 is near, while 300, 80 lies
// 50 too low even for a wide button, whose veil leaves only the height to count. At exactly 300 or
// 1000 ms the veil has lifted.
test.each<[string, () => void, Parameters<Scenes['ignores']>[0], number, boolean]>([
  ['on the next screen', () => scenes.change(), arrow, 150, true],
  ['beside it, by the same finger', () => scenes.change(), { x: 30, y: 40 }, 150, true],
  ['on the same key', () => {}, arrow, 150, false],
  ['elsewhere on the next screen', () => scenes.change(), far, 150, false],
  ['by a client who has seen it', () => scenes.change(), arrow, 300, false],
  ['on a sheet that is still sliding in', () => scenes.expect(), arrow, 2000, true],
  ['further along the button that has opened a sheet', showAfterButton, { x: 300, y: 40 }, 150, true],
  ['above that button', showAfterButton, { x: 300, y: 80 }, 150, false],
  ['elsewhere while a sheet slides in', () => scenes.expect(), far, 150, false],
  ['anywhere on what has come unasked', () => scenes.change(true), far, 900, true],
  ['on that by a client who has read it', () => scenes.change(true), far, 1000, false],
  ['on what is coming unasked', () => scenes.expect(true), far, 2000, true],
  ['of the back button, which closes what came unasked', () => scenes.change(true), 'back', 900, true],
])('a second press %s', (_, follow, spot, pause, isIgnored) => {
  expect(press(1000)).toBe(false)
  follow()
  expect(press(pause, spot)).toBe(isIgnored)
})

test('the time counts from where a sheet stands, and one that never arrives takes presses all the same', () => {
  press(1000)
  const arrive = scenes.expect()
  jest.advanceTimersByTime(700)
  arrive()
  expect(press(299)).toBe(true)
  expect(press(300)).toBe(false)
  scenes.expect()
  // The sheet counts as there after 5000 ms, and the 300 for seeing it follow.
  expect(press(5300)).toBe(false)
})

test('who taps on until the next screen comes, and beyond, has seen it only after a pause', () => {
  expect([1000, 400, 400].map((pause) => press(pause))).toEqual([false, false, false])
  jest.advanceTimersByTime(350)
  scenes.change()
  // Each ignored press veils for 300 ms from itself. With the change at 2150 the veil would end at
  // 2450, but the presses at 2200, 2400, 2600 and 2800 move that to 3100.
  expect([50, 200, 200, 200].map((pause) => press(pause))).toEqual([true, true, true, true])
  expect([300, 100].map((pause) => press(pause))).toEqual([false, false])
})

test('a busy app that hears late of two hurried presses ignores the second', () => {
  press(1000)
  const time = performance.now() + 150
  scenes.change()
  jest.advanceTimersByTime(2000)
  // The veil lifted long ago; what counts is that the finger pressed 150 ms after the last press,
  // with a change of scene between.
  expect(scenes.ignores(arrow, time)).toBe(true)
})

test('what is drawn under the app lock takes no digit away; what lies there waits for a new press', () => {
  const uncover = scenes.cover()
  press(1000)
  scenes.expect()
  expect(press(100)).toBe(false)
  uncover()
  expect(press(100)).toBe(true)
})

test('what has come unasked under an overlay waits, as that goes, until it can have been read', () => {
  for (const isUnasked of [true, false]) {
    press(1000)
    const uncover = scenes.layOver()
    scenes.expect(isUnasked)()
    expect(press(1500, far)).toBe(false)
    uncover()
    // 900 ms lies between the two limits: long enough to see what was asked for, too short to read
    // what was not.
    expect(press(900, arrow)).toBe(isUnasked)
  }
})

test.each([
  ['just before the lock', true, 0],
  ['under the lock', false, 0],
  ['as the lock goes, on a busy phone', false, 1200],
])('what opens by itself %s waits until it can have been read', (_, isBefore, restOfWay) => {
  const early = isBefore ? scenes.expect(true) : undefined
  const uncover = scenes.cover()
  const arrive = early ?? scenes.expect(true)
  expect(press(400, far)).toBe(false)
  if (!restOfWay) arrive()
  uncover()
  jest.advanceTimersByTime(restOfWay)
  // Where it has already arrived, this second call does nothing. In the last row the veil has
  // outlasted its 1000 ms because the sheet was still coming, and the reading time starts anew
  // here.
  arrive()
  expect([900, 50].map((pause) => press(pause, arrow))).toEqual([true, true])
  expect(press(300)).toBe(false)
})
