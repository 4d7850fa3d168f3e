import type { UnknownAction } from '@reduxjs/toolkit'
import type {
  FlowEvents,
  FlowReport,
  FlowScreen,
  NavigatorName,
  NestedRoutes,
  ParamsArgument,
  StackEntry,
  TunnelsRoutes,
} from '@/services'
import { dashboard, portfolioPage } from '@/services'
import type { FlowParameters, FlowRequest } from '@/store'
import { NavigationActions } from '@/store'
import type { Offer } from './offers'

/** A screen with its parameters. The builders below have checked the one against the other. */
export interface Place {
  root: NavigatorName
  screen: string
  params?: object
}

export interface Ending {
  /** By default the page of the journey's portfolio, or the dashboard when it has none. */
  landing?: Place
  needToRequestReview?: boolean
  /** Whether a journey that waits in `nextFlow` begins now. */
  handsOver: boolean
}

/** What a journey does next, as plain data: a test can read it without drawing anything. */
export type Step =
  | ({ do: 'open' | 'push' } & Place)
  | { do: 'reset'; stack: StackEntry[] }
  | { do: 'back' }
  | ({ do: 'complete' } & Ending)
  | { do: 'end' }
  | { do: 'start'; request: FlowRequest }
  | { do: 'report'; report: FlowReport; parameters?: FlowParameters }
  | { do: 'dispatch'; action: UnknownAction }
  | { do: 'openAddress'; address: string }
  | { do: 'offer'; offer: Offer }
  | { do: 'askPushPermission'; needed: Step; otherwise: Step }
  | { do: 'onceSettled'; step: Step; delay: number }
  | { do: 'several'; steps: Step[] }
  | { do: 'stay' }

/** Makes a builder that takes a screen of any navigator. */
const anywhere =
  (build: (place: Place) => Step) =>
  <Root extends NavigatorName, Name extends keyof NestedRoutes[Root] & string>(
    root: Root,
    screen: Name,
    ...[params]: ParamsArgument<NestedRoutes[Root][Name]>
  ) =>
    build({ root, screen, params: params as object | undefined })

/** Makes a builder that takes a screen of the journeys' own stack. */
const inTunnels =
  (build: (place: Place) => Step) =>
  <Name extends keyof TunnelsRoutes>(screen: Name, ...[params]: ParamsArgument<TunnelsRoutes[Name]>) =>
    build({ root: 'Tunnels', screen, params })

const toStackEntry = ({ root, screen, params }: Place) =>
  ({ root, screens: [{ name: screen, params }] }) as StackEntry

// Moving

/** Opens a screen of the journeys' own stack, or returns to it. */
export const open = inTunnels((place) => ({ do: 'open', ...place }))

/** The same in another navigator, such as "Auth"; "Root" is the root stack itself. The journey goes on. */
export const openIn = anywhere((place) => ({ do: 'open', ...place }))

/** Opens another copy of the screen on top, whatever lies below. */
export const push = inTunnels((place) => ({ do: 'push', ...place }))

export const pushIn = anywhere((place) => ({ do: 'push', ...place }))

export const back: Step = { do: 'back' }

/** Replaces everything that is open, but a page that is wanted again stays as the client has left it. */
export const resetTo = (...stack: StackEntry[]): Step => ({ do: 'reset', stack })

/** Shows a screen with nothing below it, so that back can't lead to the earlier steps. */
export const showAlone = inTunnels((place) => resetTo(toStackEntry(place)))

/** The same, but back leads to the dashboard. */
export const showAboveDashboard = inTunnels((place) => resetTo(dashboard, toStackEntry(place)))

/** The same, but back leads to the portfolio's page, and from there to the dashboard. */
export const showAbovePortfolio = <Name extends keyof TunnelsRoutes>(
  portfolioId: number,
  screen: Name,
  ...[params]: ParamsArgument<TunnelsRoutes[Name]>
) => resetTo(dashboard, portfolioPage({ portfolioId }), toStackEntry({ root: 'Tunnels', screen, params }))

/** The dashboard with the portfolio's page above it, and nothing else. */
export const portfolioAlone = (
  portfolioId: number,
  params?: Omit<NestedRoutes['Entities']['PortfolioScreen'], 'portfolioId'>,
): Step => resetTo(dashboard, portfolioPage({ portfolioId, ...params }))

/** One tab, and nothing else. */
export const tabAlone = (name: keyof NestedRoutes['Main']): Step =>
  resetTo({ root: 'Main', screens: [{ name }] })

/** Leaves the app for a page, such as a bank's. A toast tells when it can't be opened. */
export const openAddress = (address: string): Step => ({ do: 'openAddress', address })

// Ending

/**
 * Ends the journey and takes its screens off the stack. The client lands on the page of the journey's portfolio,
 * or on the dashboard; a journey that waited in `nextFlow` begins there.
 */
export const complete: Step = { do: 'complete', handsOver: true }

/** As `complete`, but the portfolio's page may then ask for a review of the app. */
export const completeWith = ({ needToRequestReview }: { needToRequestReview: boolean }): Step => ({
  do: 'complete',
  handsOver: true,
  needToRequestReview,
})

/** As `complete`, but the client lands on this screen. */
export const completeOn = anywhere((landing) => ({ do: 'complete', handsOver: true, landing }))

/** Ends and lands as `complete` does, but the journey that waited is dropped. */
export const giveUp: Step = { do: 'complete', handsOver: false }

/** Only forgets the journey and its parameters; a further step must take its screens away. */
export const end: Step = { do: 'end' }

// Telling

/** Hands over to another journey. */
export const start = (request: FlowRequest): Step => ({ do: 'start', request })

/** Goes on as if this screen had been shown and had reported. */
export const reportAs = <Name extends FlowScreen>(
  screen: Name,
  event: FlowEvents[Name],
  parameters?: FlowParameters,
): Step => ({ do: 'report', report: { screen, event } as FlowReport, parameters })

export const dispatch = (action: UnknownAction): Step => ({ do: 'dispatch', action })

export const setParameters = (parameters: FlowParameters) =>
  dispatch(NavigationActions.setFlowParameters({ parameters }))

/** Leads to adding cash, or to a savings plan. After a move it belongs in `onceSettled`: a move closes sheets. */
export const offer = (kind: Offer['kind'], portfolioId: number): Step => ({
  do: 'offer',
  offer: { kind, portfolioId },
})

// Waiting and joining

/**
 * Goes on with `needed` if the phone would still ask the client about pushes, else with `otherwise`. Nothing follows
 * if the journey is over by then.
 */
export const askPushPermission = (branches: { needed: Step; otherwise: Step }): Step => ({
  do: 'askPushPermission',
  ...branches,
})

/**
 * Follows a step that moves: acts when the new screen stands, and `delay` milliseconds more have passed. Nothing
 * happens if the client has left that screen by then, or another journey has begun.
 */
export const onceSettled = (step: Step, delay = 0): Step => ({ do: 'onceSettled', step, delay })

export const inOrder = (...steps: Step[]): Step => ({ do: 'several', steps })

export const stay: Step = { do: 'stay' }
