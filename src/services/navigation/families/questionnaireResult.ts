export {}

declare module '../routes' {
  interface TunnelsRoutes {
    QuestionnaireResultScreen: {
      portfolioId: number
      /** None: no preset suits the answers. */
      presetRecommendedId?: number | null
    }
  }
  interface FlowEvents {
    /** "details" asks for another retake. */
    QuestionnaireResultScreen: 'next' | 'cancel' | 'details' | 'support'
  }
}
