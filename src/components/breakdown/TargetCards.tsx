import type { Equity, Slice } from '@/api'
import { toFinite } from '@/services'
import { useTheme } from '@/theme'
import { HoldingCard } from '../holding/HoldingCard'

/** A region or a sector with the weight that it is meant to have. */
export const SliceTargetCard = ({ slice: { name, color, target_weight } }: { slice: Slice }) => (
  <HoldingCard name={name} color={color} target={toFinite(target_weight)} />
)

/** A company with the weight that it is meant to have. */
export const HoldingTargetCard = ({ holding: { name, logo, target_weight } }: { holding: Equity }) => {
  const { violet } = useTheme().theme.colors
  return (
    <HoldingCard name={name} logo={logo} isEmptyLogoVisible color={violet} target={toFinite(target_weight)} />
  )
}
