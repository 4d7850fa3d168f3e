import { formatMinimalPercent } from '@/services'
import type { Share } from './Share'

/** A chart of shares as one sentence for screen readers: "2 Regions: Europe 60%, Asia 40%". */
export const describeShares = (shares: Share[], subject?: string) => {
  const parts = shares.flatMap(({ name, value }) =>
    name && value > 0 ? `${name} ${formatMinimalPercent(value)}` : [],
  )
  const sentence = [subject, parts.join(', ')].filter(Boolean).join(': ')
  return sentence
    ? ({ accessible: true, accessibilityRole: 'image', accessibilityLabel: sentence } as const)
    : undefined
}
