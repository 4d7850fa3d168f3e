import type { Ref } from 'react'
import { Typography } from '@/theme'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { TemporaryBlockedSheet } from './TemporaryBlockedSheet'

type Service = 'Managed' | 'Morrowfold'

export const getUnavailableTexts = (service: Service) => ({
  title: `New ${service} portfolios are temporarily unavailable`,
  text: `While we make some improvements to the onboarding of new customers to our ${service} service.\n\nExisting portfolio holders and ongoing expert management of our portfolios is unaffected and our DIY offering remains open.`,
})

/** Stands in for the way to a new portfolio of that service while it is closed. */
export const ServiceUnavailableSheet = ({
  ref,
  service,
}: {
  ref?: Ref<BottomSheetHandle>
  service: Service
}) => {
  const { title, text } = getUnavailableTexts(service)
  return (
    <TemporaryBlockedSheet ref={ref} title={title}>
      <Typography align="center">{text}</Typography>
    </TemporaryBlockedSheet>
  )
}
