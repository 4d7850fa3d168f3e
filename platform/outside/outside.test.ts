/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'

const ROOT = 'http://127.0.0.1'

test('stories come for the groups asked for, in their order', async () => {
  const { ask } = openPlatform()
  const groups = ['common', 'isa-promo-season-group-b']
  // encodeURI turns the brackets into %5B and %5D but leaves $ and = alone; the filter pattern is
  // matched against the decoded keys.
  const filters = groups.map((group, place) => `filters[$or][${place}][group][$eq]=${group}`).map(encodeURI)
  const read = async (path: string) => {
    const { body } = await ask(`${ROOT}/content/api/${path}`, 'GET')
    return body.data.map(({ id }: { id: number }) => id)
  }
  // sort=order matches no group filter, so it neither adds nor removes stories.
  expect(await read(`user-stories/?${filters.join('&')}&sort=order`)).toEqual([1, 2, 4])
  expect(await read('security-collectionsstories/?pagination[pageSize]=5000')).toEqual([5, 6])
  expect(await read('portfolio-collectionsstories/')).toEqual([7])
})

// The uploads share one profile, so their order counts: the fault set before the second is cleared
// by it, which lets the third through.
test('a photo needs the token made for its client, and a fault is found once', async () => {
  const { ask, as } = openPlatform()
  const milo = as('milo')
  // The token is kept in Milo's profile, where the identity service finds its owner without a
  // session of his.
  const { body: sdk } = await milo.post('/id_check/identity/generate_sdk_token/41/', { referrer: '*' })
  const upload = (token: string, facts: Record<string, string> = { type: 'passport', side: 'front' }) => {
    const form = new FormData()
    form.append('file', new Blob(['photo'], { type: 'image/jpeg' }), 'photo.jpeg')
    for (const [name, value] of Object.entries(facts)) form.append(name, value)
    return ask(`${ROOT}/identity/v3.4/documents/`, 'POST', form, { Authorization: `Bearer ${token}` })
  }
  expect((await upload('stolen')).status).toBe(401)
  milo.account.profile.overrides.photoFault = 'detect_glare'
  expect(await upload(sdk.token)).toMatchObject({
    status: 422,
    body: { error: { type: 'validation_error', fields: { detect_glare: ['Glare detected'] } } },
  })
  expect((await upload(sdk.token)).body).toEqual({})
  // Without facts the type is missing, which is reported before the photo is looked at.
  expect((await upload(sdk.token, {})).body.error.fields).toHaveProperty('type')
})

test('an uploaded picture can be looked at', async () => {
  const { ask, as } = openPlatform()
  const form = new FormData()
  form.append('avatar', new Blob(['picture'], { type: 'image/jpeg' }), 'avatar.jpg')
  const { body } = await as('anna').patch('/client/avatar/', form)
  // The address from the answer is fetched as it stands, and not as Anna, so it has to be complete
  // and open to whoever has it.
  const { body: picture, headers } = await ask(body.avatar, 'GET')
  expect([picture, headers.get('content-type')]).toEqual(['picture', 'image/jpeg'])
  expect((await as('anna').get('/client/')).body.avatar).toBe(body.avatar)
})

// The two lookups differ when they find nothing: one leaves out `result`, the other has an empty
// body, which arrives here as ''.
test('postcodes are found by their beginning, addresses by the whole', async () => {
  const { ask, as } = openPlatform()
  const complete = async (text: string) =>
    (await ask(`${ROOT}/postcodes-io/postcodes/${encodeURIComponent(text)}/autocomplete`, 'GET')).body.result
  // Compacted to SW1A, the text begins two postcodes of the table; SW1P 3JX drops out at the
  // fourth letter.
  expect(await complete('sw1a')).toEqual(['SW1A 1AA', 'SW1A 2AA'])
  expect(await complete('XX')).toBeUndefined()
  const addresses = async (postcode: string) =>
    (await as('nina').get(`/ideal_postcodes/postcodes/${encodeURIComponent(postcode)}/?filter=line_1`)).body
  // Case and spaces don't count: both this and "ST1 1AA" compact to ST11AA.
  expect(await addresses('st11aa')).toHaveLength(3)
  expect((await addresses('JE2 3AB'))[0]).toMatchObject({ post_town: 'ST HELIER', country: 'Jersey' })
  expect(await addresses('XX1 1XX')).toBe('')
})

test('the document of a report has its parts where its table says', async () => {
  const { body: file } = await openPlatform().ask(`${ROOT}/documents/a(b)-c.pdf`, 'GET')
  // Only entries in use end in n. Entry 0 is free and ends in f, so five offsets remain, for
  // objects 1 to 5.
  const offsets = [...file.matchAll(/^(\d{10}) 00000 n $/gm)].map(([, offset]) => Number(offset))
  expect(offsets).toHaveLength(5)
  // A reader jumps to these offsets, so each must point at the very first digit of its object, not
  // at the line before.
  offsets.forEach((offset, index) => {
    expect(file.slice(offset, offset + 7)).toBe(`${index + 1} 0 obj`)
  })
  // The hyphen has become a space, and the brackets are escaped because bare ones delimit a string
  // in a PDF.
  expect(file).toContain('(a\\(b\\) c) Tj')
})

test('a page of the web site shows its path as text; a mistyped service is no page', async () => {
  const { ask } = openPlatform()
  const { body } = await ask(`${ROOT}/terms/%3Cscript%3E/`, 'GET')
  expect(body).toContain('/terms/')
  expect(body).not.toContain('<script>')
  // No content route has this name, so it falls through to the catch-all page, which refuses paths
  // that begin with a service.
  expect((await ask(`${ROOT}/content/api/user-storys/`, 'GET')).status).toBe(404)
})

test('a mail verifies the address that it was sent to, and no later one', async () => {
  const { ask, as } = openPlatform()
  const nina = as('nina')
  /** Address and link of each. */
  const readMails = async () => {
    const { body } = await ask(`${ROOT}/`, 'GET')
    return [...body.matchAll(/Mail to (\S+): <a href="([^"]+)"/g)].map(([, to, link]) => [to, link])
  }
  const follow = (link: string) => ask(ROOT + link, 'GET')
  const getOwner = async () => (await nina.get('/contacts/')).body[0]

  // The default [] makes a missing mail fail at the expectation below, not in the destructuring.
  const [[address, link] = []] = await readMails()
  expect(address).toBe('nina@example.com')
  // The address is verified before this contact is posted, and the contact must still come out as
  // verified.
  await follow(link)
  expect(await readMails()).toEqual([])
  const person = { first_name: 'Nina', last_name: 'New', gender: 'FEMALE', birthday: '1990-02-01' }
  await nina.post('/contacts/', person)
  const { id, email_verified } = await getOwner()
  expect(email_verified).toBe(true)

  await nina.patch(`/contacts/${id}/`, { email: 'nina+new@example.com' })
  // The old link names an address that Nina no longer has, so following it must leave the new one
  // unverified.
  await follow(link)
  expect(await getOwner()).toMatchObject({ email_verified: false })
  const [[newAddress, newLink] = []] = await readMails()
  expect(newAddress).toBe('nina+new@example.com')
  // The + in the new address has to be encoded in the link: a bare one in a query would be read as
  // a space.
  await follow(newLink)
  expect(await getOwner()).toMatchObject({ email_verified: true })
})
