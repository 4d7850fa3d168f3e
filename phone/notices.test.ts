import { answer, back, press, see, seeNo, signIn } from './steps'

test('a client answers two panels, and plays a story to its button', async () => {
  await signIn()
  await press('Something new')
  await answer('Please update your Brimvale app', 'Cancel')
  await press('Dismiss What is new')
  await seeNo('What is new')

  await press('Story 4')
  await see('Story 4, step 1')
  await press('Next', 'See your impact')
  await see('Web page')
  await back()
  await press('Previous', 'Previous')
  await see('Story 2, step 1')
  await press('Close')
  await seeNo('story-screen')
})
