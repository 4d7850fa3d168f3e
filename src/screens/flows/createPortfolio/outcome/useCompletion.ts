import { useEffect, useRef, useState } from 'react'
import { useAppStore, useFlowReport } from '@/hooks'
import { getPortfolio, isNew } from '@/store'

type Status = 'running' | 'failed' | 'done'

interface Options {
  screen: 'DIYPortfolioCreatedScreen' | 'ManagedPortfolioCreatedScreen'
  portfolioId: number
  /** Answers whether the portfolio is complete now. */
  complete: () => Promise<boolean>
  /** Before the first attempt. */
  onBegin?: () => void
}

/** Completes a portfolio that is still NEW as the last screen of its journey opens. Any other stays as it is. */
export const useCompletion = ({ screen, portfolioId, complete, onBegin }: Options) => {
  const { getState } = useAppStore()
  const report = useFlowReport(screen)
  const isUnfinished = () => isNew(getPortfolio(getState(), portfolioId))
  const [status, setStatus] = useState<Status>(() => (isUnfinished() ? 'running' : 'done'))
  const begunFor = useRef<number>(undefined)

  const attempt = async () => {
    setStatus('running')
    const isDone = !isUnfinished() || (await complete())
    setStatus(isDone ? 'done' : 'failed')
  }

  useEffect(() => {
    if (begunFor.current === portfolioId || !isUnfinished()) return
    begunFor.current = portfolioId
    onBegin?.()
    attempt()
  }, [portfolioId])

  return {
    status,
    onContinue: () => (status === 'failed' ? attempt() : report('next')),
    onCancel: () => report('cancel'),
  }
}
