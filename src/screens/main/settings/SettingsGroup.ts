import type { RouteGroup } from '@/services'
import { LoginSettingsScreen } from './login/LoginSettingsScreen'
import { PhoneScreen } from './phone/PhoneScreen'

const titled = (title: string) => ({ title, hasBackButton: true })

/** What the settings' menu leads to. */
export const SettingsGroup = {
  LoginSettingsScreen: { getComponent: () => LoginSettingsScreen, header: titled('Login Settings') },
  PhoneScreen: { getComponent: () => PhoneScreen, header: titled('Phone') },
} satisfies RouteGroup<'Entities'>
