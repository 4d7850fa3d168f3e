/*
 * Covers what the app puts before a client unasked, panels and stories, and how a story behaves
 * while a web page lies over it. The panels are set on the platform before the sign-in, so that
 * the first loading brings them.
 */
import { outside } from './harness/outside'
import { answer, back, openLink, phone, platform, press, see, seeNo, signIn, testOn, until } from './steps'

test('a client answers two panels, and plays a story to its button', async () => {
  await platform.control('clients/anna@example.com', { own_panels: ['new-thing', 'stories'] }, 'PATCH')
  await signIn()
  await press('Something new')
  await answer('Please update your Brimvale app', 'Cancel')
  await press('Dismiss Make the most of your ISA')
  await seeNo('Make the most of your ISA')

  await press('Impact')
  await see('Your money has been busy')
  await press('Next', 'See your impact')
  await see('Web page')
  await back()
  await press('Previous', 'Previous')
  await see('ISAs here and there?')
  await press('Close')
  await seeNo('story-screen')
})

/** Longer than a step of a story stands, in milliseconds. */
const readingTime = 16_000

testOn('ios', 'a story waits while its page lies over it, also after a double press', async () => {
  await signIn()
  openLink('brimvale://dashboard/etfs/collections/popular-etfs/story/5/')
  await press('Next', 'Read the guide')
  const page = await until('the guide', () => phone.page)
  await press('Read the guide')
  await outside.sleep(readingTime)
  page.close('cancel')
  // The page stayed open for longer than a step stands, so a story running on beneath it would
  // have left this step.
  await see('Easy to compare')
})
