import type { HoldingKind } from '@/api'
import { useAppSelector } from '@/hooks'
import { toNumber } from '@/services'
import { getDraftHoldingAnalytics } from '@/store'

export const useDraftHolding = ({ holdingId, type }: { holdingId: number; type: HoldingKind }) => {
  const holding = useAppSelector((state) => getDraftHoldingAnalytics(state, { id: holdingId, type }))
  const distributionValues =
    holding?.securities.map(({ title, color, target_weight }) => ({
      name: title,
      color,
      value: toNumber(target_weight),
    })) ?? []
  return { holding, distributionValues }
}
