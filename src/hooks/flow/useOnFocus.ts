import { useIsFocused } from '@react-navigation/native'
import { useOnTurn } from './useOnTurn'

/** Acts once each time the screen comes to the front, and again when its subject changes there. */
export const useOnFocus = (act: () => unknown, subject: string | number = '') =>
  useOnTurn(useIsFocused(), act, subject)
