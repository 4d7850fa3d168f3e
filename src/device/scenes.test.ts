import { createHurryCheck, scenes } from './scenes'

const arrow = [20, 30] as const

test.each<[string, () => void, readonly [number, number], number, boolean]>([
  ['on the next screen', scenes.change, arrow, 150, true],
  ['beside it, by the same finger', scenes.change, [30, 40], 150, true],
  ['on the same key', () => {}, arrow, 150, false],
  ['elsewhere on the next screen', scenes.change, [200, 700], 150, false],
  ['by a client who has seen it', scenes.change, arrow, 300, false],
])('a second press %s', (_, follow, [x, y], time, isHurried) => {
  const check = createHurryCheck()
  expect(check(...arrow, 1000)).toBe(false)
  follow()
  expect(check(x, y, 1000 + time)).toBe(isHurried)
})

test('each of several hurried presses is measured by the first', () => {
  const check = createHurryCheck()
  check(...arrow, 0)
  scenes.change()
  expect([150, 290, 310].map((time) => check(...arrow, time))).toEqual([true, true, false])
})

test('what is drawn under the app lock takes no digit away; what lies there waits for a new press', () => {
  const uncover = scenes.cover()
  const check = createHurryCheck()
  check(...arrow, 0)
  scenes.change()
  expect(check(...arrow, 100)).toBe(false)
  uncover()
  expect(check(...arrow, 200)).toBe(true)
})
