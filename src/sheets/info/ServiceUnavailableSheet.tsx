/*
 * Fills the general "blocked" sheet with the words for one service. With onContinueToDIY the sheet
 * gets a button for that way on, and the text gains a third paragraph explaining it; without it
 * both are left out together, so the text never mentions a button that isn't there.
 */
import type { Ref } from 'react'
import { Typography } from '@/theme'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { TemporaryBlockedSheet } from './TemporaryBlockedSheet'

interface ServiceUnavailableSheetProps {
  ref?: Ref<BottomSheetHandle>
  /**
   * Goes into the title and the text exactly as written: "Managed" gives "New Managed portfolios
   * are temporarily unavailable".
   */
  service: 'Managed' | 'Morrowfold'
  /** Offers to build a portfolio of one's own, in place of "Close". */
  onContinueToDIY?: () => void
}

/** A service takes no new portfolios for now. */
export const ServiceUnavailableSheet = ({ ref, service, onContinueToDIY }: ServiceUnavailableSheetProps) => (
  <TemporaryBlockedSheet
    ref={ref}
    title={`New ${service} portfolios are temporarily unavailable`}
    wayOn={onContinueToDIY && { title: 'Continue to DIY', onPress: onContinueToDIY }}
  >
    <Typography align="center">
      {[
        `While we make some improvements to the onboarding of new customers to our ${service} service.`,
        'Existing portfolio holders and ongoing expert management of our portfolios is unaffected and our DIY offering remains open.',
        ...(onContinueToDIY ? ['Click on ‘Continue to DIY portfolio’ to explore our DIY ETF range'] : []),
      ].join('\n\n')}
    </Typography>
  </TemporaryBlockedSheet>
)
