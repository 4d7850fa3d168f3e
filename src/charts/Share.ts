export interface Share {
  /** For screen readers, which pass over a share without one. */
  name?: string
  /** In percent. */
  value: number
  color: string
}
