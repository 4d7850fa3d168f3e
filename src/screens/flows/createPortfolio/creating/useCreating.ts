import { useEffect, useRef, useState } from 'react'
import { attempt } from '@/api'
import { useFlowReport } from '@/hooks'
import type { FlowEvents, FlowScreen } from '@/services'

type CreatingScreen = Extract<FlowScreen, `${string}CreatingScreen`>

/**
 * Runs a creation as its screen opens, once a visit, and tells the journey how it has ended. `create` answers the
 * portfolio's id, or nothing when a toast has told why there is none.
 */
export const useCreating = (screen: CreatingScreen, create: () => Promise<number | undefined>) => {
  const report: (event: FlowEvents[CreatingScreen], parameters?: { portfolioId: number }) => void =
    useFlowReport(screen)
  const [isCreating, setIsCreating] = useState(true)
  const hasBegun = useRef(false)

  const run = async () => {
    const portfolioId = await attempt(create)
    setIsCreating(false)
    if (portfolioId === undefined) report('cancel')
    else report('next', { portfolioId })
  }

  useEffect(() => {
    if (hasBegun.current) return
    hasBegun.current = true
    run()
  }, [])

  return { isCreating }
}
