import type { RootState } from '../types'
import type { LoadedField } from './slice'

/** Whether this has ever loaded: what never has reads as empty. */
export const hasLoaded = ({ loaded }: RootState, field: LoadedField) => loaded[field]
