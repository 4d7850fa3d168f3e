export {}

declare module '../routes' {
  interface TunnelsRoutes {
    QuestionnaireResultScreen: {
      portfolioId: number
      /** Null or absent when no preset suits the answers. */
      presetRecommendedId?: number | null
    }
  }
  interface FlowEvents {
    /** "details" asks for another retake. */
    QuestionnaireResultScreen: 'next' | 'cancel' | 'details' | 'support'
  }
}
