/*
 * Maps route names to the settings pages. An entry gives the component through a function, a
 * header with its title, and, where the page depends on loaded data, the names of that data in
 * `needs`. `satisfies` checks the entries against `RouteGroup` yet keeps the exact route names in
 * the object's type. The notification routes are spread in last, so one of them would win over an
 * entry of the same name here.
 */
import type { RouteGroup } from '@/services'
import { AppearanceScreen } from './appearance/AppearanceScreen'
import { BusinessInfoScreen } from './business/BusinessInfoScreen'
import { DirectorsAndShareholdersScreen } from './business/DirectorsAndShareholdersScreen'
import { FeesScreen } from './fees/FeesScreen'
import { FundingScreen } from './funding/FundingScreen'
import { LoginSettingsScreen } from './login/LoginSettingsScreen'
import { NotificationsGroup } from './notifications/NotificationsGroup'
import { NotificationsScreen } from './notifications/NotificationsScreen'
import { ChangePasswordScreen } from './password/ChangePasswordScreen'
import { PhoneScreen } from './phone/PhoneScreen'
import { HiddenPortfoliosScreen } from './portfolios/hidden/HiddenPortfoliosScreen'
import { PortfolioSettingsScreen } from './portfolios/managed/PortfolioSettingsScreen'
import { PortfoliosScreen } from './portfolios/managed/PortfoliosScreen'

/**
 * Gives the pages listed here the same header with a back button; they differ in title alone.
 */
const titled = (title: string) => ({ title, hasBackButton: true })

/** What a page that lists portfolios needs. */
const portfolioNeeds = ['client', 'portfolios', 'presets'] as const

/** What the settings' menu leads to. */
export const SettingsGroup = {
  BusinessInfoScreen: {
    // A function puts off reading the import until the component is asked for. Were the component
    // named directly, a cycle of imports could have it read before its module has run.
    getComponent: () => BusinessInfoScreen,
    header: titled('Business Info'),
    needs: ['company', 'options'],
  },
  DirectorsAndShareholdersScreen: {
    getComponent: () => DirectorsAndShareholdersScreen,
    header: titled('Directors & Shareholders'),
    needs: ['contacts', 'options', 'significantControls'],
  },
  FundingScreen: { getComponent: () => FundingScreen, header: titled('Linked banks & Savings Plans') },
  PortfoliosScreen: {
    // `portfolioNeeds` is declared `as const`, so its names keep their literal types here instead
    // of widening to `string`.
    getComponent: () => PortfoliosScreen,
    header: titled('Managed portfolios'),
    needs: portfolioNeeds,
  },
  HiddenPortfoliosScreen: {
    // Shares its needs with the managed list and the fees page, so a change to the constant
    // reaches them all.
    getComponent: () => HiddenPortfoliosScreen,
    header: titled('Hidden portfolios'),
    needs: portfolioNeeds,
  },
  LoginSettingsScreen: { getComponent: () => LoginSettingsScreen, header: titled('Login Settings') },
  AppearanceScreen: { getComponent: () => AppearanceScreen, header: titled('Appearance') },
  NotificationsScreen: {
    getComponent: () => NotificationsScreen,
    header: titled('Notifications'),
    needs: ['client', 'features', 'notifications'],
  },
  ChangePasswordScreen: { getComponent: () => ChangePasswordScreen, header: titled('Change password') },
  PhoneScreen: { getComponent: () => PhoneScreen, header: titled('Phone'), needs: ['contacts'] },
  FeesScreen: { getComponent: () => FeesScreen, header: titled('Fees'), needs: portfolioNeeds },
  PortfolioSettingsScreen: {
    // Copies the shared needs into a new array to add one more, which leaves the constant as it is
    // for the other pages.
    getComponent: () => PortfolioSettingsScreen,
    header: titled('Managed portfolios'),
    needs: [...portfolioNeeds, 'latestPortfolio'],
  },
  ...NotificationsGroup,
} satisfies RouteGroup<'Entities'>
