import type { ReactElement } from 'react'
import {
  answer,
  findNative,
  launch,
  lookAtPage,
  phone,
  pickDay,
  platform,
  report,
  slide,
  until,
} from './steps'

// The phone modules and their fakes by themselves, without the app.

const device = (): typeof import('@/device') => require('@/device')
const element: typeof import('react').createElement = (...values: unknown[]) =>
  require('react').createElement(...values)
const draw = (create: () => ReactElement | null = () => null) => launch({ load: () => create })

test('stored texts outlive the app; a write takes all its changes or none', async () => {
  await draw()
  await device().storage.write({ older: '1' })
  await device().storage.write({ kept: 'old', gone: '1', "it's": '£ "quoted"' }, { clearsFirst: true })
  await device().storage.write({ kept: 'new', gone: null })
  const refused = 'CREATE TRIGGER refuse BEFORE DELETE ON records BEGIN SELECT RAISE(ABORT, "disk full"); END'
  for (const database of phone.databases.values()) database.exec(refused)
  await expect(device().storage.write({ half: '1', kept: null })).rejects.toThrow('disk full')
  await draw()
  expect(await device().storage.readAll()).toEqual({ kept: 'new', "it's": '£ "quoted"' })
})

test('an update takes the write in its way whole or not at all, and later ones are kept', async () => {
  await draw()
  await device().storage.write({ first: 'old', second: 'old' })
  for (const turns of [1, 2, 3, 4]) {
    device().storage.write({ first: `${turns}`, second: `${turns}` })
    // A native call answers in the next turn.
    for (let turn = 0; turn < turns; turn += 1) await new Promise((resolve) => setImmediate(resolve))
    await launch({ byUpdate: true, load: () => () => null })
    const { first, second } = await device().storage.readAll()
    expect(second).toBe(first)
    await device().storage.write({ later: `${turns}` })
  }
})

test('a database that refuses its first command is closed before the next try', async () => {
  await draw()
  const { prototype } = require('expo-sqlite').SQLiteDatabase
  const close = jest.spyOn(prototype, 'closeAsync')
  jest.spyOn(prototype, 'execAsync').mockRejectedValueOnce(new Error('disk I/O error'))
  await expect(device().storage.readAll()).rejects.toThrow('disk I/O error')
  expect(close).toHaveBeenCalledTimes(1)
  expect(await device().storage.readAll()).toEqual({})
})

test("a photo of the camera is resized and sent as a form's file", async () => {
  const camera = { current: null as import('@/device').CameraHandle | null }
  phone.permissions.camera = 'granted'
  await draw(() => element(device().CameraPreview, { ref: camera }))
  await findNative('ExpoCamera')
  const photo = await until('the photo', () => camera.current?.takePhoto())
  const uri = await device().getResizedPhotoUri(photo)
  const form = await device().createFileForm({ uri, part: 'file', getName: (ending) => `photo.${ending}` })

  await platform.control('rules', { path: '/upload/', status: 201, body: {} })
  const { status } = await require('apisauce')
    .create({ baseURL: `${platform.url}/api/v0.27`, withCredentials: false })
    .post('/upload/', form, { headers: { 'Content-Type': 'multipart/form-data' } })
  expect(status).toBe(201)
  expect(JSON.stringify(await platform.requests({ path: '/upload/' }))).toMatch(/photo\.jpe?g/)
})

test('the pickers give a file that is on the phone until all photos are cleared, or nothing', async () => {
  await draw()
  const { pickers, keptPhotos } = device()
  const pickPdf = async () => {
    const uri = await pickers.pickPdf()
    return uri && pickers.fetchPdf(uri, () => false)
  }
  for (const pick of [pickers.pickImage, pickPdf]) {
    phone.cancelsPicker = false
    const address = await keptPhotos.keep((await pick()) ?? '')
    expect(phone.files.has((await keptPhotos.load(address)) ?? '')).toBe(true)
    await keptPhotos.clear()
    expect(await keptPhotos.load(address)).toBeUndefined()
    phone.cancelsPicker = true
    expect(await pick()).toBeUndefined()
  }
})

test('the slider, the web view, the calendar and a question reach their handlers', async () => {
  const [onSlidingComplete, onLoad, onSelect, onPress] = [jest.fn(), jest.fn(), jest.fn(), jest.fn()]
  await draw(() =>
    element(
      require('react-native').View,
      null,
      element(require('@react-native-community/slider').default, { maximumValue: 10, onSlidingComplete }),
      element(device().WebFrame, { url: 'https://www.brimvale.example/', title: 'Video', onLoad }),
      element(device().DatePicker, { value: new Date(), onSelect, onDismiss: () => {} }),
    ),
  )
  device().Alert.alert('Delete?', undefined, [{ text: 'Cancel' }, { text: 'Delete', onPress }])
  await answer('Delete?', 'Delete')
  await pickDay('2031-03-30')
  await slide(7)
  const frame = await findNative('RNCWebView', 'Video')
  expect(onSlidingComplete.mock.calls).toEqual([[7]])
  expect(onSelect.mock.calls).toEqual([[new Date(2031, 2, 30, 12)]])
  expect(onLoad).toHaveBeenCalledTimes(1)
  expect(frame.props.newSource.headers).toEqual([
    { name: 'Referer', value: 'https://example.brimvale.app.test/' },
  ])
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a page in a frame stays on its host: others open in the browser, and no address starts an app', async () => {
  const onLoad = jest.fn()
  const props = { url: 'https://www.brimvale.example/impact/', title: 'Page', onLoad }
  await draw(() => element(device().WebFrame, props))
  const frame = await findNative('RNCWebView', 'Page')
  await until('the page', () => onLoad.mock.calls.length)
  const ask = (url: string, details = {}) =>
    // The phone waits for the answer under a number, here under the address itself.
    report(frame, 'onShouldStartLoadWithRequest', { url, lockIdentifier: url, ...details })
  ask('https://www.brimvale.example/impact/2025/')
  ask('https://elsewhere.example/')
  ask('https://adverts.example/', { isTopFrame: false })
  ask('about:blank', { isTopFrame: false })
  for (const url of ['intent://pay#Intent;end', 'tel:0900', 'brimvale://dashboard/', 'about:blank']) ask(url)
  await lookAtPage()
  for (const targetUrl of ['https://www.brimvale.example/terms/', 'market://details'])
    report(frame, 'onOpenWindow', { targetUrl })
  await until('the browser', () => phone.opened.length > 1)
  expect(phone.opened).toEqual(['https://elsewhere.example/', 'https://www.brimvale.example/terms/'])
  expect(phone.commands).toEqual(
    ['https://www.brimvale.example/impact/2025/', 'https://adverts.example/', 'about:blank'].map((url) => ({
      name: 'loadUrl',
      values: [url],
    })),
  )
})

test.each<[string, () => ReactElement]>([
  ['"0" stands outside a Text', () => element(require('react-native').View, null, 0)],
  ['NaN is drawn in a View', () => element(require('react-native').View, { style: [{ width: Number.NaN }] })],
  ['NaN is drawn in a RNSVGPath', () => element(require('react-native-svg').Path, { d: 'M0,NaNL1,1' })],
])('a journey fails when %s', async (fault, create) => {
  await draw(create)
  await expect(until('the fault', () => false)).rejects.toThrow(fault)
})
