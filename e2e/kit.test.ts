import type { Page } from '@playwright/test'
import { button, press } from './find'
import { expect, test } from './journey'
import { expectInSight } from './sight'

// The development page shows the kit without the app around it.
const show = async (page: Page, appUrl: string, family: string) => {
  await page.goto(`${appUrl}/dev?show=${family}`)
  await expect(page.getByRole('heading', { name: family })).toBeVisible()
}

test('fields keep what the client means', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Fields')
  for (const [name, typed, kept] of [
    ['pounds', '12.50', '12'],
    ['pence', '1,234.56', '1,234.56'],
  ] as const) {
    const field = page.locator(`input[data-testid="field-${name}"]`)
    await field.click()
    await field.pressSequentially(typed)
    await field.blur()
    await expect(field).toHaveValue(kept)
  }
  const phone = page.getByLabel('Phone')
  await expect(phone).toHaveValue('7700 900456')
  await phone.fill('')
  await phone.pressSequentially('07700900456')
  await phone.blur()
  await expect(phone).toHaveValue('7700 900456')
})

test('"back" closes only the upper one of two sheets', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Sheets')
  const lower = page.getByText('ISA Transfer progress')
  const upper = page.getByText('The sheet below stays open.')
  await press(page, 'Information')
  await press(page, 'About: On top')
  await expect(upper).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(upper).toBeHidden()
  await expect(lower).toBeInViewport()
  await page.goBack()
  await expect(lower).toBeHidden()
  await expect(page.getByRole('heading', { name: 'Sheets' })).toBeVisible()
})

test('"back" closes a sheet from the moment that it is drawn', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Sheets')
  const hasGone = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        let wasDrawn = false
        new MutationObserver(() => {
          const isDrawn = Boolean(document.querySelector('[role=dialog]'))
          if (isDrawn && !wasDrawn) dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }))
          if (wasDrawn && !isDrawn) resolve()
          wasDrawn = isDrawn
        }).observe(document.body, { childList: true, subtree: true })
      }),
  )
  await press(page, 'Three quarters')
  await hasGone
})

test('"back" closes a sheet that was opened again while it left', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Sheets')
  const sheet = page.getByRole('dialog', { name: 'Content height' })
  const opener = await page.getByRole('button', { name: 'Content height' }).elementHandle()
  await press(page, 'Content height')
  // A trial click presses nothing, but waits until the sheet stands still.
  await sheet.getByRole('button', { name: 'Cancel' }).click({ trial: true })
  // Found before the click: the page must watch the sheet by then.
  const standing = (await sheet.elementHandle())!
  const openedAgain = standing.evaluate(async (element, button) => {
    const { top } = element.getBoundingClientRect()
    while (element.isConnected && element.getBoundingClientRect().top < top + 5)
      await new Promise(requestAnimationFrame)
    ;(button as HTMLElement).click()
    while (element.isConnected) await new Promise(requestAnimationFrame)
  }, opener)
  // Beside the sheet, and below any toast.
  await page.mouse.click(10, 300)
  await openedAgain
  await expect(sheet.getByText('As high as this text.')).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
})

test('a sheet’s handle goes by the phone’s width, also in a wide window', async ({ page, appUrl }) => {
  await page.setViewportSize({ width: 1600, height: 900 })
  await show(page, appUrl, 'Sheets')
  await press(page, 'Content height')
  expect((await page.getByTestId('sheet-grip').boundingBox())?.width).toBeLessThan(40)
})

test('an explanation that is higher than the phone can be read to its end', async ({ page, appUrl }) => {
  await page.setViewportSize({ width: 320, height: 400 })
  await show(page, appUrl, 'Sheets')
  await press(page, 'Help')
  const end = page.getByText('12. A fund')
  await expect(page.getByText('What is an ETF?')).toBeInViewport()
  await expect(end).not.toBeInViewport()
  await page.mouse.move(160, 300)
  await page.mouse.wheel(0, 1000)
  await expect(end).toBeInViewport()
})

test('a search finds while typing, and its sheet stays in place', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Sheets')
  await press(page, 'Search')
  await expect(page.getByTestId('search-field')).toBeFocused()
  await page.keyboard.type('land')
  await expect(page.getByText('Finland')).toBeInViewport()
  await expect(page.getByText('Austria')).toBeHidden()
  await expect(page.getByTestId('search-field')).toBeInViewport({ ratio: 1 })
  await page.getByText('Iceland').click()
  await expect(page.getByTestId('search-field')).toBeHidden()
  await expect(page.getByTestId('chosen')).toHaveText('Iceland')
  await press(page, 'Search')
  await expect(page.getByTestId('search-field')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('search-field')).toBeHidden()
})

