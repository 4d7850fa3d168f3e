/*
 * Turns an ETF's properties into the rows of its detail cards, each with a title, a value and a
 * help text. Small builders handle the kinds of facts: codes are looked up in a table, figures are
 * put into the help's title. A builder returns null for a fact that is missing, and the hook drops
 * those at the end while keeping the order.
 */
import type { Security } from '@/api'
import { formatMoney } from '@/services'
import type { Explanation, Explanations } from './explanations'
import { dividendTypes, esgClasses, frequencies, helpTexts, replicationMethods } from './explanations'

export type SecurityProperties = NonNullable<Security['properties']> & Pick<Security, 'estimated_yield'>

export interface SecurityFacts {
  securityProperties?: SecurityProperties
  isin: Security['isin']
}

export interface Property {
  title: string
  value: string
  /**
   * With isEsg set, the card adds a note with a link below the text.
   */
  description: Explanation & { isEsg?: boolean }
}

/** The platform keeps the yield beside the other properties. */
export const getSecurityProperties = (security?: Security): SecurityProperties => ({
  ...security?.properties,
  estimated_yield: security?.estimated_yield,
})

const fromCode = (title: string, table: Explanations, code?: string | null): Property | null => {
  if (!code) return null
  // An unknown code still gives a row, with an empty value and empty help.
  const description = table[code] ?? { title: '', text: '' }
  return { title, value: description.title, description }
}

const fromEsgClass = (code?: string | null): Property | null => {
  const row = fromCode('ESG classification', esgClasses, code)
  // A missing class stays null. An unknown one, such as ARTICLE_7, has an empty title and falls
  // back to "ESG screened".
  return (
    row && { ...row, value: row.value || 'ESG screened', description: { ...row.description, isEsg: true } }
  )
}

/** The help's title repeats the figure. */
const fromFigure = (title: string, value: string, text: string, name = title.trim()): Property => ({
  title,
  value,
  description: { title: `${name} ${value}`, text },
})

/**
 * The loose comparison catches null and undefined but lets 0 through, which shows as £0m.
 */
const fromSize = (title: string, millions: number | null | undefined, text: string) =>
  millions == null ? null : fromFigure(title, `${formatMoney(millions)}m`, text)

/**
 * The same for each hedged ETF, so one constant will do. An unhedged one has no such row.
 */
const hedged: Property = {
  title: 'Currency hedged',
  value: '£ hedged',
  description: { title: 'Currency hedged', text: helpTexts.hedging },
}

/** A row for each fact that the ETF has. */
export const useSecurityDetails = ({ securityProperties: facts = {}, isin }: SecurityFacts) => {
  const { estimated_yield, ter } = facts
  const rows = [
    fromCode('Dividend type', dividendTypes, facts.dividends_type),
    estimated_yield ? fromFigure('Dividend yield', `${estimated_yield}%`, helpTexts.yield) : null,
    fromCode('Dividends paid out', frequencies, facts.dividends_frequency),
    ter ? fromFigure('TER', `${ter}%`, helpTexts.ter, 'Total Expense Ratio') : null,
    fromEsgClass(facts.esg_classification),
    facts.is_hedged ? hedged : null,
    fromCode('Replication method', replicationMethods, facts.replication_method),
    isin ? fromFigure('ISIN', isin, helpTexts.isin) : null,
    fromSize('Fund size', facts.fund_size_mm, helpTexts.fundSize),
    fromSize('Share class AUM ', facts.share_class_size_mm, helpTexts.shareClass),
  ]
  return { securityDetailsData: rows.filter((row) => row !== null) }
}
