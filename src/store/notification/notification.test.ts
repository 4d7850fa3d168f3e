import { stateAfter } from '../stateAfter'
import { getNotifications } from './selectors'
import { NotificationActions } from './slice'

test('a list of settings leaves alone the types that it lacks', () => {
  const state = stateAfter(
    NotificationActions.setNotifications({ notifications: [{ type: 'PROMO', enabled: true }] }),
    NotificationActions.setNotifications({ notifications: [{ type: 'NEWS', enabled: false }] }),
    NotificationActions.setNotifications({ notifications: [] }),
  )
  expect(getNotifications(state)).toEqual({ PROMO: true, NEWS: false })
})
