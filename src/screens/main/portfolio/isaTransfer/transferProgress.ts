import type { ISATransfer } from '@/api'
import { truncate } from '@/services'

/** Where a transfer stands: at the step before the first that isn't reached. Nothing for one without steps. */
export const getTransferProgress = ({ steps }: ISATransfer) => {
  const nextStepIndex = steps.findIndex(({ state }) => state === 'TO_DO')
  const lastIndex = steps.length - 1
  const currentStepIndex = nextStepIndex < 0 ? lastIndex : Math.max(nextStepIndex - 1, 0)
  const currentStep = steps[currentStepIndex]
  if (!currentStep) return undefined
  // A step that is done before others that aren't doesn't finish the transfer.
  const isAllDone = currentStep.state === 'DONE' && currentStepIndex === lastIndex
  return {
    currentStepIndex,
    currentStep,
    isAllDone,
    isCompleted: isAllDone && currentStep.short_name === 'Completion',
    isError: currentStep.state === 'ERROR',
  }
}

export type TransferProgress = NonNullable<ReturnType<typeof getTransferProgress>>

export const truncateProviderName = (name?: string | null) => truncate(name, 22)
