/*
 * Pins down the joined table's key order and the error that names a repeated key.
 */
import { joinGroups } from './joinGroups'

test('groups keep their order, and none hides a route of another', () => {
  expect(Object.keys(joinGroups({ B: 1, A: 2 }, { C: 3 }))).toEqual(['B', 'A', 'C'])
  expect(() => joinGroups({ B: 1, A: 2 }, { A: 3 })).toThrow('hold A')
})
