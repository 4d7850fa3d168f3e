/**
 * Adds the questionnaire of a portfolio and its outcomes.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    QuestionnaireScreen: { portfolioId: number }
  }

  interface FlowEvents {
    /**
     * `recommendation.ts` declares this property too, and merged interfaces need identical types:
     * change both together.
     */
    QuestionnaireScreen: 'next' | 'cancel' | 'FAILED'
  }
}
