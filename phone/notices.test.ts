import { answer, back, press, see, seeNo, signIn } from './steps'

test('a client answers two panels, and plays a story to its button', async () => {
  await signIn()
  await press('Something new')
  await answer('Please update your Brimvale app', 'Cancel')
  await press('Dismiss Make the most of your ISA')
  await seeNo('Make the most of your ISA')

  await press('Your impact')
  await see('Your money has been busy')
  await press('Next', 'See your impact')
  await see('Web page')
  await back()
  await press('Previous', 'Previous')
  await see('ISAs here and there?')
  await press('Close')
  await seeNo('story-screen')
})
