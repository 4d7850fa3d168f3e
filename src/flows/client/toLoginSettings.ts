import { completeOn } from '../engine'

export const toLoginSettings = completeOn('Entities', 'LoginSettingsScreen')
