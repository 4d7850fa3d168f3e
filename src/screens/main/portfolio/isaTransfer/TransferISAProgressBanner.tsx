/*
 * Shows where one ISA transfer stands as a banner with a time line, and opens a sheet with the
 * details when it is pressed. The progress is worked out once and handed to the sheet as well, so
 * the two agree. A failed step adds a note and a completed transfer adds a button to dismiss it;
 * the two never appear together, as one needs the state ERROR and the other DONE.
 */
import { useRef } from 'react'
import type { ISATransfer } from '@/api'
import { InfoBanner, TimeLine } from '@/components'
import { usePortfolioPropertiesIO } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { Typography, useTheme } from '@/theme'
import { Button, Icon } from '@/ui'
import { ProgressNote } from '../ProgressNote'
import { TransferISAProgressSheet } from './TransferISAProgressSheet'
import { getTransferProgress, truncateProviderName } from './transferProgress'

type TransferISAProgressBannerProps = { portfolioId: number; transferProgress: ISATransfer }

/** Follows one ISA on its way here from another provider. */
export const TransferISAProgressBanner = ({
  portfolioId,
  transferProgress: transfer,
}: TransferISAProgressBannerProps) => {
  const { accentSurfaceDefault } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  const { isIO, closePortfolioISATransferProgressIO } = usePortfolioPropertiesIO()
  const progress = getTransferProgress(transfer)
  // A transfer without steps has no progress, and the lines below read a current step, so nothing
  // is drawn for it.
  if (!progress) return null
  const { currentStepIndex, currentStep, isCompleted, isError } = progress

  // The `code` is the same for each transfer, so the transfer's own id has to go along in
  // `details` to say which one is closed.
  const handleDismiss = () =>
    closePortfolioISATransferProgressIO({
      portfolioId,
      code: 'transfers-from-nominess',
      details: { isa_transfer_id: transfer.id },
    })
  return (
    <>
      <InfoBanner
        title={isCompleted ? 'ISA Transfer completed' : 'ISA Transfer'}
        subtitle={`${truncateProviderName(transfer.provider_name)} ${transfer.account_number.toUpperCase()}`}
        backgroundColor={accentSurfaceDefault}
        onPress={() => {
          // While a call is under way, a press on the banner does nothing, so the sheet doesn't
          // open over a banner that is being dismissed.
          if (!isIO) sheetRef.current?.present()
        }}
      >
        <TimeLine
          numberOfSteps={transfer.steps.length}
          activeStep={currentStepIndex}
          stepTitle={currentStep.short_name}
          isCompleted={isCompleted}
          isError={isError}
        />
        {isError && (
          <ProgressNote icon={<Icon size={24} source="attentionOrange" />}>
            <Typography size={14}>{currentStep.error}</Typography>
          </ProgressNote>
        )}
        {isCompleted && (
          <Button
            title="Dismiss"
            type="outlineOnColor"
            block
            loading={isIO}
            disabled={isIO}
            onPress={handleDismiss}
          />
        )}
      </InfoBanner>
      <TransferISAProgressSheet ref={sheetRef} transfer={transfer} progress={progress} />
    </>
  )
}
