import { back, platform, press, pressInOptions, see, seeNo, signIn, type, until } from './steps'

test('a client looks into all their portfolios and one of them, down to a company', async () => {
  await signIn()
  await press('Menu', 'Analytics')
  await see(/^\d+ Regions: /)
  await press('portfolio-switcher', 'Global growth')
  await press('Asset class')
  await see(/^Portfolio balance £1,484.57: Equities /)

  await press('Holdings')
  await type('Search', 'zzz')
  await see('No holdings found.')
  await press('Sectors', 'Technology')
  await see('Weightings of sector in this portfolio')
  await back()
  await see(/^\d+ Sectors: /)
})

test('a client describes an outline, shares it and switches its link off', async () => {
  await signIn()
  await press('portfolio-12')
  await pressInOptions('Share portfolio outline', 'Edit name and description')
  await type('Description', 'For the long run')
  await press('Save')
  await seeNo('Portfolio description')
  await see('For the long run')
  await press('Share', 'Link to portfolio outline')
  await see('Link to portfolio outline OFF')
  await until(
    'both changes',
    async () => (await platform.requests({ method: 'PATCH', path: '/portfolio/12/share/' })).length === 2,
  )
})
