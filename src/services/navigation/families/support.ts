/**
 * Adds the support screen, whose one event lets a flow go on.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    SupportScreen: undefined
  }

  interface FlowEvents {
    SupportScreen: 'next'
  }
}
