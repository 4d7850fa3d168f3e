import type { Ref } from 'react'
import { View } from 'react-native'
import { InfoRow } from '@/components'
import { useAppSelector } from '@/hooks'
import { formatDate, formatMoney, frequencyName } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheetFooter } from '@/sheets'
import { getPortfolioOpenBankingPayments } from '@/store'
import { Metrics } from '@/theme'

interface MandateInfoSheetProps {
  ref?: Ref<BottomSheetHandle>
  portfolioId?: number
}

const formatDay = (day?: string) => formatDate(day, 'dd MMM yyyy')

/** What the client has allowed at the bank. Without a plan there is nothing to open. */
export const MandateInfoSheet = ({ ref, portfolioId }: MandateInfoSheetProps) => {
  const [plan] = useAppSelector((state) => getPortfolioOpenBankingPayments(state, portfolioId))
  const { footerBottomInset } = useBottomSheetFooter()
  if (!plan) return null
  return (
    <BottomSheet ref={ref} height="CONTENT_HEIGHT">
      <View style={{ paddingHorizontal: Metrics.margin, paddingBottom: footerBottomInset }}>
        <InfoRow label="To">{plan.to_bank_account}</InfoRow>
        <InfoRow label="From">{plan.from_bank_account}</InfoRow>
        <InfoRow label={`Max ${frequencyName(plan.frequency).toLowerCase()} amount`}>
          {formatMoney(plan.max_amount_in_period)}
        </InfoRow>
        <InfoRow label="Max amount per payment">{formatMoney(plan.max_amount_per_payment)}</InfoRow>
        <InfoRow label="Valid">{`${formatDay(plan.valid_from)} — ${formatDay(plan.valid_to)}`}</InfoRow>
        <InfoRow label="Reference">{plan.reference}</InfoRow>
      </View>
    </BottomSheet>
  )
}
