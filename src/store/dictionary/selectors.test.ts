import type { TransferProvider } from '@/api'
import { stateAfter } from '../stateAfter'
import { getCountry, getDictionaryValue, getISAProviders, getSIPPProviders } from './selectors'
import { DictionaryActions } from './slice'

const { setDictionary, setTransferProviders } = DictionaryActions

const aProvider = (id: number, regulatory_type: TransferProvider['regulatory_type']): TransferProvider => ({
  id,
  name: `Provider ${id}`,
  regexp: null,
  error_message: null,
  logo: null,
  regulatory_type,
  signature_type: 'WET',
})

test('ISA providers end with "Other", pension providers come by id', () => {
  const items = [aProvider(7, 'SIPP'), aProvider(5, 'ISA'), aProvider(3, 'SIPP'), aProvider(2, 'ISA')]
  const state = stateAfter(setTransferProviders({ items }))
  expect(getISAProviders(state).map(({ id, name }) => `${id} ${name}`)).toEqual([
    '5 Provider 5',
    '2 Provider 2',
    '-1 Other',
  ])
  expect(getSIPPProviders(state).map(({ id }) => id)).toEqual([3, 7])
  expect(state.dictionary.transferProviders).toEqual(items)
})

test('without ISA providers there is no "Other" either', () => {
  expect(getISAProviders(stateAfter(setTransferProviders({ items: [aProvider(7, 'SIPP')] })))).toEqual([])
})

test('a load of one part keeps the others', () => {
  const countries = [{ country_id: 2635167, country: 'United Kingdom' }]
  const state = stateAfter(
    setDictionary({ options: { countries, initial_deposit_min: 100 } }),
    setDictionary({ requisites: { sort_code: '04-11-22' } }),
  )
  expect(getCountry(state, 2635167)?.country).toBe('United Kingdom')
  expect(getCountry(state, 0)).toBeUndefined()
  expect(getDictionaryValue(state, 'initial_deposit_min')).toBe(100)
  expect(state.dictionary.requisites.sort_code).toBe('04-11-22')
})

test('a default list written in place is always the same one', () => {
  const state = stateAfter()
  expect(getDictionaryValue(state, 'active_promos', [])).toEqual([])
  expect(getDictionaryValue(state, 'active_promos', [])).toBe(getDictionaryValue(state, 'active_promos', []))
})
