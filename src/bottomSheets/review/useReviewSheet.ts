/*
 * Holds the state and actions of a sheet that first asks whether the client is content and then
 * shows the page for that answer. The chosen page is the step, which is also passed on as the
 * scene. Handlers read the store only when they run, so events and saved values use its current
 * state.
 */
import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { browser, useScene } from '@/device'
import { useAppStore, useMarketingIO } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import { trackReview } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { useBottomSheet } from '@/sheets'
import { getPortfolio, getReview, isFullyAuthorized } from '@/store'

type Parameters = SystemSheets['ReviewSheet']

export type ReviewSheetRef = Ref<SheetHandle<Parameters>>

/** Where a client who is content, and one who isn't, can say so. */
const pages = {
  trustPilot: { link: 'trustpilot_link', event: 'review_trustpilot_start', type: 'TRUSTPILOT' },
  zendesk: { link: 'zendesk_link', event: 'review_zendesk_start', type: 'ZENDESK' },
} as const

type Page = keyof typeof pages

export const useReviewSheet = (ref?: ReviewSheetRef) => {
  const { getState } = useAppStore()
  const { updateReviewIO } = useMarketingIO()
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [{ portfolioId }, setParams] = useState<Parameters>({})
  const [step, setStep] = useState<'first' | Page>('first')
  useBottomSheet({ ref, sheetRef, setParams })
  useScene(step)

  // The portfolio is looked up at the time of the event from the id that the sheet was opened
  // with, which is undefined if none was given.
  const track = (event: string) => trackReview(event, getPortfolio(getState(), portfolioId))

  const handleChoose = (page: Page) => {
    track(page === 'trustPilot' ? 'review_happy' : 'review_improvement')
    setStep(page)
  }

  // Dismisses whatever `act` did, so the sheet also closes when `openPage` finds no address.
  const closeAfter = (act: () => void) => {
    act()
    sheetRef.current?.dismiss()
  }

  const openPage = (page: Page) => {
    const { link, event, type } = pages[page]
    // Stops before anything is tracked or saved, so `left_review` becomes true only for a page
    // that was handed to the browser.
    const address = getReview(getState())?.[link]
    if (!address) return
    track(event)
    browser.open(address)
    updateReviewIO({ left_review: true, review_type: type })
  }

  // Clears the answer and the portfolio, so that the next opening begins at the first question.
  const handleDismiss = () => {
    setStep('first')
    setParams({})
    // A logout closes the sheet too, and then nothing can be saved.
    if (isFullyAuthorized(getState())) updateReviewIO({ last_seen: Date.now() })
  }

  return {
    sheetRef,
    step,
    handleChoose,
    handleBack: () => setStep('first'),
    handleOpenPage: (page: Page) => closeAfter(() => openPage(page)),
    handleLater: () => closeAfter(() => track('review_customer_satisfaction_cancel')),
    handleDismiss,
  }
}
