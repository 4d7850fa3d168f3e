/*
 * Presents the ISA on a single product page. Continue closes the sheet, records the event and
 * starts the declaration flow. ProductSheet supplies the frame and the button; it gets no onBack,
 * so the header has no back arrow.
 */
import type { Ref } from 'react'
import { useAppDispatch } from '@/hooks'
import { AnalyticService } from '@/services'
import { NavigationActions } from '@/store'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { ProductPage, ProductSheet } from './ProductSheet'

const lines = [
  'Enjoy tax\u2011free investing and pay no account fees on your ISA. Your only costs relate to the portfolio type you choose.',
  'Make the most of your yearly ISA allowance with an Brimvale Stocks & Shares ISA and give your cash the chance to grow.',
  'Invest in your choice of hundreds of high quality ETFs, or let us build and manage a portfolio for you.',
]

/** Introduces the ISA and leads to its declaration. */
export const ISASheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  const sheetRef = useSheetRef(ref)
  const dispatch = useAppDispatch()

  // The sheet is told to close before the flow is set, so that it doesn't stay open over the
  // declaration.
  const handleContinue = () => {
    sheetRef.current?.dismiss()
    AnalyticService.trackEvent('isa_promo_continued')
    dispatch(NavigationActions.setFlow({ flowName: 'client-isa-declaration' }))
  }
  return (
    <ProductSheet ref={sheetRef} onContinue={handleContinue}>
      <ProductPage picture="components.isaSheet.isa" title="Open an ISA account" lines={lines} />
    </ProductSheet>
  )
}
