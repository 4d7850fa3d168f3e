/** "one, two" -> { one: true, two: true } */
export const readFlags = (text: string) => {
  const names = text.replace(/\s/g, '').split(',').filter(Boolean)
  return Object.fromEntries(names.map((name) => [name, true]))
}
