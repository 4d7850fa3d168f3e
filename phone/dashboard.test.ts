import { longPress, phone, press, see, signIn, until } from './steps'

test('a portfolio that was moved is scrolled to', async () => {
  await signIn()
  await longPress('portfolio-12')
  await press('Move portfolio up')
  await see('"Global growth" is moved up')
  await longPress('ISA')
  await press('Move account up')
  await until('the scroll', () => phone.commands.some(({ name }) => name === 'scrollTo'))
})
