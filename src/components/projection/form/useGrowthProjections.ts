import { useEffect, useState } from 'react'
import type { FieldErrors, Resolver } from 'react-hook-form'
import { useForm, useFormState, useWatch } from 'react-hook-form'
import type { Portfolio } from '@/api'
import type { Plan } from '@/hooks'
import { getRegularAmount, useAppSelector, useAppStore } from '@/hooks'
import { getPortfolio, getPortfolioKey, getPreset } from '@/store'
import { useInputErrorClear } from '../../../fields/inputField/useInputErrorClear'
import { useAnchorProvider } from '../../../ui/anchors/useAnchorProvider'
import { getPlanErrors } from './getPlanErrors'
import type { AmountName, PlanForm } from './planForm'
import { amountNames, getStartingValues, isPlanChanged, toPlan } from './planForm'
import { useFollowedRecord } from './useFollowedRecord'

/** Milliseconds in which a tab's content is laid out after the tab was chosen. */
export const layoutTime = 200

interface Options {
  portfolio: Portfolio
  /** For the review, where a wrong amount disables the button: each field says what is wrong as soon as it is left. */
  isReview?: boolean
  /** Chooses the tab that the fields stand on. */
  showFields?: () => void
}

const anchors: Record<AmountName, string> = {
  initial_deposit: 'investment',
  one_off_payment: 'investment',
  monthly_deposit: 'monthly-deposit',
  target: 'target',
}

/** The form in which a client tries out a managed portfolio's plan. One for each screen. */
export const useGrowthProjections = ({ portfolio, isReview = false, showFields }: Options) => {
  const { getState } = useAppStore()
  const { scrollToAnchor } = useAnchorProvider(getPortfolioKey(portfolio.id))

  const resolver: Resolver<PlanForm, unknown, Plan> = (form) => {
    const plan = toPlan(form)
    const errors = getPlanErrors(getState(), portfolio, plan)
    if (errors.length === 0) return { values: plan, errors: {} }
    const entries = errors.map(({ name, message }) => [name, { type: 'validate', message }])
    return { values: {}, errors: Object.fromEntries(entries) }
  }
  const [defaultValues] = useState(() => getStartingValues(getState(), portfolio))
  const mode = isReview ? 'onBlur' : 'onSubmit'
  const { control, clearErrors, getValues, handleSubmit, reset, setValue, trigger } = useForm({
    defaultValues,
    resolver,
    mode,
    reValidateMode: mode,
    shouldFocusError: false,
  })
  useInputErrorClear({ fields: [...amountNames], control, clearErrors })
  useFollowedRecord(portfolio, { getValues, setValue })
  const formValue = toPlan(useWatch({ control }) as PlanForm)
  const { errors } = useFormState({ control })

  const initialDeposit = formValue.initial_deposit
  useEffect(() => {
    trigger('target')
  }, [initialDeposit, trigger])

  const preset = useAppSelector((state) => getPreset(state, formValue.preset))
  const isValid = useAppSelector((state) => getPlanErrors(state, portfolio, formValue).length === 0)
  const regularAmount = useAppSelector((state) => getRegularAmount(state, portfolio))
  const getStoredValues = () => {
    const state = getState()
    return getStartingValues(state, getPortfolio(state, portfolio.id) ?? portfolio)
  }

  return {
    control,
    formValue,
    preset,
    isValid,
    /** Whether a field shows an error. */
    hasErrors: Boolean(
      errors.initial_deposit || errors.one_off_payment || errors.monthly_deposit || errors.target,
    ),
    isProjectionChanged: isPlanChanged(formValue, portfolio, regularAmount),
    setValue,
    handleSubmit,
    /** Puts back the amount of the savings plan that runs, if any. */
    resetRegularAmount: () => setValue('monthly_deposit', getStoredValues().monthly_deposit),
    /** Starts again from the record as it is stored now. */
    reset: () => {
      reset(getStoredValues())
      trigger('target')
    },
    handleError: (failed: FieldErrors<PlanForm>) => {
      const first = amountNames.find((name) => failed[name])
      if (!first) return
      showFields?.()
      setTimeout(() => scrollToAnchor({ name: anchors[first] }), layoutTime)
    },
  }
}
