import { useRef, useState } from 'react'
import type { FieldErrors } from 'react-hook-form'
import { useFormState } from 'react-hook-form'
import type { ScrollView } from 'react-native'
import { Keyboard } from 'react-native'
import { useCheckedForm } from '@/fields'
import { useAppSelector, useClientIO, useFlowReport } from '@/hooks'
import { NotificationService, session } from '@/services'
import { getOwner } from '@/store'

export interface SupportForm {
  email: string
  name: string
  message: string
}

export const useSupport = () => {
  const scrollRef = useRef<ScrollView>(null)
  const owner = useAppSelector(getOwner)
  const { sendMessageIO } = useClientIO()
  const report = useFlowReport('SupportScreen')
  const { control, handleSubmit } = useCheckedForm<SupportForm>(
    {
      email: owner?.email ?? '',
      name: `${owner?.first_name ?? ''} ${owner?.last_name ?? ''}`,
      message: '',
    },
    {
      // Moving to the field would bring the keyboard back, which hides what is wrong.
      shouldFocusError: false,
    },
  )

  const { errors } = useFormState({ control })

  // iOS moves a field above the keyboard only if it has one line. This one ends the page, which scrolls there.
  const [isTypingMessage, setIsTypingMessage] = useState(false)
  const handleTyping = (isTyping: boolean) => {
    setIsTypingMessage(isTyping)
    if (isTyping && Keyboard.isVisible()) scrollRef.current?.scrollToEnd()
  }

  const sendMessage = async (fields: SupportForm) => {
    const isSignedOut = session.watch()
    const { error } = await sendMessageIO(fields)
    if (error || isSignedOut()) return
    NotificationService.showSuccess('Message successfully sent')
    report('next')
  }

  /** Scrolls to the message's field, which lies below the edge of a small phone. */
  const showMessage = ({ email, name, message }: FieldErrors<SupportForm>) => {
    if (message && !email && !name) scrollRef.current?.scrollToEnd()
  }

  const showErrors = (found: FieldErrors<SupportForm>) => {
    Keyboard.dismiss()
    showMessage(found)
  }

  return {
    scrollRef,
    control,
    isTypingMessage,
    handleTyping,
    /** The errors are drawn after the press and make the page longer, so it must scroll once more. */
    handleGrowth: () => showMessage(errors),
    handleSendMessage: () => handleSubmit(sendMessage, showErrors)(),
  }
}
