/*
 * Works out which address awaits verification and what the client may do about it, from the owner
 * and client in the store.
 */
import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { useAppSelector, useClientIO } from '@/hooks'
import { NotificationService, navigate } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getClient, getOwner } from '@/store'

export const useVerifyEmail = () => {
  const navigation = useNavigation()
  const client = useAppSelector(getClient)
  const owner = useAppSelector(getOwner)
  const { isIO, resendEmailIO } = useClientIO()
  const sheetRef = useRef<BottomSheetHandle>(null)
  // There is no owner before the registration, only the client's own record.
  const email = (owner ?? client).email ?? ''
  // False without an owner as well. Before the registration the email can therefore be sent again,
  // but canChange stays false, since it needs an owner.
  const isVerified = Boolean(owner?.email_verified)

  const handleResend = async () => {
    const { error } = await resendEmailIO({ email })
    if (error) return
    NotificationService.showSuccess('New email was sent to your email address')
    // The client may have left while the request ran, and must not be pulled to the dashboard
    // then.
    if (navigation.isFocused()) navigate('Main', 'DashboardScreen')
  }

  return {
    email,
    isVerified,
    canChange: Boolean(owner) && !isVerified,
    isIO,
    sheetRef,
    handleChange: () => sheetRef.current?.present(),
    handleResend,
  }
}
