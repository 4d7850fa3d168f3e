/*
 * Picks the icon and the text by the kind of client in the store: a business still waits for
 * Support, while an individual is told to fund the account. The title and the report of 'next' are
 * the same for both.
 */
import { useAppSelector, useFlowReport } from '@/hooks'
import { getClient, isClientBusiness } from '@/store'

const forBusiness = {
  icon: 'clockWait',
  description:
    'Thank you for applying for an Brimvale Business Account. Our Support team will be in touch shortly to discuss the next steps.',
} as const

const forIndividual = {
  icon: 'success',
  description: 'All you need to do now is fund your account to start investing!',
} as const

export const useApprovedClient = () => {
  const report = useFlowReport('ApprovedClientScreen')
  const isBusiness = isClientBusiness(useAppSelector(getClient))
  return {
    title: 'Registration complete',
    ...(isBusiness ? forBusiness : forIndividual),
    handleContinue: () => report('next'),
  }
}