test('the last result of a search can be scrolled out from under the phone’s own bar', async ({
  page,
  appUrl,
}) => {
  const [height, bar] = [400, 48]
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: bar } })
  await page.setViewportSize({ width: 320, height })
  await show(page, appUrl, 'Sheets')
  await press(page, 'Search')
  const end = page.getByText('Norway')
  await expect(page.getByText('Austria')).toBeInViewport()
  await page.mouse.move(160, 300)
  const scrollToEnd = async () => {
    await page.mouse.wheel(0, 1000)
    const { y, height } = (await end.boundingBox())!
    return y + height
  }
  await expect.poll(scrollToEnd).toBeLessThan(height - bar)
})

test('a question waits for its answer, and nothing under it can be pressed', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Dialogs')
  const answer = page.getByTestId('answer')
  const dialog = page.getByRole('alertdialog', { name: 'Delete portfolio?' })
  const answers: [() => Promise<void>, string][] = [
    [() => press(page, 'Delete'), 'Deleted'],
    [() => press(page, 'Cancel'), 'Kept'],
    [() => press(page, 'Delete'), 'Deleted'],
    [() => page.keyboard.press('Escape'), 'Kept'],
  ]
  for (const [give, text] of answers) {
    await press(page, 'Question')
    await expect(dialog).toBeVisible()
    await expect(page.getByRole('button', { name: 'Menu' })).toHaveCount(0)
    await give()
    await expect(answer).toHaveText(text)
    await expect(dialog).toBeHidden()
  }
})

test('menus, dates and long work lead back to the page', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Dialogs')
  const answer = page.getByTestId('answer')
  await press(page, 'Menu')
  await page.getByRole('menuitem', { name: 'Move up' }).click()
  await expect(answer).toHaveText('Moved')
  await press(page, 'Menu')
  await expect(page.getByRole('menu')).toBeVisible()
  await page.mouse.click(10, 10)
  await expect(answer).toHaveText('Cancelled')

  await press(page, 'Date')
  await page.getByRole('dialog').locator('input').fill('2026-02-03')
  await press(page, 'OK')
  await expect(answer).toHaveText('03/02/2026')
  await press(page, 'Date')
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(answer).toHaveText('No date')

  await press(page, 'Loading')
  await expect(page.getByText('Creating your portfolio')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Creating your portfolio')).toBeVisible()
  await expect(answer).toHaveText('Loaded')
})

test('a tip points at its item until it is read', async ({ page, appUrl }) => {
  await show(page, appUrl, 'Figures')
  await press(page, 'Show the tip')
  const tip = page.getByTestId('hint-tip')
  await expect(tip).toBeInViewport({ ratio: 1 })
  await press(page, 'Continue')
  await expect(tip).toBeHidden()
})

test('a pager shows one page, keeps the others out of reach, and follows a swipe', async ({
  page,
  appUrl,
}) => {
  await show(page, appUrl, 'Pager')
  const field = (name: string) => page.locator(`input[aria-label="${name}"]`)
  const swipe = async (by: number) => {
    await page.getByTestId('pager').hover()
    await page.mouse.wheel(by, 0)
  }
  await field('Name').fill('Anna')
  await press(page, 'Continue')
  await expectInSight(field('Address'))
  // Waits until the pager stands still, as a wheel can't interrupt its movement.
  await expect
    .poll(() => page.getByTestId('pager').evaluate((pager) => pager.clientWidth - pager.scrollLeft))
    .toBe(0)
  await expect(page.getByRole('textbox')).toHaveCount(1)
  await field('Address').focus()
  await page.keyboard.press('Shift+Tab')
  await expect(field('Name')).not.toBeFocused()
  await swipe(-300)
  await expect(page.getByText('Step 1 of 4')).toBeVisible()
  await expectInSight(field('Name'))
  await expect(field('Name')).toHaveValue('Anna')
  await press(page, 'Swiping is on')
  await expect(button(page, 'Swiping is off')).toBeVisible()
  await swipe(300)
  await press(page, 'Continue')
  await expectInSight(field('Address'))
  await expect(page.getByText('Step 2 of 4')).toBeVisible()
})
