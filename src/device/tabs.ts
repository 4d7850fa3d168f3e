/** A phone has the app once, a browser in each tab that opens it. */
export const tabs = {
  /**
   * Settles once the app may start here, since it runs nowhere else. `finish` ends what it has begun here, before it
   * starts in another tab.
   */
  takeApp: async (_finish: () => Promise<unknown>) => {},
}
