import type { Locator, Page } from '@playwright/test'

// Screens below the top one, and pages aside, stay drawn. These find what the client sees, by its whole name.

/** A sheet's button comes after that of the screen under it. */
export const button = (app: Page, name: string | RegExp) =>
  app.getByRole('button', { name, exact: true }).filter({ visible: true }).last()

export const field = (app: Page, name: string) => app.getByRole('textbox', { name, exact: true })

export const heading = (app: Page, name: string) => app.getByRole('heading', { name, exact: true })

export const tab = (app: Page, name: string) => app.getByRole('tab', { name, exact: true })

export const text = (app: Page, words: string | RegExp) =>
  app.getByText(words, { exact: true }).filter({ visible: true })

/** One button after the other. */
export const press = async (app: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await button(app, name).click()
}

/** What has failed is also asked for by itself: then `loaded` stands there, and "Try again" is gone. */
export const tryAgain = (app: Page, loaded: Locator) => button(app, 'Try again').or(loaded).click()

/** By the round arrow: a phone's page is pulled down instead. */
export const refresh = (app: Page) => app.getByTestId('refresh').filter({ visible: true }).last().click()

/** By the header's arrow. */
export const goBack = (app: Page) => app.getByLabel('Go back').filter({ visible: true }).click()
