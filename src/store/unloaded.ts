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

/**
 * For a reducer that changes a part of a list. A list that has never loaded still counts as not loaded after the
 * change, since it lacks everything else.
 */
export const changed = <Value extends object>(held: Value, next: Value) =>
  isLoaded(held) ? next : unloaded(next)

/** The list with this record in the place of the one that it replaces, or at the end. */
export const withEntry = <Entry extends { id: number }>(held: Entry[], entry: Entry) => {
  const isHeld = held.some(({ id }) => id === entry.id)
  return changed(held, isHeld ? held.map((each) => (each.id === entry.id ? entry : each)) : [...held, entry])
}

export const withoutEntries = <Entry>(held: Entry[], isGone: (entry: Entry) => boolean) =>
  changed(
    held,
    held.filter((entry) => !isGone(entry)),
  )
