import type { Locator } from '@playwright/test'

/** Types with the caret behind the first `place` characters. */
export const typeAt = async (field: Locator, place: number, ...keys: string[]) => {
  await field.evaluate((input: HTMLInputElement, start) => input.setSelectionRange(start, start), place)
  for (const key of keys) await field.press(key)
}
