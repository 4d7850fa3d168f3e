import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import type { Portfolio } from '@/api'
import { attempt } from '@/api'
import { SystemSheetService } from '@/services'
import { getClient, getDevFeature, getPresetsByType, isClientApproved } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { Plan, ProjectedPlan } from './plan'
import { useProjectionLoad } from './useProjectionLoad'

interface Options {
  portfolio: Portfolio
  formValue: ProjectedPlan
  /** Saves the plan. No other is taken until its promise has settled. */
  afterUpdate: (plan: Plan) => unknown
  isCreatePortfolio?: boolean
  /** False while the screen has no chart: nothing is loaded then. */
  isProjected?: boolean
}

/** Projects a form's plan as it changes, and has the client confirm what they must before it is saved. */
export const useProjections = ({
  portfolio,
  formValue,
  afterUpdate,
  isCreatePortfolio = false,
  isProjected = true,
}: Options) => {
  const { getState } = useAppStore()
  useProjectionLoad(portfolio, isProjected ? formValue : null)

  // The form's button only opens a sheet, from which the plan is saved: it can't know by itself that the saving still
  // runs.
  const [isSaving, setIsSaving] = useState(false)
  const isRunning = useRef(false)
  const save = async (plan: Plan) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsSaving(true)
    await attempt(() => afterUpdate(plan))
    isRunning.current = false
    setIsSaving(false)
  }

  const checkRisk = (plan: Plan) => {
    const state = getState()
    const ids = getPresetsByType(state, 'GROWTH').map(({ id }): number | null => id)
    const currentPresetIndex = ids.indexOf(plan.preset)
    const recommendedPresetIndex = ids.indexOf(portfolio.preset_recommended)
    const portfolioChanged = isClientApproved(getClient(state)) && !isCreatePortfolio
    const needsWarning =
      plan.preset !== portfolio.preset && (portfolioChanged || currentPresetIndex !== recommendedPresetIndex)
    if (!needsWarning) return save(plan)
    return SystemSheetService.present('ProjectionsWarningSheet', {
      currentPresetIndex,
      recommendedPresetIndex,
      portfolioChanged,
      onSubmit: () => save(plan),
    })
  }

  const onSubmit = (plan: Plan) => {
    if (isRunning.current) return undefined
    Keyboard.dismiss()
    if (!getDevFeature(getState(), 'new-questionnaire')) return checkRisk(plan)
    return SystemSheetService.present('KeyFeaturesDocumentSheet', {
      presetId: plan.preset,
      isDefaultPortfolio: portfolio.is_default_preset_used,
      onPress: () => checkRisk(plan),
    })
  }

  return { isSaving, onSubmit }
}
