/*
 * Holds the form behind the renaming sheet. Submitting a valid title hands the update to runOption
 * and dismisses the sheet, so the page and not the sheet shows the progress.
 */
import type { Ref } from 'react'
import type { Portfolio } from '@/api'
import { useCheckedForm } from '@/fields'
import { useAppStore, usePortfolio } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { useSheetRef } from '@/sheets'
import { getPortfolioTitle } from '@/store'

export interface TitleForm {
  title: string
}

export const useChangePortfolioTitle = (
  { id: portfolioId }: Portfolio,
  ref: Ref<BottomSheetHandle> | undefined,
  runOption: (choose: () => unknown) => unknown,
) => {
  const { getState } = useAppStore()
  const { updatePortfolio } = usePortfolio()
  const { control, handleSubmit, reset } = useCheckedForm<TitleForm>({ title: '' })

  const sheetRef = useSheetRef(ref, () => {
    // Starts from the stored title, which may have changed since the sheet was closed.
    reset({ title: getPortfolioTitle(getState(), portfolioId) })
  })

  const changeTitle = (data: TitleForm) => {
    // isMade compares the title that is held with the one just sent, which tells a change that
    // went through from one that didn't when the answer alone can't.
    runOption(() => updatePortfolio({ portfolioId, data, isMade: (held) => held.title === data.title }))
    sheetRef.current?.dismiss()
  }

  return { sheetRef, control, handleChange: () => handleSubmit(changeTitle)() }
}
