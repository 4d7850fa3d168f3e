/*
 * Declares the screens reached from the profile, each with the component to show and, where given,
 * its header and the data it needs. `satisfies` checks the entries against `RouteGroup` yet keeps
 * their exact keys in the type. The settings' own group is spread in among them, so a name used in
 * both would be overwritten by whichever comes later.
 */
import type { RouteGroup } from '@/services'
import { AddressScreenContent } from '../address/AddressScreenContent'
import { ClaimBonusScreen } from '../claimBonus/ClaimBonusScreen'
import { SettingsGroup } from '../settings/SettingsGroup'
import { SettingsScreen } from '../settings/SettingsScreen'
import { VerifyEmailScreen } from '../verifyEmail/VerifyEmailScreen'
import { UploadAvatarScreen } from './avatar/UploadAvatarScreen'
import { ProfileScreen } from './ProfileScreen'
import { PersonalInfoScreen } from './personalInfo/PersonalInfoScreen'
import { ReferralScreen } from './referral/ReferralScreen'

/**
 * Spread into a new object wherever a title is added, so the shared one stays as it is.
 */
const back = { hasBackButton: true }

/** What lies behind the client's picture, and what the dashboard's panels ask of the client themselves. */
export const ProfileGroup = {
  ProfileScreen: { getComponent: () => ProfileScreen, header: back },
  PersonalInfoScreen: {
    // A function instead of the component itself: the import is read only when the screen is asked
    // for, which helps if modules import each other.
    getComponent: () => PersonalInfoScreen,
    header: { title: 'Personal info', ...back },
    needs: ['client', 'contacts', 'options'],
  },
  AddressScreen: {
    getComponent: () => AddressScreenContent,
    header: { title: 'Edit address', ...back },
    needs: ['contacts', 'options'],
  },
  UploadAvatarScreen: { getComponent: () => UploadAvatarScreen, header: back, needs: ['client'] },
  // A feature switches the referral programme on. Without it the screen leads back to the dashboard.
  ReferralScreen: { getComponent: () => ReferralScreen, needs: ['features'] },
  SettingsScreen: { getComponent: () => SettingsScreen, header: { title: 'Settings', ...back } },
  ...SettingsGroup,
  ClaimBonusScreen: { getComponent: () => ClaimBonusScreen },
  VerifyEmailScreen: {
    getComponent: () => VerifyEmailScreen,
    header: back,
    needs: ['client', 'contacts'],
  },
} satisfies RouteGroup<'Entities'>
