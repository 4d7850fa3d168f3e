/*
 * Gives the stored list itself, so its reference changes when the list does.
 */
import type { RootState } from '../types'

export const getSignificantControls = (state: RootState) => state.significantControl.items
