import type { NavigationState, PartialState } from '@react-navigation/native'

export type Routes = PartialState<NavigationState>['routes']

type Page = { key?: string; name: string; params?: { portfolioId?: number } }

/** What else than its portfolio a page is told, such as its first tab, takes effect only on a new page. */
const isSame = (open: Page, { name, params = {} }: Page) =>
  open.name === name &&
  Object.entries(params).every(([key, value]) => key === 'portfolioId' && value === open.params?.portfolioId)

/**
 * Gives the wanted pages that are open already their keys, and so their places and all that they show. The screens of a
 * journey, and those of a login, always begin anew.
 */
export const keepPages = (wanted: Routes, open: NavigationState['routes'] = []): Routes =>
  wanted.map((stack) => {
    const holdsPages = stack.name === 'Main' || stack.name === 'Entities'
    const { key, state } = open.find(({ name }) => holdsPages && name === stack.name) ?? {}
    const pages: Page[] = state?.routes ?? []
    const shown = stack.state?.routes.map((page) => ({
      ...page,
      key: pages.find((each) => isSame(each, page))?.key,
    }))
    if (!shown?.some((page) => page.key)) return stack
    // Tabs stay open side by side.
    const otherTabs = stack.name === 'Main' ? pages.filter(({ name }) => name !== shown[0]?.name) : []
    const routes = [...shown, ...otherTabs.map((tab) => ({ key: tab.key, name: tab.name }))]
    return { ...stack, key, state: { ...stack.state, routes } }
  })
