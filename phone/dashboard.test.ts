import { findAll } from './harness/screen'
import { back, longPress, phone, press, see, seeNo, signIn, until } from './steps'

test('a portfolio that was moved is scrolled to', async () => {
  await signIn()
  await longPress('portfolio-12')
  await press('Move portfolio up')
  await see('"Global growth" is moved up')
  await longPress('ISA')
  await press('Move account up')
  await until('the scroll', () => phone.commands.some(({ name }) => name === 'scrollTo'))
})

test('every header and card offers its menu beside a copy of itself', async () => {
  await signIn()
  await see('portfolio-12')
  const cards = findAll(/^portfolio-\d+$/).map(({ view }) => view.props.testID as string)
  for (const name of ['General', 'ISA', 'Personal Pension', ...cards]) {
    await longPress(name)
    await see(/^Move (account|portfolio) (up|down)$|^Hide/)
    await back()
    await seeNo(/^Move (account|portfolio) (up|down)$|^Hide/)
  }
  await see('portfolio-12')
})
