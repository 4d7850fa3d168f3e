/*
 * Chooses the tips for a client's dashboard from the store's state alone. `chooseScenario` picks
 * one of the fixed lists by the portfolios held under each wrapper and by the client's rights.
 * `getDashboardTour` then tests each step of that list with `hasRow`, and one missing row drops
 * the whole list, so a tour is given complete or not at all.
 */
import type { Wrapper } from '@/api'
import type { RootState } from '@/store'
import { getETFPortfolios, getVisiblePortfolios, isCash } from '@/store'
import { isAllowedISA, isAllowedSIPP } from '../clientRights/rights'

interface TourStep {
  /** The row that the tip points at; also the name of its anchor. */
  itemId: string
  text: string
}

/**
 * The order matters: the shorter lists are cut from the front of this one. The first 3 leave out
 * the pension, the first 2 the ISA as well.
 */
const newcomer: TourStep[] = [
  {
    itemId: 'add-GIA-portfolio',
    text: 'You can start by creating a new General Investment Account portfolio',
  },
  { itemId: 'add-GIA-cash', text: 'Or by adding cash to your General Investment Account cash pot' },
  { itemId: 'open-ISA-declaration', text: 'You can also open an ISA' },
  { itemId: 'open-SIPP-declaration', text: 'Or a Personal Pension' },
]

const onePot = 'There is now a dedicated cash pot which can be used to keep uninvested cash'

const scenarios = {
  'new-user-sipp-allowed': newcomer,
  'new-user-isa-allowed': newcomer.slice(0, 3),
  'new-user-isa-not-allowed': newcomer.slice(0, 2),
  'existing-user-isa-opened-with-general-portfolios': [
    {
      itemId: 'add-ISA-cash',
      text: 'There is now a dedicated ISA cash pot which can be used to keep uninvested cash',
    },
    { itemId: 'add-GIA-cash', text: '...and also a General Investment Account cash pot' },
  ],
  'existing-user-isa-opened-without-general-portfolios': [{ itemId: 'add-ISA-cash', text: onePot }],
  'existing-user-no-isa-with-general-portfolios': [{ itemId: 'add-GIA-cash', text: onePot }],
} satisfies Record<string, TourStep[]>

const getSection = (state: RootState, type: Wrapper) =>
  getVisiblePortfolios(state).filter(({ regulatory_type }) => regulatory_type === type)

const chooseScenario = (state: RootState): keyof typeof scenarios | undefined => {
  const general = getSection(state, 'GIA').length
  if (getSection(state, 'ISA').length > 0) {
    // The count includes the cash pot: 'GIA-cash' and 'GIA' make 2, so both pots are pointed out.
    // With 1, only the ISA pot is.
    if (general > 1) return 'existing-user-isa-opened-with-general-portfolios'
    return general === 1 ? 'existing-user-isa-opened-without-general-portfolios' : undefined
  }
  // Reached only without an ISA. Any ETF portfolio, under whichever wrapper, makes the client an
  // existing one.
  if (getETFPortfolios(state).length > 0)
    return general > 1 ? 'existing-user-no-isa-with-general-portfolios' : undefined
  // A client who already holds a SIPP falls through to the lists without the pension step.
  if (isAllowedSIPP(state) && getSection(state, 'SIPP').length === 0) return 'new-user-sipp-allowed'
  return isAllowedISA(state) ? 'new-user-isa-allowed' : 'new-user-isa-not-allowed'
}

/**
 * Whether the dashboard shows the row. Even in the right scenario it may be missing, as when the cash pot is hidden.
 */
const hasRow = (state: RootState, { itemId }: TourStep) => {
  if (itemId === 'add-GIA-portfolio') return getSection(state, 'GIA').length > 0
  if (itemId === 'add-GIA-cash') return getSection(state, 'GIA').some(isCash)
  if (itemId === 'add-ISA-cash') return getSection(state, 'ISA').some(isCash)
  // The pension step needs no test here, since `chooseScenario` picks its list only for a client
  // who may open a SIPP and has none.
  return itemId === 'open-ISA-declaration' ? isAllowedISA(state) : true
}

/** The tips for this client's dashboard. Absent when there are none, or one would have nothing to point at. */
export const getDashboardTour = (state: RootState): TourStep[] | undefined => {
  const scenario = chooseScenario(state)
  const steps = scenario && scenarios[scenario]
  return steps?.every((step) => hasRow(state, step)) ? steps : undefined
}
