/*
 * Collects the texts, flags and handlers of the personal info screen from the store. Contacts and
 * client are read as they stand and fetched here only on a refresh, whereas the promo code status
 * is also fetched whenever the screen gains focus with the feature on.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import {
  useAppDispatch,
  useAppSelector,
  useClientIO,
  useContactIO,
  useFeatureToggle,
  useRefreshing,
} from '@/hooks'
import { getAddressString, getCurrentAddress, getFullName, navigate } from '@/services'
import type { RootState } from '@/store'
import {
  getClient,
  getCountries,
  getDictionaryValue,
  getOwner,
  getPromocodeStatus,
  isClientIndividual,
  isClientRegistered,
  isClientRegistering,
  NavigationActions,
} from '@/store'

/**
 * The client holds only an id, and the dictionary gives its name. The result is `undefined` while
 * either has no match.
 */
const getWealthSource = (state: RootState) =>
  getDictionaryValue(state, 'wealth_sources')?.find(({ id }) => id === getClient(state).wealth_source)?.name

const getEmploymentStatus = (state: RootState) =>
  getDictionaryValue(state, 'employment_statuses')?.find(
    ({ id }) => id === getClient(state).employment_status,
  )?.name

export const usePersonalInfo = () => {
  const dispatch = useAppDispatch()
  const client = useAppSelector(getClient)
  const owner = useAppSelector(getOwner)
  const countries = useAppSelector(getCountries)
  const promocodeStatus = useAppSelector(getPromocodeStatus)
  const isPromocodeEnabled = useFeatureToggle('promocode')
  const { fetchClientIO, fetchPromocodeStatusIO } = useClientIO()
  const { fetchContactsIO } = useContactIO()

  const needsStatus = useIsFocused() && isPromocodeEnabled
  // An effect event calls the latest fetch function without being a dependency, so a new function
  // on a render doesn't fetch again.
  const loadStatus = useEffectEvent(fetchPromocodeStatusIO)
  useEffect(() => {
    if (needsStatus) loadStatus()
  }, [needsStatus])

  // The requests run one after another, so one that rejects keeps the later ones from starting.
  const { isRefreshing, handleRefresh } = useRefreshing(async (how) => {
    await fetchClientIO(how)
    await fetchContactsIO(how)
    if (isPromocodeEnabled) await fetchPromocodeStatusIO(how)
  })

  // Two selectors are called inside this object, so an early return above it would break the order
  // of hooks. A promo code status other than AVAILABLE or APPLIED hides the row.
  return {
    client,
    owner,
    isRegistered: !isClientRegistering(client),
    address: getAddressString(getCurrentAddress(owner?.addresses ?? []), countries),
    fullName: getFullName(owner),
    // There is no owner before the registration, only the client's own record.
    email: (owner ?? client).email,
    hasFinances: isClientRegistered(client) && isClientIndividual(client),
    wealthSource: useAppSelector(getWealthSource),
    employmentStatus: useAppSelector(getEmploymentStatus),
    hasPromocode: isPromocodeEnabled && (promocodeStatus === 'AVAILABLE' || promocodeStatus === 'APPLIED'),
    isPromocodeApplied: promocodeStatus === 'APPLIED',
    isRefreshing,
    handleRefresh,
    handleEditAddress: () => navigate('Entities', 'AddressScreen'),
    // Unlike the address, the phone is changed in a flow of its own, which is told the screen it
    // started from.
    handleEditPhone: () =>
      dispatch(
        NavigationActions.setFlow({
          flowName: 'client-edit-phone',
          parameters: { startScreen: 'PersonalInfoScreen' },
        }),
      ),
  }
}
