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

const titled = (title: string) => ({ title, hasBackButton: true })

/** What the settings' menu leads to. */
export const SettingsGroup = {
  BusinessInfoScreen: { getComponent: () => BusinessInfoScreen, header: titled('Business Info') },
  DirectorsAndShareholdersScreen: {
    getComponent: () => DirectorsAndShareholdersScreen,
    header: titled('Directors & Shareholders'),
  },
  FundingScreen: { getComponent: () => FundingScreen, header: titled('Linked banks & Savings Plans') },
  PortfoliosScreen: { getComponent: () => PortfoliosScreen, header: titled('Managed portfolios') },
  HiddenPortfoliosScreen: { getComponent: () => HiddenPortfoliosScreen, header: titled('Hidden portfolios') },
  LoginSettingsScreen: { getComponent: () => LoginSettingsScreen, header: titled('Login Settings') },
  AppearanceScreen: { getComponent: () => AppearanceScreen, header: titled('Appearance') },
  NotificationsScreen: { getComponent: () => NotificationsScreen, header: titled('Notifications') },
  ChangePasswordScreen: { getComponent: () => ChangePasswordScreen, header: titled('Change password') },
  PhoneScreen: { getComponent: () => PhoneScreen, header: titled('Phone') },
  FeesScreen: { getComponent: () => FeesScreen, header: titled('Fees') },
  PortfolioSettingsScreen: {
    getComponent: () => PortfolioSettingsScreen,
    header: titled('Managed portfolios'),
  },
  ...NotificationsGroup,
} satisfies RouteGroup<'Entities'>
