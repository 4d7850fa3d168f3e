/** Trims every line: long texts are written indented in the code. */
export const formatText = (text: string | null | undefined) =>
  (text ?? '')
    .split(/\r?\n/)
    .map((line) => line.trim())
    .join('\n')

/** What can stand between the parts of a name. */
const separator = /[\s'’‘´`—–-]/.source
const repeatedSeparators = new RegExp(`(${separator})${separator}+`, 'g')
const outerSeparators = new RegExp(`^${separator}|${separator}$`, 'g')
const firstLetters = new RegExp(`(^|${separator})\\p{L}`, 'gu')

/** A person's name as typed, with capitals, single separators and at most 30 characters. */
export const formatName = (text: string) =>
  text
    .toLowerCase()
    .replace(repeatedSeparators, '$1')
    .replace(outerSeparators, '')
    .replace(firstLetters, (start) => start.toUpperCase())
    // A Turkish "İ" becomes an "i" and a separate dot when it is lower-cased.
    .normalize('NFC')
    .replace(/i\u0307/g, 'i')
    .slice(0, 30)

export const pluralize = (count: number, word: string, suffix = 's') =>
  `${count} ${word}${count === 1 ? '' : suffix}`

/** "1st", "2nd", "11th". */
export const formatOrdinal = (number: number) => {
  const isTeen = Math.floor(number / 10) % 10 === 1
  return `${number}${(isTeen ? undefined : ['th', 'st', 'nd', 'rd'][number % 10]) ?? 'th'}`
}

/** At most so many characters, the dots included, counted as they are seen: a letter keeps its accents. */
export const truncate = (text: string | null | undefined, length: number) => {
  const characters = text?.match(/\P{M}\p{M}*/gu) ?? []
  return characters.length > length ? `${characters.slice(0, length - 3).join('')}...` : (text ?? '')
}
