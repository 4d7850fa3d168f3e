/** The key under which the store notes the loads of one portfolio's analytics, or of the whole account's. */
export const getAnalyticsKey = (portfolioId?: number) => `analytics-${portfolioId ?? 0}`
