/*
 * A shared step that completes a journey on the login settings.
 */
import { completeOn } from '../engine/steps'

export const toLoginSettings = completeOn('Entities', 'LoginSettingsScreen')
