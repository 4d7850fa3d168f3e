/*
 * Checks how the story viewer moves on: by time, taps, drags, links and with a screen reader. The
 * heading in view tells which step is shown, as listed in `headers`. Tests about timing stop the
 * page's clock and advance it by hand, so their sums of milliseconds are exact; the others either
 * leave the clock alone or switch the automatic turning off.
 */
import type { Page } from '@playwright/test'
import { comeBack, leave, signIn } from './client'
import { getEvents, openLink } from './device'
import { button, press } from './find'
import { expect, test } from './journey'
import { pressByScreenReader, pressHastily } from './press'
import { expectInSight } from './sight'

const viewer = (app: Page) => app.getByTestId('story-screen')

/** Story -> the headers of its steps. */
const headers: Record<number, string[]> = {
  1: ['£20,000 a year, free of tax', 'Use it by 5 April'],
  2: ['ISAs here and there?', 'They stay free of tax'],
  4: ['Your money has been busy', 'See your share'],
  6: ['ETFs that pay you', 'Spend it or invest it'],
}

/**
 * Steps count from 1 here, but from 0 in the app's events: `expectStep(app, 1, 2)` goes with
 * `step_number` 1.
 */
const expectStep = (app: Page, story: number, step: number) =>
  expect(viewer(app).getByRole('heading', { name: headers[story]![step - 1] })).toBeInViewport({
    ratio: 0.99,
  })

/** From here on only the test moves the clock; the first step has all its time. */
const openWithClockStopped = async (app: Page) => {
  await app.clock.install()
  await signIn(app)
  await expectInSight(button(app, 'Your ISA allowance'))
  // The clock can only be paused at a later time, and it goes on running between the two calls,
  // hence the margin of 30 seconds. The story is opened after that, so none of its time is lost.
  await app.clock.pauseAt(await app.evaluate(() => Date.now() + 30_000))
  await button(app, 'Your ISA allowance').click()
  await app.clock.runFor(50)
  await expectStep(app, 1, 1)
}

const dragDown = async (app: Page, distance: number) => {
  await app.mouse.move(200, 300)
  await app.mouse.down()
  // Moves in eight parts, so that the app sees a drag and not one jump.
  await app.mouse.move(200, 300 + distance, { steps: 8 })
  await app.mouse.up()
}

test('a step waits while it is held, and in the background', async ({ app }) => {
  await openWithClockStopped(app)
  await app.clock.runFor(2000)
  await app.mouse.move(200, 300)
  await app.mouse.down()
  await app.clock.runFor(100)
  await app.clock.runFor(4900)
  await app.mouse.up()
  // The 5000 ms of holding do not count: 50 + 2000 + 12 800 = 14 850 ms, just under the 15 seconds
  // of a step. The next 300 ms go past them.
  await app.clock.runFor(12_800)
  await expectStep(app, 1, 1)
  await app.clock.runFor(300)
  await expectStep(app, 1, 2)

  await leave(app)
  await app.clock.fastForward(30_000)
  await comeBack(app)
  await app.clock.runFor(14_000)
  await expectStep(app, 1, 2)
  await app.clock.runFor(1500)
  await expectStep(app, 2, 1)
})

test('taps turn steps and stories, and a drag of more than 40 closes', async ({ app }) => {
  await app.emulateMedia({ reducedMotion: 'reduce' })
  // No step runs out, however slow the machine.
  await app.evaluate(() => Object.assign(window.__device, { hasScreenReader: true }))
  await signIn(app)
  await press(app, 'Old ISAs')
  await expectStep(app, 2, 1)
  // The left part of the page leads back. Story 1 has not been open yet and starts at its first
  // step; the later "Previous" returns to its second, where it was left.
  await app.mouse.click(100, 300)
  await expectStep(app, 1, 1)
  // Exactly 40 is not enough and turns no step either; 41 closes the viewer further down.
  await dragDown(app, 40)
  await press(app, 'Next')
  await expectStep(app, 1, 2)
  await press(app, 'Next')
  await expectStep(app, 2, 1)
  await press(app, 'Previous')
  await expectStep(app, 1, 2)
  await dragDown(app, 41)
  await expect(viewer(app)).toBeHidden()
  const opened = await getEvents(app, 'story_opened')
  expect(opened.map((event) => `${event.story_id}.${event.step_number}`).join(' ')).toBe(
    '2.0 1.0 1.1 2.0 1.1',
  )
})

