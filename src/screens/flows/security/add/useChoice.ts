import { useRef, useState } from 'react'
import { useAppStore, useEditRestriction, useFlowReport } from '@/hooks'
import { NotificationService, SystemSheetService } from '@/services'
import type { DraftSecurity } from '@/store'
import { getSecurity, PortfolioActions } from '@/store'
import { getItemCategory } from '../origin'

/** Part of a choice. After a wait it asks whether the client still wants it. */
type Step = (isWanted: () => boolean) => unknown

/**
 * What all ways of adding the ETF share. The page creates it and hands it to its sheet, which is drawn outside the
 * navigator and couldn't report to the journey itself.
 */
export const useChoice = (securityId: number) => {
  const { dispatch, getState } = useAppStore()
  const report = useFlowReport('SecurityScreen')
  const checkRestriction = useEditRestriction()
  const running = useRef<object>(undefined)
  const [isBusy, setBusy] = useState(false)

  /** Drops the choice that is being carried out. */
  const cancel = () => {
    running.current = undefined
    setBusy(false)
  }

  /** One choice at a time: while a portfolio is being opened or loaded, every other is ignored. */
  const run = (step: Step) => {
    if (running.current) return undefined
    const own = {}
    running.current = own
    setBusy(true)
    const isWanted = () => running.current === own
    return Promise.resolve(isWanted)
      .then(step)
      .then((outcome) => (isWanted() ? outcome : undefined))
      .finally(() => isWanted() && cancel())
  }

  /** An ETF that settles slowly is added only after the client has read so. */
  const runAfterWarning = (step: Step) => {
    if (!getSecurity(getState(), securityId)?.is_slow_to_settle) return run(step)
    if (!running.current)
      SystemSheetService.present('SettlementRiskDelaySheet', { onContinue: () => run(step) })
    return undefined
  }

  /** Runs a step for a portfolio that exists. If it can't be changed now, the journey is told instead. */
  const runIfEditable = async (portfolioId: number, step: Step) => {
    const isEditable = await run(async (isWanted) => {
      const { result: isRestricted, error } = await checkRestriction(portfolioId)
      if (isRestricted && isWanted()) report('FAILED', { portfolioId })
      return !error && !isRestricted
    })
    if (isEditable) await runAfterWarning(step)
  }

  /**
   * Reports to the journey, and makes these entries the draft, together with the ETF. If the ETF is among them already,
   * it keeps its weights. Nothing happens once the client has left the page: they may be editing another portfolio.
   */
  const addTo = (entries: DraftSecurity[], ...event: Parameters<typeof report>) => {
    const security = getSecurity(getState(), securityId)
    const entry: DraftSecurity = {
      security_id: securityId,
      current_weight: '0',
      target_weight: '0',
      draft_weight: '0',
      name: security?.title,
      brand: security?.provider_filter_name,
      category: getItemCategory(getState()),
      draft: true,
    }
    if (!report(...event)) return
    const isHeld = entries.some(({ security_id }) => security_id === securityId)
    dispatch(PortfolioActions.setDraftSecurities({ draftSecurities: isHeld ? entries : [...entries, entry] }))
    NotificationService.showSuccess('Added to portfolio')
  }

  return { securityId, isBusy, report, cancel, run, runAfterWarning, runIfEditable, addTo }
}

export type Choice = ReturnType<typeof useChoice>

/** What a card of the sheet is given. */
export interface Destination {
  choice: Choice
  onClose: () => void
}
