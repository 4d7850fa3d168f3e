type Value = string | number | { [key: string]: Value } | Value[]

const toPairs = (value: Value, key: string): string[] =>
  typeof value === 'object'
    ? Object.entries(value).flatMap(([name, inner]) => toPairs(inner, `${key}[${name}]`))
    : [`${encodeURIComponent(key)}=${encodeURIComponent(value)}`]

/** The content service's notation: sort[0]=order&filters[$or][0][group][$eq]=common, percent-encoded. */
export const toQueryText = (query: Record<string, Value>) =>
  Object.entries(query)
    .flatMap(([key, value]) => toPairs(value, key))
    .join('&')
