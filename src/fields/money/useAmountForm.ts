import { useEffect, useState } from 'react'
import type { SubmitHandler } from 'react-hook-form'
import { Keyboard, Platform } from 'react-native'
import type { Decimal } from '@/api'
import { useCheckedForm } from '../useCheckedForm'
import { finishAmount } from './moneyText'

export interface AmountForm {
  /** Without separators. */
  amount: string
}

const isBrowser = Platform.OS === 'web'

/** What is wrong stands under the field, where a phone's keyboard may cover it. */
const endTyping = isBrowser ? undefined : () => Keyboard.dismiss()

/** A form of one amount. It is checked when asked for, never while the client types. */
export const useAmountForm = (initial: Decimal = '') => {
  const { control, handleSubmit, setValue, getValues, getFieldState, clearErrors, trigger } =
    useCheckedForm<AmountForm>({ amount: finishAmount(initial) }, { shouldFocusError: isBrowser })

  // The check waits for the effect of `useCheckedForm` that clears the error of a changed field.
  const [checks, setChecks] = useState(0)
  useEffect(() => {
    if (checks > 0) trigger('amount')
  }, [checks, trigger])

  const checkAmount = () => setChecks((count) => count + 1)

  return {
    control,
    handleSubmit: (submit: SubmitHandler<AmountForm>) => handleSubmit(submit, endTyping),
    hasAmount: () => getValues('amount') !== '',
    checkAmount,
    /** With other limits an error may be none any more. */
    recheckError: () => {
      if (getFieldState('amount').error) checkAmount()
    },
    setAmount: (amount: Decimal) => setValue('amount', finishAmount(amount)),
    clearAmount: () => {
      setValue('amount', '')
      clearErrors('amount')
    },
  }
}
