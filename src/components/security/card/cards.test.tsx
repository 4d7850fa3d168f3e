import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AnalyticService } from '@/services'
import { aSecurity } from '@/testing'
import { DarkTheme, LightColors, LightTheme } from '@/theme'
import { BannerLogo } from '../../banner/BannerLogo'
import { getContentColors } from '../../banner/contentStyles'
import { SecurityLabels } from './SecurityLabels'
import { UniverseSecurityCard } from './UniverseSecurityCard'

test.each([
  [{ ter: '0.2', dividends_type: 'ACCUMULATING', estimated_yield: '3' }, ['TER 0.20%', 'Accumulating']],
  [{ ter: '0.2', dividends_type: 'DISTRIBUTING', estimated_yield: '3.1' }, ['TER 0.20%', 'Yield 3.10%']],
  [{ ter: '0.2', dividends_type: 'DISTRIBUTING' }, ['TER 0.20%']],
  [undefined, []],
])('%j is labelled %j', (properties, labels) => {
  render(<SecurityLabels securityProperties={properties} />)
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(labels)
})

test('two quick presses on a card select its ETF once', async () => {
  const track = jest.spyOn(AnalyticService, 'trackEvent')
  const onPress = jest.fn()
  const security = aSecurity({ id: 7, title: 'Physical Gold', provider_filter_name: 'Kestrel' })
  render(<UniverseSecurityCard security={security} itemCategory="metals" event="clicked" onPress={onPress} />)
  fireEvent.press(screen.getByText('Physical Gold'))
  fireEvent.press(screen.getByText('Physical Gold'))
  await waitFor(() => expect(onPress.mock.calls).toEqual([[7]]))
  const item = { item_id: 7, item_name: 'Physical Gold', item_brand: 'Kestrel', item_category: 'metals' }
  expect(track.mock.calls).toEqual([
    ['select_item', { ...item, currency: 'GBP', value: null, payment_type: null, price: null, quantity: 1 }],
    ['clicked'],
  ])
})

test('a partner is one control', () => {
  render(<BannerLogo title="Northlight" onPress={jest.fn()} />)
  expect(screen.getAllByRole('button')).toHaveLength(1)
})

test.each([
  [LightTheme, 'outstanding', '', LightColors.outstandingDefault, LightColors.contentOnColorBlack],
  [LightTheme, 'outstanding', '#2F5D62', '#2F5D62', LightColors.contentOnColorBlack],
  [DarkTheme, 'unknown', '', DarkTheme.colors.cardBackground, DarkTheme.colors.contentOnBackground],
])('the colours of a collection, case %#', (theme, style, ownColor, surface, text) => {
  expect(getContentColors(theme, style, ownColor)).toEqual({ surface, text })
})
