import { renderHook } from '@testing-library/react-native'
import { clipboard } from '@/device'
import { NotificationService } from '@/services'
import { createStore, MarketingActions } from '@/store'
import { withStore } from '@/testing'
import { useReferralBanner } from './useReferralBanner'

const link = 'https://example.com/anna'

test.each([
  ['a link', link, true, [[link]], 1],
  ['no link', '', true, [], 0],
  ['a clipboard that fails', link, false, [[link]], 0],
])('"Copy link" with %s', async (_, stored, isTaken, copies, toasts) => {
  const { store } = await createStore()
  store.dispatch(MarketingActions.setReferralCode({ referralCode: { link: stored } }))
  const toast = jest.spyOn(NotificationService, 'showSuccess').mockReset().mockImplementation()
  const copy = jest.spyOn(clipboard, 'copy').mockReset()
  copy.mockImplementation(() => (isTaken ? Promise.resolve() : Promise.reject(new Error('Not allowed'))))
  await renderHook(useReferralBanner, { wrapper: withStore(store) }).result.current.handlePressCopy()
  expect(copy.mock.calls).toEqual(copies)
  expect(toast).toHaveBeenCalledTimes(toasts)
})
