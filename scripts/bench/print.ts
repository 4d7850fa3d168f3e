/**
 * Lays out the figures as console text, with aligned columns and rounded units.
 */
export const heading = (text: string) => console.log(`\n${text}`)

export const print = (name: string, ours: string, compared = '') =>
  console.log(`  ${name.padEnd(46)}${ours.padStart(12)}   ${compared}`.trimEnd())

export const ms = (value: number, decimals = 0) => `${value.toFixed(decimals)} ms`

/**
 * 999 stays `999 bytes`; 1,234,567 becomes `1,235 kB`.
 */
export const kb = (bytes: number) =>
  bytes < 1000 ? `${bytes} bytes` : `${Math.round(bytes / 1000).toLocaleString('en-GB')} kB`

export const mb = (bytes: number) => `${(bytes / 1_000_000).toFixed(2)} MB`

/**
 * Sorts a copy, so the caller's order stays. Of four values it takes the third; none give NaN.
 */
export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN
