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

const back = { hasBackButton: true }

/** What lies behind the client's picture, and what the dashboard's panels ask of the client themselves. */
export const ProfileGroup = {
  ProfileScreen: { getComponent: () => ProfileScreen, header: back },
  PersonalInfoScreen: { getComponent: () => PersonalInfoScreen, header: { title: 'Personal info', ...back } },
  AddressScreen: { getComponent: () => AddressScreenContent, header: { title: 'Edit address', ...back } },
  UploadAvatarScreen: { getComponent: () => UploadAvatarScreen, header: back },
  ReferralScreen: { getComponent: () => ReferralScreen },
  SettingsScreen: { getComponent: () => SettingsScreen, header: { title: 'Settings', ...back } },
  ...SettingsGroup,
  ClaimBonusScreen: { getComponent: () => ClaimBonusScreen },
  VerifyEmailScreen: { getComponent: () => VerifyEmailScreen, header: back },
} satisfies RouteGroup<'Entities'>
