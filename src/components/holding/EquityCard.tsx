import type { Decimal, Equity } from '@/api'
import { percentOf, toFinite } from '@/services'
import { useTheme } from '@/theme'
import { HoldingCard } from './HoldingCard'

interface EquityCardProps {
  equity: Equity
  /** The pounds that its weight is a share of. Without them no amount is shown. */
  total?: Decimal
  /** Compares the saved target weight with the new one. */
  review?: boolean
  onPress?: (id: number, type: 'HOLDING') => void
}

/** A company of a breakdown. */
export const EquityCard = ({ equity, total, review, onPress }: EquityCardProps) => {
  const { violet } = useTheme().theme.colors
  const actual = review ? equity.current_target_weight : equity.actual_weight
  return (
    <HoldingCard
      name={equity.name}
      logo={equity.logo}
      isEmptyLogoVisible
      color={violet}
      amount={percentOf(actual, total)}
      actual={toFinite(actual)}
      target={toFinite(equity.target_weight)}
      review={review}
      onPress={onPress && (() => onPress(equity.id, 'HOLDING'))}
    />
  )
}
