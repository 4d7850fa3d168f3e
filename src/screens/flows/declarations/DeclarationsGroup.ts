import type { RouteGroup } from '@/services'
import { ISADeclarationScreen } from './isa/ISADeclarationScreen'
import { SIPPDeclarationScreen } from './sipp/SIPPDeclarationScreen'

/** What a client signs before their first ISA, and before their first pension. */
export const DeclarationsGroup = {
  ISADeclarationScreen: { getComponent: () => ISADeclarationScreen },
  SIPPDeclarationScreen: { getComponent: () => SIPPDeclarationScreen },
} satisfies RouteGroup<'Tunnels'>
