/*
 * Fixes the title and the `REGION` type; `ReviewedSlices` draws the rest.
 */
import type { Slice } from '@/api'
import { ReviewedSlices } from './ReviewedSlices'
import type { ReviewTab } from './ReviewTab'

export const Regions = (props: ReviewTab<Slice>) => (
  <ReviewedSlices title="Regions" type="REGION" {...props} />
)
