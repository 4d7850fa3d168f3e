/*
 * Fixes the title and the `SECTOR` type; `ReviewedSlices` draws the rest.
 */
import type { Slice } from '@/api'
import { ReviewedSlices } from './ReviewedSlices'
import type { ReviewTab } from './ReviewTab'

export const Sectors = (props: ReviewTab<Slice>) => (
  <ReviewedSlices title="Sectors" type="SECTOR" {...props} />
)
