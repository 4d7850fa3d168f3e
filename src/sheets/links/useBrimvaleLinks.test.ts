/*
 * Checks which address each link opens, without opening any. The module that opens a tab is
 * replaced by one that writes the address to the device log, and "opened" reads the log back after
 * a press. Calls are expected in the same log, under their "tel:" address.
 */
import { renderHook } from '@testing-library/react-native'
import { log } from '@/device'
import { useBrimvaleLinks } from './useBrimvaleLinks'

// Jest lifts this above the imports, so the factory loads the log itself instead of using the
// imported one.
jest.mock('../../device/openTab', () => {
  const { log: entries } = jest.requireActual('../../device/log')
  return { openTab: (url: string) => entries.add('link', 'open', url) }
})

type Links = ReturnType<typeof useBrimvaleLinks>

const opened = async (press: (links: Links) => Promise<boolean>) => {
  // The log is shared by all tests in the file; emptying it in place keeps entries of an earlier
  // press out of the result.
  log.entries.length = 0
  await press(renderHook(() => useBrimvaleLinks()).result.current)
  return log.entries.map(({ data }) => data)
}

const requests = 'https://help.brimvale.example/hc/en-gb/requests/new'

// The e-mail with "+", "&" and "@" proves the encoding: they must arrive as %2B, %26 and %40. A
// bare "&" would split the address into two fields, and a bare "+" would be read as a blank.
test.each<[(links: Links) => Promise<boolean>, string]>([
  [(links) => links.handlePressOnAutoInvestTerms(), 'https://www.brimvale.example/terms/#autoinvest'],
  [(links) => links.handleHelpCentreRequestAsync(), requests],
  [
    (links) => links.handlePressOnRemoveAccount({ email: 'anna+isa&x@example.com' }),
    `${requests}?ticket_form_id=2001&tf_anonymous_requester_email=anna%2Bisa%26x%40example.com&tf_subject=Removing%20an%20account`,
  ],
  [(links) => links.handlePressOnReferFriend({ email: '' }), 'https://share.brimvale.example/?grsf_email='],
  [(links) => links.handlePhone(), 'tel:08081570123'],
  [(links) => links.handleAlternativePhone(), 'tel:+442079460123'],
])('%s opens %s', async (press, address) => {
  expect(await opened(press)).toEqual([address])
})

// An empty string still opens the page, as the table shows; null opens nothing at all.
test('without an address there is nobody to invite', async () => {
  expect(await opened((links) => links.handlePressOnReferFriend({ email: null }))).toEqual([])
})
