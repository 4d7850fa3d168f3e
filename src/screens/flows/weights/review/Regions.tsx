import type { Slice } from '@/api'
import type { ReviewTab } from './ReviewTab'
import { Slices } from './Slices'

export const Regions = (props: ReviewTab<Slice>) => <Slices title="Regions" type="REGION" {...props} />
