/*
 * Turns the store's report types and portfolios into the four questions of the report form, each a
 * title with options whose `value` goes into the form when picked. The hook takes the form's
 * current answers, finds the chosen type among the stored ones and passes the match to
 * `getStepKeys`, which tells the questions to ask. All four steps are built on every render, so a
 * caller can look up a title by any key, also one that the type doesn't ask.
 */
import type { ReactNode } from 'react'
import { useAppSelector } from '@/hooks'
import { formatDateRange } from '@/services'
import { getRegulatoryTypesPositions, getReportTypes, getVisiblePortfolios } from '@/store'
import { usePortfolioEntries } from '../../usePortfolioEntries'
import { ReportTypeOptionTitle } from './ReportTypeOptionTitle'
import type { ReportForm, StepKey } from './reportForm'
import { getStepKeys } from './reportForm'

interface Option {
  /** Tells it from the others of its step: two may have the same value. */
  id: string | number
  title: ReactNode
  subtitle?: string
  value: ReportForm[StepKey]
}

interface Step {
  title: string
  options: Option[]
}

const wrapperTitles = {
  ISA: 'All ISA portfolios',
  GIA: 'All General portfolios',
  SIPP: 'All Personal Pension portfolios',
}

/**
 * The value doubles as the id, and as the title when none is given: `toOption('PDF')` has 'PDF' in
 * all three places. So values must differ within a step that is built with it.
 */
const toOption = (value: ReportForm['dateKey' | 'format'] & string, title: ReactNode = value): Option => ({
  id: value,
  title,
  value,
})

/**
 * Lists the widest choice first: all portfolios, then one row per wrapper, then each portfolio
 * alone. With a single ISA portfolio of id 7, the ISA row and the portfolio's own row both hold
 * `[7]`, and only their ids, 'ISA' and 7, tell them apart.
 */
const usePortfolioOptions = (): Option[] => {
  const entries = usePortfolioEntries(useAppSelector(getVisiblePortfolios))
  // `filter` and `map` make a new array, so `sort` leaves `entries` in their order. It compares as
  // text (10 comes before 9), which does no harm: the order only has to be the same each time.
  // Wrappers without a visible portfolio are dropped, as they would ask for an empty list.
  const wrappers = useAppSelector(getRegulatoryTypesPositions)
    .map((wrapper) => ({
      id: wrapper,
      title: wrapperTitles[wrapper],
      // Sorted: by its value the choice is known again, also once the entries have changed places.
      value: entries
        .filter((entry) => entry.wrapper === wrapper)
        .map(({ id }) => id)
        .sort(),
    }))
    .filter(({ value }) => value.length > 0)
  // `null` stands for all portfolios, unlike the other rows, which name their ids. The row appears
  // from two wrappers on, counted after the empty ones are gone.
  return [
    ...(wrappers.length > 1 ? [{ id: 'all', title: 'All portfolios', value: null }] : []),
    ...wrappers,
    ...entries.map(({ id, title, subtitle }) => ({ id, title, subtitle, value: [id] })),
  ]
}

/** All questions, and the keys of those that the chosen type asks. */
export const useCreateReportSteps = ({ type, dateKey, dateRange }: ReportForm) => {
  const types = useAppSelector(getReportTypes)
  const portfolioOptions = usePortfolioOptions()
  // Undefined until a type is chosen, and also if the store no longer has the chosen one.
  // `getStepKeys` has to cope with both.
  const chosenType = types.find((candidate) => candidate.type === type)
  const steps: Record<StepKey, Step> = {
    type: {
      title: 'Select report type',
      options: types.map((each) =>
        toOption(each.type, <ReportTypeOptionTitle title={each.name} formats={each.formats} />),
      ),
    },
    dateKey: {
      title: 'Select time period',
      options: [
        toOption('month', 'Last month'),
        toOption('year', 'Last 12 months'),
        toOption('currentTaxYear', 'Current tax year'),
        toOption('prevTaxYear', 'Previous tax year'),
        {
          ...toOption('custom', 'Select time period...'),
          subtitle: dateKey === 'custom' && dateRange ? formatDateRange(dateRange) : undefined,
        },
      ],
    },
    portfolios: { title: 'Select portfolio', options: portfolioOptions },
    format: { title: 'Select file format', options: [toOption('PDF'), toOption('CSV')] },
  }
  return { steps, keys: getStepKeys(chosenType), chosenType }
}
