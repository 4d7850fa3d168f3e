import { useAppSelector } from '@/hooks'
import { getPresetRegionsAnalytics, getPresetSectorsAnalytics } from '@/store'

/** Empty until the preset's page has loaded them. */
export const usePresetSlices = (presetId: number) => ({
  regions: useAppSelector((state) => getPresetRegionsAnalytics(state, presetId)),
  sectors: useAppSelector((state) => getPresetSectorsAnalytics(state, presetId)),
})
