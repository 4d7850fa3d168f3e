import { useRef, useState } from 'react'
import { useReportIO } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { usePager } from '@/ui'
import type { ReportForm } from './reportForm'
import { isAnswered, toRequest } from './reportForm'
import { useCreateReportSteps } from './useCreateReportSteps'

export interface CreateReportHandlers {
  onSubmit: () => void
  /** `isRefused`: the platform has looked at the request, and can't make such a report. */
  onError: (isRefused: boolean) => void
}

export const useCreateReport = ({ onSubmit, onError }: CreateReportHandlers) => {
  const { isIO, createReportRequestIO } = useReportIO()
  const dateRangeRef = useRef<BottomSheetHandle>(null)
  const [formData, setFormData] = useState<ReportForm>({})
  const [answeredForm, setAnsweredForm] = useState<ReportForm>()
  const { steps, keys, chosenType } = useCreateReportSteps(formData)
  const { paging, index, isFirst, isLast, goNext, goBack, restart } = usePager(keys)
  const page = paging.page ?? 'type'

  // An answer can be taken back ("Select time period..." without a range): no swipe leads past it then.
  const open = keys.findIndex((key) => !isAnswered(formData, key))
  const pages = open < 0 ? paging.pages : paging.pages.slice(0, Math.max(open, index) + 1)

  const handleChangeFormValue = <Key extends keyof ReportForm>(key: Key, value: ReportForm[Key]) => {
    // The form can't change while it is being sent.
    if (isIO) return
    setFormData((form) => ({ ...form, [key]: value }))
    if (key === 'dateKey' && value === 'custom') dateRangeRef.current?.present()
  }

  const handleNext = async () => {
    if (!isLast) return goNext()
    const request = toRequest(formData, chosenType)
    if (!request) return
    const { error } = await createReportRequestIO(request)
    setAnsweredForm(formData)
    if (error) onError(error.code === 'report_refused')
    else onSubmit()
  }

  const handleReset = () => {
    setFormData({})
    restart()
  }

  return {
    isIO,
    // The button can still be pressed while the sheet closes.
    isValid: formData !== answeredForm && (open < 0 || open > index),
    headerTitle: steps[page].title,
    paging: { ...paging, pages, page },
    dateRangeRef,
    isFirstStep: isFirst,
    isLastStep: isLast,
    steps,
    formData,
    handleBack: goBack,
    handleNext,
    handleChangeFormValue,
    handleReset,
  }
}
