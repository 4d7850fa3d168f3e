/*
 * Takes a client whose identity and document checks have failed through the rest of the
 * registration, and reads from the platform at the end what was uploaded. The camera is set to be
 * slow before the sign-in, so that each photo also meets a press that comes too early. On the way
 * the client leaves the camera and a finished photo, and the uploads must show no trace of either.
 */
import { outside } from './harness/outside'
import { back, findNative, phone, platform, press, see, seeNo, signIn } from './steps'

/**
 * Presses the same name three times: to open the camera, while it is still starting, and once it
 * runs. Only the last press may take the photo.
 */
const takePhoto = async () => {
  await press('Take photo')
  await findNative('ExpoCamera')
  // Too soon: the camera is still starting.
  await press('Take photo')
  phone.startCamera?.()
  // The next press is no hurried one by then.
  await outside.sleep(400)
  await press('Take photo')
}

test('a client who could not be verified sends photos of his passport and of himself', async () => {
  const ben = { client: { state: 'NOT_COMPLETED' }, checks: { identity: 'fail', documents: 'fail' } }
  await platform.control('clients/ben@example.com', ben, 'PATCH')
  phone.permissions.camera = 'granted'
  phone.isCameraSlow = true
  await signIn('ben')
  await press('Open a Self Invested Personal Pension', 'Continue')
  await see('What you need to remember')
  await press('Continue')
  // Both pages have a "Continue", so the old one must be gone before the loop presses it again.
  await seeNo('What you need to remember')
  await see(/^Finish registration/)
  for (const title of [
    'Personal information',
    'Residential address',
    'Provide tax information',
    'Choose your document',
  ]) {
    await press('Continue')
    await see(title)
  }

  await press('Passport, Face photo page', 'Take photo')
  await see('camera')
  await back()
  await seeNo('camera')
  await see('Submit passport photo page')
  await takePhoto()
  await see('Check your image')

  // The system empties the cache before the client comes to this page again.
  phone.files.clear()
  await back()
  await press('Driving licence, Front and back')
  await see(/^Submit Driving licence/)
  await back()
  await press('Passport, Face photo page')
  await see('Submit passport photo page')
  await takePhoto()
  await see('Check your image')
  await press('Continue')
  await see('Selfie')
  await takePhoto()
  await see('Check your selfie')
  await press('Continue')
  await see('Nominate bank account')

  const uploads = (await platform.requests({ method: 'POST' })).filter(({ path }) =>
    path.startsWith('/identity/'),
  )
  const file = { filename: 'photo.jpeg', type: 'image/jpeg' }
  // The arrays must be equally long. Three photos were taken, but the first one of the passport
  // was left by going back, so just two uploads may arrive.
  expect(uploads).toMatchObject([
    { path: '/identity/v3.4/documents/', body: { file, type: 'passport', side: 'front' } },
    { path: '/identity/v3.4/live_photos/', body: { file } },
  ])
})
