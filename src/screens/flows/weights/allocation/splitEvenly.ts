import type { DraftSecurity } from '@/store'

/** Whole percentages that make 100; the first ETFs get what is left over. */
export const splitEvenly = (draft: DraftSecurity[]): DraftSecurity[] => {
  const base = Math.trunc(100 / draft.length)
  const rest = 100 - base * draft.length
  return draft.map((entry, index) => {
    const weight = String(index < rest ? base + 1 : base)
    return { ...entry, target_weight: weight, draft_weight: weight }
  })
}
