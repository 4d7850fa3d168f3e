import { allCountries } from 'country-telephone-data'

const synonyms: Record<string, string[]> = {
  'united kingdom': [
    'uk',
    'gb',
    'british',
    'britain',
    'england',
    'wales',
    'scotland',
    'northern ireland',
    'blighty',
  ],
}

/** The rows whose text under `key`, or another name for it, begins with the query. */
export const searchByCountries = <Key extends string, Row extends Partial<Record<Key, string>>>(
  list: readonly Row[],
  query: string,
  key: Key,
) => {
  const start = query.toLowerCase()
  return list.filter((row) => {
    const text = row[key]?.toLowerCase() ?? ''
    return [text, ...(synonyms[text] ?? [])].some((name) => name.startsWith(start))
  })
}

/** The countries for a typed name or dial code. */
export const searchCountries = (query: string) => {
  if (!query) return allCountries
  if (!Number.isFinite(Number(query))) return searchByCountries(allCountries, query, 'name')
  return allCountries
    .filter(({ dialCode }) => dialCode.startsWith(query))
    .sort((a, b) => Number(a.dialCode) - Number(b.dialCode) || a.priority - b.priority)
}
