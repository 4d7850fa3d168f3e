export type Direction = 'up' | 'down'

/** A copy in which an entry has changed places with its neighbour, if it has one on that side. */
export const moveEntry = <Entry>(entries: Entry[], from: number, direction: Direction) => {
  const to = direction === 'up' ? from - 1 : from + 1
  const moved = [...entries]
  if (from in entries && to in entries) [moved[from], moved[to]] = [entries[to]!, entries[from]!]
  return moved
}
