import type { NeedOf } from '@/store'
import type { Load } from '../io/useIO'
import { useFocusFetch } from '../screenData/useFocusFetch'
import type { Loaded } from '../screenData/useKeyedLoad'
import { useRefreshFetch } from '../screenData/useRefreshFetch'
import { useKnown } from './useKnown'

interface KnownPage<Params> {
  needs: readonly NeedOf<Params>[]
  of: Params
  /** Loads what is needed anew. */
  load: (how?: Load) => Promise<Loaded>
  key: string
  /** Load at every visit, however lately the last one was. */
  isNeverFresh?: boolean
}

/** For a page that is about one thing: `useKnown`, and new loads when the client comes back and when they pull. */
export const useKnownPage = <Params>({ needs, of, load, key, isNeverFresh }: KnownPage<Params>) => {
  const known = useKnown(needs, of)
  // At the first visit it is on its way already.
  useFocusFetch(async (how) => known.status !== 'loading' && load(how), key, { isNeverFresh })
  return { ...known, ...useRefreshFetch(load, key) }
}
