import type { RouteGroup } from '@/services'
import { SupportScreen } from './SupportScreen'

/** The message to support, which many journeys offer. */
export const SupportGroup = {
  SupportScreen: { getComponent: () => SupportScreen, header: { hasBackButton: true } },
} satisfies RouteGroup<'Tunnels'>
