import type { Slice } from '@/api'
import type { ReviewTab } from './ReviewTab'
import { Slices } from './Slices'

export const Sectors = (props: ReviewTab<Slice>) => <Slices title="Sectors" type="SECTOR" {...props} />
