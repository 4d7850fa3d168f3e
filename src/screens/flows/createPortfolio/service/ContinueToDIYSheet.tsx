import type { Ref } from 'react'
import type { BottomSheetHandle } from '@/sheets'
import { ServiceUnavailableSheet } from '@/sheets'

interface ContinueToDIYSheetProps {
  ref?: Ref<BottomSheetHandle>
  service: 'Managed' | 'Morrowfold'
  onContinue: () => void
}

/** A service takes no new portfolios for now: the client may build their own. */
export const ContinueToDIYSheet = ({ ref, service, onContinue }: ContinueToDIYSheetProps) => (
  <ServiceUnavailableSheet ref={ref} service={service} onContinueToDIY={onContinue} />
)
