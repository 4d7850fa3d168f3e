/*
 * Carries the chosen `presetId` from the range to the preset's page and its terms, and creates the
 * portfolio when a flow asks for it.
 */
import type { FlowTable, Journey } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { open, stay } from '../engine/steps'

/**
 * Without a preset the client stays where they are. The loose comparison catches null and
 * undefined, but lets an id of 0 through.
 */
const withPreset = (decide: (presetId: number, journey: Journey) => Step) => (journey: Journey) => {
  const { presetId } = journey.parameters
  return presetId == null ? stay : decide(presetId, journey)
}

export const showPreset = withPreset((presetId) => open('SelfSelectedPresetScreen', { presetId }))

/**
 * Passes `regulatoryType` on unchecked, so a caller makes sure of it first.
 */
export const createSelfSelected = withPreset((presetId, { parameters: { regulatoryType } }) =>
  open('MarketplaceCreatingScreen', { presetId, regulatoryType }),
)

/** From the Morrowfold range to the questions on one of its portfolios. */
export const selfSelectedPart = {
  SelfSelectedScreen: showPreset,
  SelfSelectedPresetScreen: withPreset((presetId) => open('SelfSelectedTermsScreen', { presetId })),
} satisfies FlowTable