test('quick taps leaf through several stories', async ({ app }) => {
  await signIn(app)
  await press(app, 'Your ISA allowance')
  await expectStep(app, 1, 1)
  // On a busy machine a tap can land on "Previous" of a page that still slides in, so pages come at once.
  await app.evaluate(() => {
    const scroll: (to: ScrollToOptions) => void = Element.prototype.scroll
    // A plain function, not an arrow, because `this` must be the element that is being scrolled.
    Element.prototype.scroll = function (this: Element, to: unknown) {
      scroll.call(this, { ...(to as ScrollToOptions), behavior: 'instant' })
    }
  })
  // From 1.1 four taps lead over 1.2, 2.1 and 2.2 to 4.1, so none may be lost or counted twice.
  await pressHastily(button(app, 'Next'), 4)
  await expectStep(app, 4, 1)
})

test('the buttons of the steps lead to the ISA and to the impact page', async ({ app }) => {
  await signIn(app)
  await press(app, 'Your ISA allowance', 'Next', 'Top up your ISA')
  await expect(button(app, 'Options')).toBeVisible()
  expect(await getEvents(app, 'CTA_clicked')).toMatchObject([{ story_id: 1, step_number: 1 }])

  await openLink(app, 'brimvale://dashboard/story/4/')
  await expectStep(app, 4, 1)
  await press(app, 'Next', 'See your impact')
  await expect(app.locator('iframe')).toHaveAttribute('src', /\/impact\/\d{4}\/$/)
  await press(app, 'Close')
  await expectStep(app, 4, 2)
})

test('a client without an ISA is led to open one', async ({ app }) => {
  await signIn(app, 'ben')
  await press(app, 'Your ISA allowance', 'Next', 'Top up your ISA')
  await expect(viewer(app)).toBeHidden()
  // Either text may come first, and pages underneath can hold them too. A locator must end in a
  // single element, hence the filter and `first`.
  await expect(
    app
      .getByText(/ISA declaration|Choose investment service/i)
      .filter({ visible: true })
      .first(),
  ).toBeVisible()
})

test('a link opens the story of a collection, and two taps on its end close only the viewer', async ({
  app,
}) => {
  await signIn(app)
  await openLink(app, 'brimvale://dashboard/etfs/collections/income/story/6/')
  await press(app, 'Next')
  await expectStep(app, 6, 2)
  // Both clicks happen in one go inside the page, before the test can see the viewer close. The
  // second must not reach the page below.
  await button(app, 'Next').evaluate((next: HTMLElement) => [next.click(), next.click()])
  await expect(viewer(app)).toBeHidden()
  await expectInSight(app.getByTestId('collection-page').getByRole('button', { name: 'Paid to wait' }))

  await openLink(app, 'brimvale://dashboard/story/99/')
  await expectInSight(app.getByText('Total balance'))
  expect(await getEvents(app, 'story_not_found')).toMatchObject([{ story_id: 99 }])
})

test('with a screen reader no step moves on by itself', async ({ app }) => {
  // Set before the viewer opens, so that its first step already knows of the screen reader.
  await app.evaluate(() => Object.assign(window.__device, { hasScreenReader: true }))
  await openWithClockStopped(app)
  // More than the 15 seconds that a step otherwise lasts.
  await app.clock.fastForward(20_000)
  await expectStep(app, 1, 1)
  await pressByScreenReader(button(app, 'Next'))
  await expect(viewer(app).getByRole('status')).toContainText('The allowance starts anew each tax year.')
  await pressByScreenReader(button(app, 'Close'))
  await expect(viewer(app)).toBeHidden()
})
