/*
 * Opens a portfolio and renames it, checking on the way that going back takes away the sheet
 * alone: the options must open again from the same page afterwards.
 */
import { back, press, pressInOptions, see, seeNo, signIn, type } from './steps'

const dayOnTheAxis = /^\d+ \w+ \d\d$/

test("a portfolio draws its chart and is renamed in a sheet; Android's back closes only the sheet", async () => {
  await signIn()
  await press('portfolio-12')
  await see(dayOnTheAxis)
  await press('Options')
  await see('Rename portfolio')
  await back()
  await seeNo('Rename portfolio')

  await pressInOptions('Rename portfolio')
  await type('Portfolio name', 'World')
  await press('Change')
  await seeNo('Portfolio name')
  await see('World')
})
