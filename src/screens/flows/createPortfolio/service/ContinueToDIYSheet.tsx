import type { Ref } from 'react'
import type { BottomSheetHandle } from '@/sheets'
import { TemporaryBlockedSheet } from '@/sheets'
import { Typography } from '@/theme'

interface ContinueToDIYSheetProps {
  ref?: Ref<BottomSheetHandle>
  service: 'Managed' | 'Morrowfold'
  onContinue: () => void
}

/** A service takes no new portfolios for now: the client may build their own. */
export const ContinueToDIYSheet = ({ ref, service, onContinue }: ContinueToDIYSheetProps) => (
  <TemporaryBlockedSheet
    ref={ref}
    title={`New ${service} portfolios are temporarily unavailable`}
    wayOn={{ title: 'Continue to DIY', onPress: onContinue }}
  >
    <Typography align="center">
      {[
        `While we make some improvements to the onboarding of new customers to our ${service} service.`,
        'Existing portfolio holders and ongoing expert management of our portfolios is unaffected and our DIY offering remains open.',
        'Click on ‘Continue to DIY portfolio’ to explore our DIY ETF range',
      ].join('\n\n')}
    </Typography>
  </TemporaryBlockedSheet>
)
