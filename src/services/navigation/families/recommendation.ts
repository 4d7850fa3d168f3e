export {}

declare module '../routes' {
  interface FlowEvents {
    /** "FAILED": no preset suits the answers. */
    QuestionnaireScreen: 'next' | 'cancel' | 'FAILED'
  }
}
