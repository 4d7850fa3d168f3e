import { useEffect, useEffectEvent, useState } from 'react'
import type { NeedOf } from '@/store'
import { isKnown, learn } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useAppSelector } from '../io/useAppSelector'

/** Sees to it that these needs become known. "failed" says that a try has; further ones follow by themselves. */
export const useKnown = <Params>(needs: readonly NeedOf<Params>[], of?: Params) => {
  const dispatch = useAppDispatch()
  const isAllKnown = useAppSelector((state) => isKnown(state, needs, of))
  const [hasFailed, setHasFailed] = useState(false)
  const ask = async () => {
    setHasFailed(false)
    setHasFailed(!(await dispatch(learn(needs, of))))
  }

  const askFirst = useEffectEvent(ask)
  useEffect(() => {
    if (!isAllKnown) askFirst()
  }, [isAllKnown])

  const missing = hasFailed ? ('failed' as const) : ('loading' as const)
  return { status: isAllKnown ? ('known' as const) : missing, retry: ask }
}
