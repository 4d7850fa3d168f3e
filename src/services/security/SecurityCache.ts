/** What secure storage holds, for readers that can't wait. */
export class SecurityCache {
  accessToken: string | null = null
  refreshToken: string | null = null
  pin: string | null = null
  /** A decimal text, as stored. */
  attemptsCount: string | null = null
  /** Absent until read. It belongs to the installation, so that a reset leaves it. */
  deviceId?: string

  reset() {
    this.accessToken = null
    this.refreshToken = null
    this.pin = null
    this.attemptsCount = null
  }
}
