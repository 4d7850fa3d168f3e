/** The list with this record in the place of the one that it replaces, or at the end. */
export const withEntry = <Entry extends { id: number }>(held: Entry[], entry: Entry) =>
  held.some(({ id }) => id === entry.id)
    ? held.map((each) => (each.id === entry.id ? entry : each))
    : [...held, entry]
