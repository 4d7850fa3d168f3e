import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts once each time this turns true, also when React runs effects twice, and again when its subject changes then. */
export const useOnTurn = (isTrue: boolean, act: () => unknown, subject: string | number) => {
  const actedOn = useRef<string | number>(undefined)
  const handleTurn = useEffectEvent(act)
  useEffect(() => {
    if (isTrue && actedOn.current !== subject) handleTurn()
    actedOn.current = isTrue ? subject : undefined
  }, [isTrue, subject])
}
