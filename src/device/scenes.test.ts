import { createHurryCheck, scenes } from './scenes'

const arrow = [20, 30] as const

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Presses so many milliseconds after the last press or change. */
const startPressing = () => {
  const check = createHurryCheck()
  return (pause: number, spot: readonly [number, number] = arrow) => {
    jest.advanceTimersByTime(pause)
    return check(...spot, performance.now())
  }
}

test.each<[string, () => void, readonly [number, number], number, boolean]>([
  ['on the next screen', scenes.change, arrow, 150, true],
  ['beside it, by the same finger', scenes.change, [30, 40], 150, true],
  ['on the same key', () => {}, arrow, 150, false],
  ['elsewhere on the next screen', scenes.change, [200, 700], 150, false],
  ['by a client who has seen it', scenes.change, arrow, 300, false],
])('a second press %s', (_, follow, spot, pause, isHurried) => {
  const press = startPressing()
  expect(press(1000)).toBe(false)
  follow()
  expect(press(pause, spot)).toBe(isHurried)
})

test('who taps on until the next screen comes, and beyond, has seen it only after a pause', () => {
  const press = startPressing()
  expect([1000, 400, 400].map((pause) => press(pause))).toEqual([false, false, false])
  jest.advanceTimersByTime(350)
  scenes.change()
  expect([50, 200, 200, 200].map((pause) => press(pause))).toEqual([true, true, true, true])
  expect([300, 100].map((pause) => press(pause))).toEqual([false, false])
})

test('what is drawn under the app lock takes no digit away; what lies there waits for a new press', () => {
  const uncover = scenes.cover()
  const press = startPressing()
  press(1000)
  scenes.change()
  expect(press(100)).toBe(false)
  uncover()
  expect(press(100)).toBe(true)
})
