import type { Security } from '@/api'

/** The ETFs of these ids, in their order, without those that are unknown or hidden from the range. */
export const pickVisible = (securities: ReadonlyMap<number, Security>, ids: number[] = []) =>
  ids.flatMap((id) => {
    const security = securities.get(id)
    return security?.is_visible_in_universe ? [security] : []
  })
