import { useEffect, useEffectEvent, useState } from 'react'
import type { NeedOf } from '@/store'
import { isKnown, learn } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useAppSelector } from '../io/useAppSelector'

/** Sees to it that these needs become known. "failed" says that a try has; further ones follow by themselves. */
export const useKnown = <Params>(needs: readonly NeedOf<Params>[], of?: Params) => {
  const dispatch = useAppDispatch()
  const isAllKnown = useAppSelector((state) => isKnown(state, needs, of))
  // A page can turn to another portfolio while it still waits for the first.
  const subject = JSON.stringify([needs, of])
  const [failed, setFailed] = useState<string>()
  const ask = async () => {
    setFailed(undefined)
    if (!(await dispatch(learn(needs, of)))) setFailed(subject)
  }

  const askFirst = useEffectEvent(ask)
  useEffect(() => {
    if (!isAllKnown) askFirst()
  }, [isAllKnown, subject])

  const missing = failed === subject ? ('failed' as const) : ('loading' as const)
  return { status: isAllKnown ? ('known' as const) : missing, retry: ask }
}
