export interface ApiError {
  code: string
  /** A text of the server's for the client. */
  message?: string
  meta?: {
    /** The app shows its own message for this code. */
    handled?: boolean
    /** What failed, such as "topup". */
    operation?: string
    /** No answer came: what was asked may have been carried out all the same. */
    isUnanswered?: boolean
    /** Nor could a look tell: the change stays noted, and the next try looks first. */
    isUnsettled?: boolean
    /** With "earlier_change": what that one had asked for. */
    earlier?: unknown
  }
}

/** What every IO function answers; none throws. */
export type IOResult<T> = { result: T; error?: undefined } | { error: ApiError; result?: undefined }
