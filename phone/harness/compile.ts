import { readdirSync } from 'node:fs'
import { signIn } from '../steps'

// Run by `npm test` ahead of the journeys: side by side, each of their runs would compile the whole app for itself.

const isOfPhone = /(?<!\.(test|web|d))\.tsx?$/

test('the whole app is compiled', async () => {
  // Libraries are compiled when they are first used, such as those of the sheets.
  await signIn()
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  for (const file of files.filter((name) => isOfPhone.test(name))) require(`../../src/${file}`)
})
