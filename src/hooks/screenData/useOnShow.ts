import { useOnTurn } from '../flow/useOnTurn'
import { useIsShown } from './useIsShown'

/** As `useOnFocus`, and also when the client comes back to the app with the screen open. */
export const useOnShow = (act: () => unknown, subject: string | number = '') =>
  useOnTurn(useIsShown(), act, subject)
