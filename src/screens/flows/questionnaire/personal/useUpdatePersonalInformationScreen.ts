/*
 * Holds the message about changed details and sends it with the client's name and email. Each way
 * out of the screen is a flow report: 'next' after a successful sending, 'back' on cancel,
 * 'details' for a new address.
 */
import { useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { useAppSelector, useClientIO, useFlowReport } from '@/hooks'
import { getName, NotificationService } from '@/services'
import { getOwner } from '@/store'

export const useUpdatePersonalInformationScreen = () => {
  const scrollViewRef = useRef<ScrollView>(null)
  const report = useFlowReport('UpdatePersonalInformationScreen')
  const owner = useAppSelector(getOwner)
  const { isIO, sendMessageIO } = useClientIO()
  const [message, setMessage] = useState('')

  /** Sends the wanted changes to support, who make them. */
  const handleSave = async () => {
    const { error } = await sendMessageIO({ message, name: getName(owner), email: owner?.email ?? '' })
    // On an error the client stays here and the typed message is kept for another try.
    if (error) return
    NotificationService.showSuccess('Your changes have been saved')
    report('next')
  }

  return {
    isIO,
    scrollViewRef,
    message,
    setMessage,
    handleSave,
    handleFocus: () => scrollViewRef.current?.scrollToEnd({ animated: true }),
    handleCancel: () => report('back'),
    handleUpdateAddress: () => report('details'),
  }
}
