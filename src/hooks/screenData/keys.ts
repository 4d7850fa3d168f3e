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
