/*
 * Gives the profile screen its client, name, company and menu rows, and handles logging out. The
 * logout handler passes the busy press to a question; once pressed, it reloads what the decision
 * rests on, then either opens the flow for a second factor or logs out.
 */
import {
  askToLogOut,
  isInvitedToRefer,
  logoutFor,
  useAppSelector,
  useAppStore,
  useBusyPress,
  useClientIO,
} from '@/hooks'
import { getName, navigate, session, waitForReload } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import type { RootState } from '@/store'
import {
  fetchAuthFactorsIO,
  getBonuses,
  getClient,
  getCompany,
  getFeature,
  getOwner,
  is2FAEnabled,
  isClientBusiness,
  learn,
  NavigationActions,
  risksLockout,
} from '@/store'
import { getVisible } from '../MenuRow'

/** Whether the client should secure another way to sign in before they log out. */
const needsOtherWay = (state: RootState) =>
  risksLockout(state) ||
  (is2FAEnabled(getClient(state)) && !getOwner(state)?.phone_verified && !getFeature(state, '2fa-v3'))

export const useProfileScreen = () => {
  const { dispatch, getState } = useAppStore()
  const client = useAppSelector(getClient)
  const owner = useAppSelector(getOwner)
  // Handed on only for a business client; for others the result has `undefined`, whatever the
  // store holds.
  const company = useAppSelector(getCompany)
  const bonus = useAppSelector(getBonuses).referFriendOrBusinessBonusMin
  const canRefer = useAppSelector(isInvitedToRefer)
  const { handleHelpCentreAsync } = useBrimvaleLinks()
  const { fetchClientIO } = useClientIO()

  // The last row depends on `canRefer`, and its title names an amount only if there is one.
  const sections = getVisible([
    { title: 'Personal info', icon: 'user', onPress: () => navigate('Entities', 'PersonalInfoScreen') },
    { title: 'Settings', icon: 'settings', onPress: () => navigate('Entities', 'SettingsScreen') },
    { title: 'Help', icon: 'help', onPress: handleHelpCentreAsync },
    {
      title: bonus ? `Earn up to ${bonus}` : 'Earn',
      icon: 'giftProfile',
      visible: canRefer,
      onPress: () => navigate('Entities', 'ReferralScreen'),
    },
  ])

  const logout = useBusyPress(async () => {
    // Must be taken before the wait, so that a sign-out during the reload can be noticed
    // afterwards.
    const isSignedOut = session.watch()
    // Asked anew, since a second factor may have been switched on unseen. The wait is limited, so that a client who
    // can't load anything can log out too.
    await waitForReload(
      Promise.all([
        fetchClientIO({ showError: false }),
        dispatch(fetchAuthFactorsIO.join()),
        dispatch(learn(['client', 'contacts', 'features'])),
      ]),
    )
    // With the session already over there is nothing left to log out, and the flow mustn't open
    // for a client who is gone.
    if (isSignedOut()) return
    // Reads the store afresh, since the values of the render that made this handler may predate
    // the reload. An owner who is absent counts as having no verified phone.
    if (needsOtherWay(getState())) dispatch(NavigationActions.setFlow({ flowName: 'client-logout2FA' }))
    else logoutFor('Explicit logout')
  })

  return {
    client,
    name: getName(owner),
    company: isClientBusiness(client) ? company : undefined,
    sections,
    isLoggingOut: logout.isBusy,
    handleUploadAvatar: () => navigate('Entities', 'UploadAvatarScreen'),
    handleLogoutConfirmation: () => askToLogOut(logout.press),
  }
}
