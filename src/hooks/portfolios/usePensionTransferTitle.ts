import { useFeatureToggle } from '../features/useFeatureToggle'

/** As long as pensions can be transferred from only one provider, the title names it. */
export const usePensionTransferTitle = () =>
  useFeatureToggle('multiple-sipp-providers-transfer') ? 'Transfer a pension' : 'Transfer a Vanguard pension'
