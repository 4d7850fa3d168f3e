/*
 * Feeds Markdown to the renderer and checks what a reader gets: the page a press opens, the video
 * a player loads and the paragraphs that appear. The browser is stubbed once for the whole run,
 * and players are found as `iframe` elements.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { browser } from '@/device'
import { MarkdownRenderer } from './MarkdownRenderer'

const openPage = jest.spyOn(browser, 'open').mockResolvedValue(true)

// Clears the recorded calls and keeps the stub; restoring it would let a press reach the real
// browser module.
beforeEach(() => openPage.mockClear())

const draw = (text: string) => render(<MarkdownRenderer>{text}</MarkdownRenderer>)

/**
 * A type may be a component as well as a name, hence the conversion to a string.
 */
const getPlayers = () => screen.UNSAFE_root.findAll(({ type }) => String(type) === 'iframe')

// Where the second entry is undefined, the words must still be drawn, but a press must open
// nothing.
it.each([
  ['/etf/', /^https?:\/\/[^/]+\/etf\/$/],
  ['https://provider.example/fund?v=1', /^https:\/\/provider\.example\/fund\?v=1$/],
  // Only looks like a video.
  ['https://provider.example/?next=https://youtu.be/abc', /^https:\/\/provider\.example/],
  ['https://youtube.com.provider.example/watch?v=abc', /^https:\/\/youtube\.com\.provider/],
  // What is neither a web page nor the platform's.
  ['javascript:alert(1)', undefined],
  ['intent://scan', undefined],
  ['brimvale://dashboard', undefined],
])('a press on a link to %s opens %s', (target, opened) => {
  draw(`See [the page](${target}) now.`)
  fireEvent.press(screen.getByText('the page'))
  // A video address inside a query or a host name must not bring up a player.
  expect(getPlayers()).toHaveLength(0)
  if (opened) expect(openPage).toHaveBeenCalledWith(expect.stringMatching(opened))
  else expect(openPage).not.toHaveBeenCalled()
})

// Where the id is undefined the link leaves neither a player nor its words.
it.each([
  ['https://youtu.be/aB3_-x', 'aB3_-x'],
  ['https://YouTu.be/aB3_-x', 'aB3_-x'],
  ['https://www.youtube.com/watch?t=5&v=aB3_-x', 'aB3_-x'],
  ['https://m.youtube.com/shorts/aB3_-x?feature=share', 'aB3_-x'],
  ['https://www.youtube.com/embed/aB3_-x', 'aB3_-x'],
  ['https://www.youtube.com/@somebody', undefined],
  ['https://youtu.be/a%22b', undefined],
])('%s becomes a player of the video %s', (target, id) => {
  // The same link stands bare, in bold, and in italics within bold, since a video has to be lifted
  // out from each depth.
  for (const link of [`[film](${target})`, `**[film](${target})**`, `**See *the [film](${target})* now**`]) {
    draw(`Before ${link} after`)
    expect(screen.queryByText('film')).toBeNull()
    expect(getPlayers().map(({ props }) => props.src)).toEqual(
      id ? [`https://www.youtube.com/embed/${id}`] : [],
    )
  }
})

it('draws the text of every kind of block', () => {
  // The list starts at 3, so finding "4." proves that the numbers count on from the source.
  draw('# Title\n\nCosts &amp; **risks**\n\n3. third\n4. fourth\n\n> quoted\n\n| a |\n|---|\n| cell |')
  for (const text of ['Title', 'Costs & risks', '4.', 'fourth', 'quoted', 'cell'])
    expect(screen.getByText(text)).toBeTruthy()
})

type Drawn = { children: (Drawn | string)[] }

/**
 * Joins the strings of a drawn tree in order, so that nested texts read as one.
 */
const read = (drawn: Drawn | string): string =>
  typeof drawn === 'string' ? drawn : drawn.children.map(read).join('')

/** The outermost texts, each with all that it holds. */
const getParagraphs = () => screen.UNSAFE_root.findAllByType(Text, { deep: false }).map(read)

// Entities are decoded once: "&amp;pound;" reads "&pound;" and not "£", and code is not decoded.
// In the last row the video cuts one bold text in two, and the plain " please" joins the second
// piece.
it.each([
  ['&pound;5 &ndash; &#163;6 &#xA3;7 &euro;8', ['£5 – £6 £7 €8']],
  ['&amp;pound; &#38;amp; S&P &nothing; `&pound;`', ['&pound; &amp; S&P &nothing; &pound;']],
  ['See [the fund][1].\n\n[1]: /etf/ "Funds"', ['See the fund.']],
  ['<p>One &amp; <b>two</b></p>\n<p>Three</p>', ['One & two', 'Three']],
  ['<ul>\n<li>One</li>\n<li>Two</li>\n</ul>', ['One', 'Two']],
  ['<section>One</section><dl><dt>Two</dt><dd>Three</dd></dl>', ['One', 'Two', 'Three']],
  ['One<br>two<BR />\nthree', ['One\ntwo\nthree']],
  ['<p>One<br>two</p>', ['One\ntwo']],
  ['<!-- draft -->\n\n<style>p { color: red }</style>\n\nOne', ['One']],
  ['**See [film](https://youtu.be/abc) now** please', ['See ', ' now please']],
])('%j reads %j', (text, paragraphs) => {
  draw(text)
  expect(getParagraphs()).toEqual(paragraphs)
})
