/** Whether a record that the platform has sent shows all of a change. */
export const holdsFields = (record: object, fields: object) =>
  Object.entries(fields).every(([name, value]) => record[name as keyof typeof record] === value)
