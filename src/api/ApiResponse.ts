export interface RequestConfig {
  /** The path as the call set wrote it, relative to the base address. */
  url?: string
  /** Lower case. */
  method?: string
  params?: unknown
  data?: unknown
  headers: Record<string, string>
}

/** What every request resolves to; none throws. */
export interface ApiResponse<T> {
  ok: boolean
  /** Absent when no answer arrived. */
  status?: number
  /** The class of a failure; absent when `ok`. */
  problem?: string
  data?: T
  /** Lower-case names. */
  headers: Record<string, string>
  config: RequestConfig
}
