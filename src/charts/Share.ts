export interface Share {
  /** In percent. */
  value: number
  color: string
}
