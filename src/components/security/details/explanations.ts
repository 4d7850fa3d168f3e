/**
 * Holds the wording that explains an ETF's facts. The tables are looked up by the platform's code
 * and give both the value on the card and the help behind it, so a changed title changes both.
 * Facts that are figures have no table, just a text in helpTexts, and get their titles where the
 * rows are built. A code without an entry is allowed for: the lookup yields undefined, and the
 * caller has to supply a fallback.
 */
export interface Explanation {
  title: string
  text: string
}

/** By the platform's code. The title is also the card's value. */
export type Explanations = Record<string, Explanation | undefined>

/**
 * The non-breaking spaces keep short words from being parted from their neighbours at the end of a
 * line. They look like ordinary spaces on screen, but a search for the plain sentence won't match.
 */
export const dividendTypes: Explanations = {
  ACCUMULATING: {
    title: 'Accumulating',
    text: 'An\u00A0accumulating ETF automatically reinvests any income from its underlying holdings back into the\u00A0ETF, rather than\u00A0paying it\u00A0out (as\u00A0with a\u00A0distributing ETF).',
  },
  DISTRIBUTING: {
    title: 'Distributing',
    text: 'A\u00A0distributing ETF pays out the\u00A0income from its underlying holdings, rather than\u00A0automatically reinvesting it\u00A0(as\u00A0with an\u00A0accumulating ETF).',
  },
}

/**
 * The title is read as the value under "Dividends paid out", hence "Semi-annually" and not the
 * code.
 */
export const frequencies: Explanations = {
  ANNUAL: { title: 'Annual', text: 'This ETF pays out dividends annually.' },
  MONTHLY: { title: 'Monthly', text: 'This ETF pays out dividends on a monthly basis.' },
  QUARTERLY: { title: 'Quarterly', text: 'This ETF pays out dividends on a quarterly basis.' },
  SEMI_ANNUALLY: { title: 'Semi-annually', text: 'This ETF pays out dividends semi-annually.' },
  IRREGULARLY: { title: 'Irregularly', text: 'This ETF pays out dividends on a irregular basis.' },
}

/**
 * Articles 8 and 9 share a title, so their cards look alike and only the help tells them apart. A
 * class that isn't listed also gets "ESG screened" as its value, from fromEsgClass, but with an
 * empty help text.
 */
export const esgClasses: Explanations = {
  ARTICLE_6: {
    title: 'Not ESG screened',
    text: 'Article 6 — this ETF does not integrate ESG factors into the investment process.',
  },
  ARTICLE_8: {
    title: 'ESG screened',
    text: 'Article 8 — this ETF incorporates ESG factors into the investment process, favouring investments or projects with positive environmental or social qualities.',
  },
  ARTICLE_9: {
    title: 'ESG screened',
    text: 'Article 9 — this ETF is heavily focused on ESG considerations, and the majority of the portfolio will be in ESG investments.',
  },
}

/**
 * The sheet shows the title as its heading, so the texts needn't name the method again.
 */
export const replicationMethods: Explanations = {
  ACTIVELY_MANAGED: {
    title: 'Actively Managed',
    text: 'Indicates if the fund employs some form of active management.',
  },
  PHYSICAL_FULL: {
    title: 'Physical Full',
    text: 'A replication method which is designed to replicate the performance of an index by buying all the underlying securities.',
  },
  PHYSICAL_OPTIMISED: {
    title: 'Physical Optimised',
    text: 'A replication method which is designed to replicate the performance of an index by buying a sample of securities that provide the index performance based on correlations, exposure and risk.',
  },
  SAMPLING: {
    title: 'Sampling',
    text: 'A replication method which is designed to replicate the performance of an index by buying a sample of the underlying securities of the index.',
  },
  SYNTHETIC: {
    title: 'Synthetic',
    text: 'A replication method which is designed to replicate the performance of an index via swaps and other derivative instruments.',
  },
}

/**
 * Keyed by names of the app's own and not by platform codes, so a mistyped key is a type error
 * here, unlike in the tables above. The longer texts are joined with an empty line between their
 * paragraphs.
 */
export const helpTexts = {
  yield:
    'This is the dividend income paid out over the previous 12 months from the ETFs in the quantities you hold, as a percentage of your current total portfolio balance. If you did not hold the dividend on the portfolio record date, you did not receive that income.',
  ter: [
    'TER stands for Total Expense Ratio. It is the yearly charge of the ETF for investment management and administration, in percent.',
    'It is taken from the ETF itself rather than charged separately. The value and performance of your investment are quoted after it.',
  ].join('\n\n'),
  hedging:
    'Currency hedging is designed to\u00A0protect investors from exchange rate movements when holding overseas assets.',
  isin: 'An International Securities Identification Number (ISIN) is a code that identifies a security.',
  fundSize: 'The total amount of assets held by the fund.',
  shareClass: [
    'The amount of money invested in this particular share class of the ETF.',
    'An ETF can have several share classes: one in GBP and another in USD, distributing or reinvesting, currency-hedged or not.',
    'This figure indicates the size and liquidity of this version of the ETF.',
  ].join('\n\n'),
}
