export interface ApiError {
  code: string
  /** A text of the server's for the client. */
  message?: string
  meta?: {
    /** The shared check shows no toast for this code: the app has its own message, which the caller shows. */
    handled?: boolean
    /** What failed, such as "topup". */
    operation?: string
    /** No answer came: what was asked may have been carried out all the same. */
    isUnanswered?: boolean
    /** Nobody can tell yet whether the change was made. It stays noted, and the next try first asks the platform. */
    isUnsettled?: boolean
    /** With the code "earlier_change": what the earlier change had asked for. */
    earlier?: unknown
  }
}

/** What every IO function answers; none throws. */
export type IOResult<T> = { result: T; error?: undefined } | { error: ApiError; result?: undefined }
