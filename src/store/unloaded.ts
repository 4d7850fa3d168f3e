import { isDraft, original } from '@reduxjs/toolkit'

const placeholders = new WeakSet<object>()

/** Stands in a slice for what has never loaded: it reads as empty, and `isLoaded` tells it from an empty answer. */
export const unloaded = <Value extends object>(value: Value) => {
  placeholders.add(value)
  return value
}

export const isLoaded = (value: unknown) => {
  const held = isDraft(value) ? original(value) : value
  return held !== undefined && held !== null && !placeholders.has(held as object)
}

/** For a reducer that changes a part of what the platform holds: of a list that has never loaded it isn't the whole. */
export const changed = <Value extends object>(held: Value, next: Value) =>
  isLoaded(held) ? next : unloaded(next)

/** The list with this record in the place of the one that it replaces, or at the end. */
export const putById = <Entry extends { id: number }>(entries: Entry[], entry: Entry) =>
  entries.some(({ id }) => id === entry.id)
    ? entries.map((each) => (each.id === entry.id ? entry : each))
    : [...entries, entry]
