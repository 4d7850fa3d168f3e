/** Numbers from 0 up to 1, the same ones for the same seed (mulberry32). */
const chanceOf = (seed: number) => {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/** The steps of a random walk: around 0, mostly less than 1 away from it, never more than 3. */
export const stepsOf = (seed: number, count: number): number[] => {
  const chance = chanceOf(seed)
  return Array.from({ length: count }, () => 2 * (chance() + chance() + chance()) - 3)
}

/** Each value with all before it. */
export const runningTotals = (values: readonly number[]): number[] => {
  let total = 0
  return values.map((value) => {
    total += value
    return total
  })
}
