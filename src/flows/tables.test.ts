/*
 * Makes sure that no two exported flows share a name.
 */
import * as tables from './tables'

test('every journey has a name of its own', () => {
  const names = Object.values(tables).map(({ name }) => name)
  // The Set drops repeats but keeps the order, so a shared name makes the expected list shorter.
  expect(names).toEqual([...new Set(names)])
})
