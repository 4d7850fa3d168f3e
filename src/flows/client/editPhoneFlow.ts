/*
 * Leads through the identity check to the phone screens, and leaves the same way whether the
 * number was confirmed or not.
 */
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { completeOn, open } from '../engine/steps'
import { phonePart } from '../parts/phonePart'

/**
 * Any other start screen, or none, leads to PhoneScreen.
 */
const leave = ({ parameters: { startScreen } }: Journey) =>
  completeOn('Entities', startScreen === 'PersonalInfoScreen' ? startScreen : 'PhoneScreen')

/** Confirming the phone number, or changing it. */
export const editPhoneFlow = createFlow({
  name: 'client-edit-phone',
  start: open('IdentityScreen'),
  screens: phonePart({ confirmed: leave, cancel: leave }),
})
