import type { Journey } from '../engine'
import { completeOn, createFlow, open } from '../engine'
import { phonePart } from '../parts'

const leave = ({ parameters: { startScreen } }: Journey) =>
  completeOn('Entities', startScreen === 'PersonalInfoScreen' ? startScreen : 'PhoneScreen')

/** Confirming the phone number, or changing it. */
export const editPhoneFlow = createFlow({
  name: 'client-edit-phone',
  start: open('IdentityScreen'),
  screens: phonePart({ confirmed: leave, cancel: leave }),
})
