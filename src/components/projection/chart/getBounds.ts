/** The share of the axis up to which the highest value reaches. */
const filled = 0.9125

/** Round ends for an axis that holds all values from `lowest` to `highest`. */
export const getBounds = (lowest: number, highest: number) => {
  const room = highest / filled - highest
  const bottom = lowest - room / 8
  const top = highest + room
  const step = top - bottom > 10_000 ? 1000 : 100
  const nearest = Math.round(top / step) * step
  return {
    min: bottom > 0 ? Math.floor(bottom / step) * step : 0,
    max: nearest < highest ? nearest + step : nearest,
  }
}
