import type { Slice } from '@/api'
import { FirstRows } from './FirstRows'
import { SliceTargetCard } from './TargetCards'

/** The first regions or sectors of a ready-made portfolio. */
export const TopSlices = ({ slices, onShowAll }: { slices: Slice[]; onShowAll: () => void }) => (
  <FirstRows rows={slices} renderRow={(slice) => <SliceTargetCard slice={slice} />} onShowAll={onShowAll} />
)
