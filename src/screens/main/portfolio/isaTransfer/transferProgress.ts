import type { ISATransfer } from '@/api'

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

/** At most 22 characters, counted as they are seen: a letter keeps its accents. */
export const truncateProviderName = (name?: string | null) => {
  const characters = name?.match(/\P{M}\p{M}*/gu) ?? []
  return characters.length > 22 ? `${characters.slice(0, 19).join('')}...` : (name ?? '')
}
