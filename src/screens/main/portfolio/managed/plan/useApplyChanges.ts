import type { Portfolio } from '@/api'
import type { useGrowthProjections } from '@/components'
import type { Plan } from '@/hooks'
import { reachesMinimum, useAppStore, usePortfolioSettings, useProjections } from '@/hooks'
import { isActive } from '@/store'

interface Options {
  portfolio: Portfolio
  form: ReturnType<typeof useGrowthProjections>
  isProjected: boolean
}

/** Saves the form's plan, once the client has confirmed what they must. One that is refused stays in the form. */
export const useApplyChanges = ({ portfolio, form, isProjected }: Options) => {
  const { formValue, setValue, resetRegularAmount, handleSubmit, handleError } = form
  const { getState } = useAppStore()
  const { updatePortfolioSettings } = usePortfolioSettings()

  const afterUpdate = async (plan: Plan) => {
    // Once the single payment is announced, the next change must not ask for it again.
    const onAnnounce = () => setValue('one_off_payment', '')
    if (!(await updatePortfolioSettings({ portfolio, data: plan, onAnnounce }))) return
    // Too little has been paid in for a savings plan, so the new amount has led to none.
    if (isActive(portfolio) && !reachesMinimum(getState(), portfolio.contributions?.total))
      resetRegularAmount()
  }
  const { isSaving, onSubmit } = useProjections({ portfolio, formValue, afterUpdate, isProjected })

  return { isSaving, handleApply: () => handleSubmit(onSubmit, handleError)() }
}
