/*
 * Runs the form of the edit sheet: it fills the fields with the current texts when the sheet
 * opens, and sends them on confirm. After an error the sheet stays open with what was typed.
 */
import type { Ref } from 'react'
import { useForm } from 'react-hook-form'
import { useInputErrorClear } from '@/fields'
import { usePortfolioOperationsIO } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { useSheetRef } from '@/sheets'
import type { OutlineTexts } from '../useSharingPortfolio'

export interface EditPortfolioSharingSheetProps extends OutlineTexts {
  ref?: Ref<BottomSheetHandle>
  portfolioId: number
  /** Called once the platform has the texts. */
  onChange: (texts: OutlineTexts) => void
}

export const useEditPortfolioSharingSheet = ({
  ref,
  portfolioId,
  title,
  description,
  onChange,
}: EditPortfolioSharingSheetProps) => {
  const { isIO, changePortfolioSharingIO } = usePortfolioOperationsIO()
  // The default values are read only at first, so newer texts reach the fields through the reset
  // below. After a failed submit, typing doesn't run the rules again until the next one.
  const { control, handleSubmit, clearErrors, reset } = useForm<OutlineTexts>({
    defaultValues: { title, description },
    reValidateMode: 'onSubmit',
  })
  useInputErrorClear({ fields: ['title'], control, clearErrors })

  const sheetRef = useSheetRef(ref, () => {
    // Opened again while a save is on its way, it still shows what is being saved.
    if (!isIO) reset({ title, description })
  })

  // The parent gets the texts before the sheet closes, so the outline behind it can already show
  // them.
  const save = async (texts: OutlineTexts) => {
    const { error } = await changePortfolioSharingIO({ portfolioId, ...texts })
    if (error) return
    onChange(texts)
    sheetRef.current?.dismiss()
  }

  return { sheetRef, isIO, control, handleConfirm: () => handleSubmit(save)() }
}
