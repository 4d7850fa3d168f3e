/*
 * Fills a holding's row with an ETF's actual weight, its target if there is one, and the amount
 * that the weight comes to.
 */
import type { Decimal } from '@/api'
import { HoldingSecurityRow, TargetWeight } from '@/components'
import { formatMinimalPercent, isZero } from '@/services'
import type { HoldingAnalytics } from '@/store'
import { Typography, useTheme } from '@/theme'
import { ShareAmount } from './ShareAmount'

interface SecurityItemProps {
  security: HoldingAnalytics['portfolios'][string][number]
  /**
   * The whole that the weight is a percentage of, not the worth of this ETF.
   */
  totalAmount: Decimal
  onPress: () => void
}

/** The part of a holding that the client owns through one ETF. */
export const SecurityItem = ({ security, totalAmount, onPress }: SecurityItemProps) => {
  // Takes the place of the ETF's own colour when its actual weight is zero.
  const { primarySurface10 } = useTheme().theme.colors
  // A target of null or undefined is left out, while a target of zero is still handed to
  // TargetWeight.
  const { title, color, actual_weight, target_weight } = security
  return (
    <HoldingSecurityRow
      title={title}
      color={isZero(actual_weight) ? primarySurface10 : color}
      onPress={onPress}
    >
      <Typography size={18} weight="semibold" lineHeight="small">
        {formatMinimalPercent(actual_weight)}
        {target_weight != null && <TargetWeight target={target_weight} />}
      </Typography>
      <ShareAmount weight={actual_weight} total={totalAmount} />
    </HoldingSecurityRow>
  )
}
