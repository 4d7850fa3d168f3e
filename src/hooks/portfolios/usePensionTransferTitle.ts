import { useFeatureToggle } from '../features/useFeatureToggle'

/** Until pensions are taken from several providers, every way in names the one. */
export const usePensionTransferTitle = () =>
  useFeatureToggle('multiple-sipp-providers-transfer') ? 'Transfer a pension' : 'Transfer a Vanguard pension'
