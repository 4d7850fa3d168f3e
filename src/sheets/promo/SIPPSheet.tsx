/*
 * Leads through two pages about the pension within a single ProductSheet. useSIPPSheet keeps the
 * step and decides what Continue, back and dismissal do. The component itself only turns the step
 * into a page and into the presence of the back arrow.
 */
import type { Ref } from 'react'
import { useFeatureToggle } from '@/hooks'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { ProductPage, ProductSheet } from './ProductSheet'
import { useSIPPSheet } from './useSIPPSheet'

interface SIPPSheetProps {
  ref?: Ref<BottomSheetHandle>
  /** Runs in place of opening the pension's declaration. */
  onContinue?: () => void
}

/**
 * Opens both lists below, so the first line is the same with and without fees.
 */
const growth = 'Grow your retirement savings with Brimvale’s Self Invested Personal Pension (SIPP)'

const withoutFees = [
  growth,
  'Worry-less about fees with zero account fees',
  'Invest in your choice of hundreds of quality ETFs, or let us build and manage a portfolio for you for a small fee',
]

/**
 * Both caps are the same sum: £200 / 12 is £16.66 a month, rounded down. At 0.15% a year the cap
 * is reached at about £133,333.
 */
const withFees = [
  growth,
  '0.15% p.a. charge with a cap of £200 (or £16.66 per month)',
  'Pension Transfers coming soon',
]

const reminders = [
  'Self Invested Personal Pensions are designed for people comfortable choosing their own investments.',
  'If you’re not sure which investments are right for you, please speak to a financial advisor. There’s no personal advice on our app or website.',
  "This pension is designed for individuals who are in the accumulation phase of building their retirement fund. If you're seeking to access or draw income from your pension while it's held at Brimvale, please note that our app and interfaces may not be the most suitable for your needs.",
  'You usually need to be at least 55 before you can access the money in your pension (rising to 57 from 2028). Pension and tax rules can change, and benefits will depend on your circumstances.',
]

const FirstStep = () => {
  // The toggle swaps the whole list, not just the line about fees: the line on pension transfers
  // appears only with fees, the one on the choice of ETFs only without.
  const isFree = useFeatureToggle('zero-sipp-fees')
  return (
    <ProductPage
      picture="components.sippSheet.sipp"
      title="Brimvale Personal Pension"
      lines={isFree ? withoutFees : withFees}
    />
  )
}

const SecondStep = () => <ProductPage title="What you need to remember" lines={reminders} />

/** Introduces the pension: what it is, then what to remember. */
export const SIPPSheet = ({ ref, onContinue }: SIPPSheetProps) => {
  // The same handle goes to ProductSheet, which attaches it, and to the hook, which dismisses the
  // sheet through it after the second step.
  const bottomSheetRef = useSheetRef(ref)
  const { isFirstStep, handleNext, handleBack, handleDismiss } = useSIPPSheet({ bottomSheetRef, onContinue })
  // On the first step onBack is undefined, which hides the arrow. handleDismiss has to be passed
  // on too: it returns to the first step, so that a sheet closed on the reminders doesn't open
  // there again.
  return (
    <ProductSheet
      ref={bottomSheetRef}
      onBack={isFirstStep ? undefined : handleBack}
      onContinue={handleNext}
      onDismiss={handleDismiss}
    >
      {isFirstStep ? <FirstStep /> : <SecondStep />}
    </ProductSheet>
  )
}
