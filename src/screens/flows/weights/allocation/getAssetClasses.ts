import type { Security } from '@/api'
import { add, compare, sum, toNumber } from '@/services'
import type { DraftSecurity } from '@/store'

const classes = ['STOCK', 'BOND', 'ALTERNATIVE'] as const

/** How the weights spread over the asset classes, the greatest first. */
export const getAssetClasses = (draft: DraftSecurity[], securities: ReadonlyMap<number, Security>) => {
  const items = classes.map((type) => ({
    type,
    percent: sum(
      draft
        .filter(({ security_id }) => securities.get(security_id)?.type === type)
        .map(({ draft_weight }) => draft_weight),
    ),
  }))
  const total = toNumber(items.reduce((all, { percent }) => add(all, percent), '0'))
  // More than 100 would overfill the bar.
  const scale = total > 100 ? 100 / total : 1
  return items
    .map((item) => ({ ...item, value: toNumber(item.percent) * scale }))
    .sort((first, second) => compare(second.percent, first.percent))
}
