declare module 'hyphen/en-us' {
  /** Puts a soft hyphen wherever a word may be broken. */
  export const hyphenateSync: (text: string) => string
}
