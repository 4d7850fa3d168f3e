import { useStore } from 'react-redux'
import type { AppStore } from '@/store'

/** For what must be read at the moment of a call, not as it was when the component was drawn. */
export const useAppStore = useStore.withTypes<AppStore>()
