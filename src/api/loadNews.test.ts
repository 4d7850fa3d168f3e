import { session } from '@/services'
import type { ApiResponse } from './ApiResponse'
import type { LoadWatch } from './loadNews'
import { noteAnswered, noteLoaded, noteReturn, watchLoad } from './loadNews'

const pressed = new Map<string, LoadWatch>()

afterEach(() => {
  session.end()
  pressed.clear()
})

const answerOf = (name: string): ApiResponse<unknown> => ({
  ok: false,
  headers: {},
  config: { url: `/${name}/`, method: 'get', headers: {} },
})

/**
 * "a" is a load that fails, "A" the same when it comes, "!a" a press whose load fails, "?a" that press if it fails only
 * later, "<" the client's return.
 */
const live = (event: string) => {
  const name = event.replace(/\W/, '')
  if (event === '<') noteReturn()
  else if (event.startsWith('?')) pressed.set(name, watchLoad(true))
  else if (event === event.toUpperCase()) {
    noteAnswered()
    noteLoaded(answerOf(name.toLowerCase()))
  } else return (pressed.get(name) ?? watchLoad(event.startsWith('!'))).isNews(answerOf(name))
  return false
}

test.each([
  ['lost answers that come at the next try', 'a A b B a b A B', ''],
  ['an outage', 'a b c a b c d d a', '4'],
  ['presses in it', 'a b a !b !b b', '3 4 5'],
  ['a press that loads several things', '?a ?b !a !b', '3'],
  ['a press that fails after something else', 'a ?b a !b', '3 4'],
  ['a return in it', 'a b a < c b a c', '3 6'],
  ['a return when it is over', 'a b a < c C b B', '3'],
  ['its end, with an answer that is lost on the way', 'a b a A b B', '3'],
  ['its end, but for one load', 'a b a A b A b A b', '3 7'],
  ['another one after it', 'a b c b A B C c a c', '4 10'],
  ['one load that fails while the others come', 'a B a C a B a', '3'],
  ['an outage after that', 'a B a b c b c', '3 6'],
])('the client hears of %s (%s) at %s', (_, events, told) => {
  const heard = events.split(' ').flatMap((event, index) => (live(event) ? [index + 1] : []))
  expect(heard.join(' ')).toBe(told)
})
