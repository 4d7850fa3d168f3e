/*
 * Lays out the steps of one ISA transfer in a sheet, with the current step's text and the
 * estimated date. The caller owns the ref that presents the sheet, and passes in the progress it
 * has already worked out. The sheet keeps no state and only translates that progress into what the
 * time line takes.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { ISATransfer } from '@/api'
import { VerticalTimeLine } from '@/components'
import { formatDate } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { InfoSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Notice } from '@/ui'
import type { TransferProgress } from './transferProgress'

interface TransferISAProgressSheetProps {
  /**
   * An ordinary prop here, with no `forwardRef` around the component.
   */
  ref?: Ref<BottomSheetHandle>
  transfer: ISATransfer
  /**
   * Must be worked out from the same `transfer`, because `currentStepIndex` is a position in its
   * `steps`.
   */
  progress: TransferProgress
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    steps: { marginTop: grid * 8 },
    notice: { padding: margin, borderRadius: grid * 2, backgroundColor: colors.accentSurface10 },
  })

export const TransferISAProgressSheet = ({ ref, transfer, progress }: TransferISAProgressSheetProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { accentSurfaceDefault } = useTheme().theme.colors
  const { provider_name, account_number, estimated_completion_date: estimate, steps } = transfer
  const { currentStepIndex, currentStep, isAllDone, isError } = progress
  // A failed step shows its error in place of its description. If the text is empty, or all steps
  // are done, the time line gets no description.
  const text = isError ? currentStep.error : currentStep.description
  // The platform may name a state of its own for a step under way.
  const isProcessing = (currentStep.state as string) === 'PROCESSING'
  // The time line's state goes by the first match: DONE, ERROR, then PROCESSING. For the steps
  // DONE, TO_DO the current step is the first one, which is done but isn't the last, so no match
  // is found and the state is undefined.
  return (
    <InfoSheet
      ref={ref}
      headerTitle="ISA Transfer progress"
      contentTitle={provider_name}
      contentSubtitle={account_number.toUpperCase()}
    >
      <VerticalTimeLine
        steps={steps.map(({ short_name }) => short_name)}
        activeStep={currentStepIndex}
        state={isAllDone ? 'DONE' : isError ? 'ERROR' : isProcessing ? 'PROCESSING' : undefined}
        color={accentSurfaceDefault}
        description={text && !isAllDone ? <Typography size={14}>{text}</Typography> : undefined}
        comment={estimate ? `Estimated: ${formatDate(estimate, 'd MMMM yyyy')}` : undefined}
        style={styles.steps}
      />
      <Notice
        icon="info"
        size={14}
        text="Cash and encashed assets will be transferred to ISA Cash"
        style={styles.notice}
      />
    </InfoSheet>
  )
}
