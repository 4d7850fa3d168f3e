declare module 'country-telephone-data' {
  /** Ordered by English name; `iso2` in lower case, `priority` orders the countries of one dial code. */
  export const allCountries: { name: string; iso2: string; dialCode: string; priority: number }[]
}
