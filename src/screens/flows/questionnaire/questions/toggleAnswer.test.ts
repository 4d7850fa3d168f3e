import { toggleAnswer } from './toggleAnswer'

const none = 9
const answers = [1, 2, none].map((id) => ({
  id,
  title: '',
  extra_data: id === none ? { exclusive: true } : null,
}))

test.each<[number[], number, number[]]>([
  [[2], 1, [2, 1]],
  [[2, 1], 2, [1]],
  [[2, 1], none, [none]],
  [[none], 1, [1]],
  [[none], none, []],
])('with %j ticked, a tap on %i leaves %j', (ticked, tapped, expected) => {
  expect(toggleAnswer({ answers }, ticked, tapped)).toEqual(expected)
})
