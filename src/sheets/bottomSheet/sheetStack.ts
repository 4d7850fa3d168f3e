import { createValue } from '@/device'

const sheets = createValue<readonly object[]>([])

/** The sheets that "back" belongs to, the last one on top. All else that the app draws lies under them. */
export const sheetStack = {
  subscribe: sheets.subscribe,
  isEmpty: () => !sheets.get().length,
  isOnTop: (sheet: object) => sheets.get().at(-1) === sheet,
  /** One that isn't there, such as a sheet that closes, lies under no other. */
  isUnderAnother: (sheet: object) => sheets.get().slice(0, -1).includes(sheet),
  /** Returns how to take the sheet away again. */
  add: (sheet: object) => {
    sheets.set([...sheets.get(), sheet])
    return () => sheets.set(sheets.get().filter((one) => one !== sheet))
  },
}
