import { hasTaxResidenceFromUK } from '@/services'
import type { RootState } from '@/store'
import { getClient, getOwner, isClientIndividual } from '@/store'

/** Nobody opens a pension from this age on. */
const pensionAgeLimit = 75

/** Whether the client may open an ISA. As long as the country of tax residence isn't known, it is no obstacle. */
export const isAllowedISA = (state: RootState) => {
  const residence = getOwner(state)?.country_of_tax_residence
  return isClientIndividual(getClient(state)) && (residence == null || hasTaxResidenceFromUK(residence))
}

export const isAllowedSIPP = (state: RootState) =>
  isAllowedISA(state) && (getOwner(state)?.age ?? 0) < pensionAgeLimit
