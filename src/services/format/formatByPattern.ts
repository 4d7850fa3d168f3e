const isPlaceholder = (character: string) => /[a-z\d]/i.test(character)

/**
 * Lays the letters and digits of a text into the places that the pattern's own letters and digits hold. A
 * separator shows only once something stands behind it, so that deleting the last character always works.
 */
export const formatByPattern = (text: string | null | undefined, pattern: string) => {
  const characters = Array.from(text ?? '').filter(isPlaceholder)
  let result = ''
  let separators = ''
  for (const place of pattern) {
    if (!isPlaceholder(place)) {
      separators += place
      continue
    }
    const character = characters.shift()
    if (character === undefined) break
    result += separators + character
    separators = ''
  }
  return result
}
