/*
 * Gives entries chart colours from `HoldingColors` by position, starting over when the list is
 * used up.
 */
import { HoldingColors } from '@/theme'

const paint = <Entry>(entries: Entry[], firstColour: number) =>
  entries.map((entry, at) => ({
    ...entry,
    color: HoldingColors[(firstColour + at) % HoldingColors.length]!,
  }))

export const paintEntries = <Entry>(entries: Entry[]) => paint(entries, 0)

/** One run of colours through all portfolios, beginning with the highest id. */
export const paintPortfolios = <Entry>(portfolios: Record<string, Entry[]>) => {
  let next = 0
  const painted = Object.keys(portfolios)
    .sort((first, second) => Number(second) - Number(first))
    .map((id) => {
      const entries = portfolios[id]!
      const first = next
      next += entries.length
      return [id, paint(entries, first)] as const
    })
  // Integer-like keys are enumerated in ascending order whatever the insertion order, so the
  // descending run shows only in the colours.
  return Object.fromEntries(painted)
}
