/*
 * Opens the ISA declaration for a client who is allowed one and then starts the portfolio; anyone
 * else completes at once.
 */
import { isAllowedISA } from '@/hooks'
import { createFlow } from '../engine/createFlow'
import { complete, open } from '../engine/steps'
import { createPortfolioIn } from './createPortfolioIn'

export const isaDeclarationFlow = createFlow({
  name: 'client-isa-declaration',
  needs: ['client', 'contacts'],
  start: ({ state }) => (isAllowedISA(state) ? open('ISADeclarationScreen') : complete),
  screens: { ISADeclarationScreen: { next: createPortfolioIn('ISA') } },
  everywhere: { cancel: complete },
})
