import { useEffect, useRef, useState } from 'react'
import { useAppStore, useFlowReport, usePortfolio, usePortfolioCreate } from '@/hooks'
import { getDraftPortfolio, getParameters, getPortfolio, isNew } from '@/store'
import { trackDraft } from '../trackDraft'

type Status = 'running' | 'failed' | 'done'

/** Completes a portfolio that is still NEW. Any other stays as it is. */
export const usePortfolioCreated = (portfolioId: number) => {
  const { getState } = useAppStore()
  const { updatePortfolio } = usePortfolio()
  const { completePortfolio } = usePortfolioCreate()
  const report = useFlowReport('DIYPortfolioCreatedScreen')
  const isUnfinished = () => isNew(getPortfolio(getState(), portfolioId))
  const [status, setStatus] = useState<Status>(() => (isUnfinished() ? 'running' : 'done'))
  const begunFor = useRef<number>(undefined)

  /** The type comes first: a completed portfolio keeps the one that it has for good. */
  const finalizePortfolio = async () => {
    const { regulatoryType } = getParameters(getState())
    const { result: portfolio } = await updatePortfolio({
      portfolioId,
      data: { regulatory_type: regulatoryType },
      isMade: (loaded) => !isNew(loaded) || !regulatoryType || loaded.regulatory_type === regulatoryType,
    })
    if (!portfolio) return false
    return !isNew(portfolio) || completePortfolio(portfolio)
  }

  const attempt = async () => {
    setStatus('running')
    const isDone = !isUnfinished() || (await finalizePortfolio())
    setStatus(isDone ? 'done' : 'failed')
  }

  useEffect(() => {
    if (begunFor.current === portfolioId || !isUnfinished()) return
    begunFor.current = portfolioId
    trackDraft('purchase', getDraftPortfolio(getState()))
    attempt()
  }, [portfolioId])

  return {
    isIO: status === 'running',
    hasFailed: status === 'failed',
    handleContinue: () => (status === 'failed' ? attempt() : report('next')),
    handleCancel: () => report('cancel'),
  }
}
