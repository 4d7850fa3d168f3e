/** Pieces of a text never change places, so their place is their key. */
export const keyed = <Item>(items: readonly Item[]) => items.map((item, place) => ({ item, key: `${place}` }))
