import { act, renderHook } from '@testing-library/react-native'
import { ContactApi } from '@/api'
import { NotificationService } from '@/services'
import { getOwner, getPromocodeStatus } from '@/store'
import { later, setUpApp, watchRequests, withStore } from '@/testing'
import { useBonusIO } from './bonuses/useBonusIO'
import { useClientIO } from './client/useClientIO'
import { useContactIO } from './contacts/useContactIO'
import { useContactOperations } from './contacts/useContactOperations'
import { useContactOperationsIO } from './contacts/useContactOperationsIO'

const app = setUpApp()
const finishRequests = watchRequests()

const showError = jest.spyOn(NotificationService, 'showError')

beforeEach(async () => {
  await app.reset()
  await app.logIn('ben')
  showError.mockClear()
})

const draw = <Hook,>(useHook: () => Hook) => renderHook(useHook, { wrapper: withStore(app.store) }).result

describe('a new password', () => {
  const path = '/client/password/change/'
  const fields = {
    old_password: 'Password123',
    new_password: 'Another12345',
    confirm_password: 'Another12345',
  }

  test.each([
    ['a lost answer, made', { status: 0, carryOut: true }, undefined],
    ['a server’s error, made', { status: 502, body: {}, carryOut: true }, undefined],
    ['a server’s error, not made', { status: 502, body: {} }, 'Password change failed'],
  ])('with %s', async (_, answer, toast) => {
    await app.addRule({ path, ...answer })
    const io = draw(useClientIO)
    const { error } = await act(() => io.current.changePasswordIO(fields))
    expect([Boolean(error), showError.mock.lastCall?.[0]]).toEqual([Boolean(toast), toast])
  })

  test('isn’t called failed while nobody can tell, nor when another screen’s try is refused for the first', async () => {
    await app.addRule({ path, status: 502, body: {}, carryOut: true })
    await app.addRule({ path: '/oauth/reauth/', status: 0 })
    const change = () => {
      const io = draw(useClientIO)
      return act(() => io.current.changePasswordIO(fields))
    }
    expect((await change()).error).toBeDefined()
    expect((await change()).error).toBeUndefined()
    expect(showError.mock.calls).toEqual([['Something went wrong']])
  })
})

describe('a new client', () => {
  const person = { first_name: 'Nina', last_name: 'Newman', gender: 'FEMALE', birthday: '1990-01-02' }
  const lists = { method: 'GET', path: '/contacts/' }

  beforeEach(async () => {
    await app.reset()
    await app.logIn('nina')
    await app.takeRequests()
  })

  const save = (fields = person) => {
    const io = draw(useContactIO)
    return act(() => io.current.createContactIO(fields))
  }
  const getSent = async () =>
    (await app.takeRequests()).filter(({ method }) => method !== 'GET').map(({ method }) => method)

  test('who was entered on another device meanwhile is corrected, not refused', async () => {
    await ContactApi.createContact({ ...person, phone: '+447700900779' })
    const { error } = await save({ ...person, last_name: 'Newton' })
    expect([error, showError.mock.calls]).toEqual([undefined, []])
    expect((await ContactApi.getContacts()).data).toMatchObject([{ last_name: 'Newton', role: 'OWNER' }])
    expect(getOwner(app.store.getState())).toMatchObject({ last_name: 'Newton', phone: '+447700900779' })
  })

  test('is known by the answer, as far as that goes, though the list fails', async () => {
    const body = { id: 77, last_name: 'NEWMAN' }
    await app.addRule({ method: 'POST', path: '/contacts/', status: 200, body })
    await app.addRule({ ...lists, status: 500, body: {}, times: 9 })
    expect((await save()).error).toBeUndefined()
    expect(getOwner(app.store.getState())).toMatchObject({ ...person, ...body, age: expect.any(Number) })
  })

  test('who is missing in the first lists is waited for, and stays', async () => {
    await app.addRule({ ...lists, status: 200, body: [] })
    await save()
    await app.addRule({ ...lists, status: 200, body: [] })
    const io = draw(useContactIO)
    await act(() => io.current.fetchContactsIO())
    expect(getOwner(app.store.getState())).toMatchObject(person)
    expect(await getSent()).toEqual(['POST'])
  })

  test('whom only the list names is made once, whenever that comes', async () => {
    await app.addRule({ ...lists, status: 500, body: {}, times: 2 })
    expect((await save()).error?.meta?.isUnsettled).toBe(true)
    expect((await save({ ...person, last_name: 'Newton' })).error).toBeUndefined()
    expect(getOwner(app.store.getState())).toMatchObject({ last_name: 'Newton', role: 'OWNER' })
    expect(await getSent()).toEqual(['POST', 'PATCH'])
  })
})

