import { useEffect } from 'react'
import type { FieldErrors, Path } from 'react-hook-form'
import { Keyboard } from 'react-native'
import type { Frequency } from '@/api'
import { finishAmount, useCheckedForm } from '@/fields'
import { frequencyItems, weekDays } from '@/services'
import { useAnchorProvider } from '@/ui'

/** What is typed or chosen for a plan of either method; empty texts are not set. */
export interface PlanForm {
  amount: string
  frequency: Frequency | ''
  day_of_month: string
  start_day_week: string
  is_confirm: boolean
}

interface Options {
  /** The name of the page, by which its anchors are reached. */
  page: string
  initial: Partial<Record<'amount' | 'day_of_month' | 'start_day_week', string | number | null>> & {
    frequency?: Frequency | null
  }
  /** Each field's anchor, in the order in which a fault is scrolled to. */
  anchors: [field: Path<PlanForm>, anchor: string][]
}

/** Nothing for what the field doesn't offer: it couldn't show it, and so the client would agree to it unseen. */
const toChoice = <Id extends string>(items: readonly { id: Id }[], value?: string | number | null) =>
  items.find(({ id }) => id === String(value))?.id ?? ''

const toText = (value?: string | number | null) => (Number(value) ? String(value) : '')

/** A plan's form: checked on "Continue", but a suggested amount at once. */
export const usePlanForm = ({ page, initial, anchors }: Options) => {
  const { scrollableRef, scrollToAnchor } = useAnchorProvider(page)
  const { control, handleSubmit, getValues, trigger } = useCheckedForm<PlanForm>(
    {
      amount: toText(initial.amount),
      frequency: toChoice(frequencyItems, initial.frequency),
      day_of_month: toText(initial.day_of_month),
      start_day_week: toChoice(weekDays, initial.start_day_week),
      is_confirm: false,
    },
    { shouldFocusError: false },
  )
  useEffect(() => {
    if (getValues('amount')) trigger('amount')
  }, [])

  const showFault = (errors: FieldErrors<PlanForm>) => {
    const [, name] = anchors.find(([field]) => errors[field]) ?? []
    if (name) scrollToAnchor({ name })
  }

  const submit = (onValid: (values: PlanForm) => unknown) => {
    Keyboard.dismiss()
    return handleSubmit((values) => onValid({ ...values, amount: finishAmount(values.amount) }), showFault)()
  }

  return { control, scrollableRef, scrollToAnchor, submit }
}
