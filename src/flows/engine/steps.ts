import type { NestedRoutes, StackEntry, TunnelsRoutes } from '@/services'
import type { FlowRequest } from '@/store'

/** What a journey does next, as plain data: a test can read it without drawing anything. */
export type Step =
  | { do: 'open'; root: keyof NestedRoutes; screen: string; params?: object }
  | { do: 'reset'; stack: StackEntry[] }
  | { do: 'back' }
  | { do: 'end' }
  | { do: 'start'; request: FlowRequest }
  | { do: 'stay' }
  | { do: 'several'; steps: Step[] }

type Params<Routes, Name extends keyof Routes> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]]

/** Opens a screen of the journeys' own stack, or returns to it. */
export const open = <Name extends keyof TunnelsRoutes>(
  screen: Name,
  ...[params]: Params<TunnelsRoutes, Name>
): Step => ({ do: 'open', root: 'Tunnels', screen, params })

/** Opens a screen elsewhere: a tab, or a detail screen. */
export const land = <Root extends keyof NestedRoutes, Name extends keyof NestedRoutes[Root] & string>(
  root: Root,
  screen: Name,
  ...[params]: Params<NestedRoutes[Root], Name>
): Step => ({ do: 'open', root, screen, params: params as object | undefined })

/** Replaces everything that is open. */
export const resetTo = (...stack: StackEntry[]): Step => ({ do: 'reset', stack })

/** Leaves a result on the screen that back can't leave for the earlier steps. */
export const showAlone = <Name extends keyof TunnelsRoutes>(
  name: Name,
  ...[params]: Params<TunnelsRoutes, Name>
): Step => resetTo({ root: 'Tunnels', screens: [{ name, params }] } as StackEntry)

export const back: Step = { do: 'back' }

/** The journey is over; its parameters go. */
export const end: Step = { do: 'end' }

export const stay: Step = { do: 'stay' }

/** Hands over to another journey. */
export const start = (request: FlowRequest): Step => ({ do: 'start', request })

export const inOrder = (...steps: Step[]): Step => ({ do: 'several', steps })

/** The dashboard with the portfolio's page above it, and nothing else. */
export const portfolioAlone = (portfolioId: number): Step =>
  resetTo(
    { root: 'Main', screens: [{ name: 'DashboardScreen' }] },
    { root: 'Entities', screens: [{ name: 'PortfolioScreen', params: { portfolioId } }] },
  )
