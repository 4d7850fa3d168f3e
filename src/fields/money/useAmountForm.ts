import { useEffect, useState } from 'react'
import type { Decimal } from '@/api'
import { useCheckedForm } from '../useCheckedForm'
import { finishAmount } from './moneyText'

export interface AmountForm {
  /** Without separators. */
  amount: string
}

/** A form of one amount. It is checked when asked for, never while the client types. */
export const useAmountForm = (initial: Decimal = '') => {
  const { control, handleSubmit, setValue, getValues, clearErrors, trigger } = useCheckedForm<AmountForm>({
    amount: finishAmount(initial),
  })

  // The check waits for the effect of `useCheckedForm` that clears the error of a changed field.
  const [checks, setChecks] = useState(0)
  useEffect(() => {
    if (checks > 0) trigger('amount')
  }, [checks, trigger])

  return {
    control,
    handleSubmit,
    hasAmount: () => getValues('amount') !== '',
    checkAmount: () => setChecks((count) => count + 1),
    setAmount: (amount: Decimal) => setValue('amount', finishAmount(amount)),
    clearAmount: () => {
      setValue('amount', '')
      clearErrors('amount')
    },
  }
}
