export {}

declare module '../routes' {
  interface FlowEvents {
    /** Reported for it by the quick start, which is shown over it. */
    SelfSelectedTermsScreen: 'next'
  }
}
