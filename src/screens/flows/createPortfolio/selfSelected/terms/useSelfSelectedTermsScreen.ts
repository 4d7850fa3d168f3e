/*
 * Holds the answers and the acknowledgement of the terms page and decides what Confirm leads to.
 * The checks run in a fixed order: first the acknowledgement, then the answers, and the invest
 * sheet opens once both have passed.
 */
import { useRef, useState } from 'react'
import { openKeyFeatures } from '@/components'
import { useAppSelector, useFlowReport } from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getPreset } from '@/store'
import type { Answer, QuestionName } from './questions'
import { questions } from './questions'

export const useSelfSelectedTermsScreen = ({ presetId }: { presetId: number }) => {
  const report = useFlowReport('SelfSelectedTermsScreen')
  const preset = useAppSelector((state) => getPreset(state, presetId))
  // Every answer starts as 'no', so a question left untouched counts as a "no", not as a gap.
  const [answers, setAnswers] = useState<Record<QuestionName, Answer>>({
    investmentKnowledge: 'no',
    financialSituation: 'no',
    investmentObjectives: 'no',
  })
  const [acknowledged, setAcknowledged] = useState(false)
  const [isMissingAcknowledge, setMissingAcknowledge] = useState(false)
  const notOfferSheetRef = useRef<BottomSheetHandle>(null)
  const investSheetRef = useRef<BottomSheetHandle>(null)

  // Ticking and unticking both clear the error, which can come back at the next Confirm.
  const handlePressAcknowledge = (isTicked: boolean) => {
    setAcknowledged(isTicked)
    setMissingAcknowledge(false)
  }

  const handlePressConfirm = () => {
    // Read by way of questions, so the order does not depend on the order of answering. With yes,
    // no and yes the event carries "yes,no,yes", and once the box is ticked the same list leads to
    // NotOfferSheet.
    const given = questions.map(({ name }) => answers[name])
    const about = { preset: preset?.title, manage_type: 'SELF_SELECTED' }
    // Sent before the checks, so an attempt that is turned back is recorded too.
    AnalyticService.trackEvent('mf_terms_confirm', { answers: given.join(','), ...about })
    if (!acknowledged) return setMissingAcknowledge(true)
    if (given.includes('no')) return notOfferSheetRef.current?.present()
    AnalyticService.trackEvent('sp_investnow_sp_or_ls_opened', about)
    investSheetRef.current?.present()
  }

  return {
    answers,
    acknowledged,
    isMissingAcknowledge,
    notOfferSheetRef,
    investSheetRef,
    setAnswer: (name: QuestionName, answer: Answer) =>
      setAnswers((before) => ({ ...before, [name]: answer })),
    handlePressAcknowledge,
    handlePressDocument: () => openKeyFeatures(preset),
    handlePressConfirm,
    handleCancel: () => report('cancel'),
  }
}
