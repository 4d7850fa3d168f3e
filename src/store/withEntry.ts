/** The list with this record in the place of the one that it replaces, or at the end. */
export const withEntry = <Entry extends { id: number }>(held: Entry[], entry: Entry) =>
  held.some(({ id }) => id === entry.id)
    ? held.map((each) => (each.id === entry.id ? entry : each))
    : [...held, entry]

/** The same for a record of which only a part is known. The rest stays as it was, or comes with the next list. */
export const withPart = <Entry extends { id: number }>(
  held: Entry[],
  part: Partial<Entry> & { id: number },
) => withEntry(held, { ...held.find(({ id }) => id === part.id), ...part } as Entry)
