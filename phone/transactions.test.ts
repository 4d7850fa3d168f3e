/*
 * Follows a client through the lists of transactions and reports, and compares what shows with
 * what the app has asked of the platform.
 */
import { back, lookAtPage, phone, pickDay, platform, press, see, signIn } from './steps'

test('a client finds the top-ups of a period', async () => {
  await signIn()
  await press('menu', 'Transactions')
  await see('Orders placed')
  await press('Any transaction', 'Top ups')
  await see('Total')
  await press('All time', 'Select time period...', /^From \d/)
  await pickDay('2025-06-01')
  // The same day is written in three ways: 01/06/2025 here, 1 Jun 2025 in the filter, and
  // 2025-06-01 in the request.
  await see('From 01/06/2025')
  await press('Apply')
  await see(/^1 Jun 2025–/)
  await press('In progress')
  await see('I won’t be making this transfer')
  const asked = await platform.requests({ method: 'GET', path: '/transactions/' })
  // Requests from before the period was applied may be in the list too, so only the last one has
  // to carry both type and date.
  expect(asked.at(-1)?.query).toMatchObject({ types: 'topup', date_from: '2025-06-01' })
})

test('a client opens a statement and orders another', async () => {
  await signIn()
  await press('menu', 'Reports', /^Statement 20\d\d$/)
  await lookAtPage()
  // Compares the whole list: one statement was opened, and nothing besides.
  expect(phone.opened).toEqual([expect.stringContaining('/documents/statement-')])
  // The tab, then its button.
  await press('Create report')
  await see(/^You can create custom reports/)
  await press('Create report', 'Statement', 'report-next', 'Last month', 'report-next')
  await see('Report is being generated')
  await back()
  await see(/^App version/)
  const sent = await platform.requests({ path: '/reports/request/' })
  expect(sent.map(({ body }) => body)).toMatchObject([{ type: 'STATEMENT', format: 'PDF' }])
})
