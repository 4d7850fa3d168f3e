import type { RouteGroup } from '@/services'
import { SettingsGroup } from '../settings/SettingsGroup'
import { SettingsScreen } from '../settings/SettingsScreen'
import { ProfileScreen } from './ProfileScreen'

/** What lies behind the client's picture. */
export const ProfileGroup = {
  ProfileScreen: { getComponent: () => ProfileScreen, header: { hasBackButton: true } },
  SettingsScreen: { getComponent: () => SettingsScreen, header: { title: 'Settings', hasBackButton: true } },
  ...SettingsGroup,
} satisfies RouteGroup<'Entities'>