test('a status that lags behind doesn’t take an accepted promo code back', async () => {
  const io = draw(useClientIO)
  await act(() => io.current.applyPromocodeStatusIO({ promocode: 'FIFTY' }))
  await app.addRule({ path: '/promocodes/status/', status: 200, body: { status: 'AVAILABLE' } })
  await act(() => io.current.fetchPromocodeStatusIO())
  expect(getPromocodeStatus(app.store.getState())).toBe('APPLIED')
})

test('a client to whom neither a promo code nor a bonus is offered hears of no failure', async () => {
  await app.addRule({ path: '/promocodes/status/', status: 200, body: {} })
  const client = draw(useClientIO)
  expect((await act(() => client.current.fetchPromocodeStatusIO())).error).toBeUndefined()
  await app.addRule({ path: '/bonuses/', status: 200, text: '' })
  const bonuses = draw(useBonusIO)
  expect(await act(() => bonuses.current.fetchNewBonusesIO())).toEqual({ result: [] })
})

test('a claim that is refused because the one before got through is no failure', async () => {
  await app.addRule({ path: '/bonuses/claim/', status: 0, carryOut: true })
  await app.addRule({ path: '/bonuses/', status: 0 })
  const io = draw(useBonusIO)
  expect((await act(() => io.current.claimBonusIO())).error?.meta?.isUnsettled).toBe(true)
  expect(await act(() => io.current.claimBonusIO())).toEqual({ result: { isFoundClaimed: true } })
})

describe('the owner’s', () => {
  const loadOwner = async () => {
    const io = draw(useContactIO)
    await act(() => io.current.fetchContactsIO())
    return getOwner(app.store.getState())!
  }

  test('e-mail counts as changed when only the answer is lost', async () => {
    const showSuccess = jest.spyOn(NotificationService, 'showSuccess')
    const { id } = await loadOwner()
    await app.addRule({ method: 'PATCH', path: '/contacts/*/', status: 0, carryOut: true })
    const operations = draw(useContactOperations)
    await act(() => operations.current.changeEmail({ id, email: 'new@example.com' }).finally(finishRequests))
    expect([showSuccess.mock.calls, showError.mock.calls]).toEqual([[['Email successfully changed']], []])
  })

  test('changes stand until the list comes', async () => {
    const { id, addresses } = await loadOwner()
    const [home] = addresses
    const { id: _, ...moved } = { ...home!, street: 'A' }
    const io = draw(() => ({ ...useContactIO(), ...useContactOperationsIO() }))
    await app.addRule({ method: 'GET', path: '/contacts/', status: 500, body: {}, times: 9 })
    await act(() => io.current.updateContactIO({ id, birthday: '1940-01-01' }))
    await act(() => io.current.setAddressesIO({ contact_id: id, addresses: [home!, moved] }))
    await act(() => io.current.createAddressIO({ contact_id: id, address: { ...moved, street: 'B' } }))
    const { age, addresses: held } = getOwner(app.store.getState())!
    expect(age).toBeGreaterThan(80)
    expect(held.map((address) => [address.id, address.street, address.is_current])).toEqual([
      [undefined, 'B', true],
      [home!.id, home!.street, false],
      [undefined, 'A', false],
    ])
  })

  test.each([
    ['made, then saved again', true, 'A', ['A']],
    ['made, then corrected', true, 'B', ['B', 'A']],
    ['not made, then saved again', false, 'A', ['A']],
  ])('address without an answer, %s', async (_, carryOut, second, streets) => {
    const owner = await loadOwner()
    const { id: __, ...home } = owner.addresses[0]!
    const io = draw(useContactOperationsIO)
    const save = (street: string) =>
      act(() => io.current.createAddressIO({ address: { ...home, street }, contact_id: owner.id }))
    await app.addRule({ path: '/contacts/*/addresses/', status: 0, carryOut })
    await app.addRule({ method: 'GET', path: '/contacts/', status: 0 })
    expect((await save('A')).error).toBeDefined()
    expect((await later(10, () => save(second))).error).toBeUndefined()
    const [held] = (await ContactApi.getContacts()).data ?? []
    expect(held?.addresses.map(({ street }) => street)).toEqual([...streets, home.street])
  })
})
