import { useAppSelector } from '../io/useAppSelector'
import { isAllowedISA, isAllowedSIPP } from './rights'

/** What the client may open. */
export const useClientRights = () => ({
  isAllowedISA: useAppSelector(isAllowedISA),
  isAllowedSIPP: useAppSelector(isAllowedSIPP),
})
