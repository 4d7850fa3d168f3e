// The keys under which the store notes how the loads of a page go.

export const dashboardKey = 'dashboard'

/** One portfolio's analytics, or the whole account's. */
export const getAnalyticsKey = (portfolioId = 0) => `analytics-${portfolioId}`

/** A company, region or sector, within one portfolio or the whole account. */
export const getHoldingKey = (type: string, holdingId: number, portfolioId = 0) =>
  `holding-${type}-${holdingId}-${portfolioId}`

/**
 * The page of an ETF, or of that ETF within a portfolio. Each loads things of its own, so neither may count as
 * loaded because of the other.
 */
export const getSecurityKey = (securityId: number, portfolioId?: number) =>
  portfolioId === undefined ? `security-${securityId}` : `security-${securityId}-portfolio-${portfolioId}`

/** The questions and the stored answers of a managed portfolio. */
export const getAnswersKey = (portfolioId: number) => `portfolio-${portfolioId}-answers`

/** A portfolio's page: its loads go by this key, and so do the places to which it scrolls. */
export const getPortfolioKey = (portfolioId: number) => `portfolio-${portfolioId}`

/** The page of a ready-made portfolio that is on offer. */
export const getPresetKey = (presetId: number) => `preset-${presetId}`

/** What the public link of a portfolio shows. */
export const getOutlineKey = (portfolioId: number) => `outline-${portfolioId}`

/** Tells the pages that show what is worked out from a portfolio's figures: totals, charts, breakdowns. */
export const followsFigures = (key: string, portfolioId: number) =>
  [dashboardKey, getPortfolioKey(portfolioId)].includes(key) ||
  new RegExp(
    `^(analytics|holding-.+|outline)-(0|${portfolioId})$|^security-.+-portfolio-${portfolioId}$`,
  ).test(key)
