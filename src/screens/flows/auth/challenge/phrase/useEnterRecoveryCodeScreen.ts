/*
 * Holds the typed phrase and sends it once per submit, tidied first: ' Red  Apple ' goes out as
 * 'red apple'. Typing clears the last error.
 */
import { useRef, useState } from 'react'
import type { TextInputSubmitEditingEvent } from 'react-native'
import type { ApiError } from '@/api'
import { use2FA, useAfterAbsence } from '@/hooks'
import { useCancelChallenge } from '../useCancelChallenge'
import { useCanGoBack } from '../useCanGoBack'

/** A keyboard ends a word with a blank, and a phrase copied from a note may bring its line breaks. */
const toPhrase = (text: string) => text.trim().replace(/\s+/g, ' ').toLowerCase()

export const useEnterRecoveryCodeScreen = () => {
  const { authWithRecoveryCode } = use2FA()
  const handleCancel = useCancelChallenge('EnterRecoveryCodeScreen')
  const hasBackButton = useCanGoBack()
  const [phrase, setPhrase] = useState('')
  useAfterAbsence(() => setPhrase(''))
  const [authError, setAuthError] = useState<ApiError | null>(null)
  const [isFetching, setIsFetching] = useState(false)
  // A ref changes at once, whereas isFetching changes with the next render, so a second submit in
  // between is stopped here.
  const isSending = useRef(false)

  const handleRecoveryCode = async ({ nativeEvent }: TextInputSubmitEditingEvent) => {
    if (isSending.current) return
    isSending.current = true
    setIsFetching(true)
    const { error } = await authWithRecoveryCode(toPhrase(nativeEvent.text ?? ''))
    setAuthError(error ?? null)
    // An unanswered request keeps the phrase for another try; any other outcome wipes it. Calling
    // handleChange here would wipe the error as well.
    if (!error?.meta?.isUnanswered) setPhrase('')
    setIsFetching(false)
    isSending.current = false
  }

  const handleChange = (text: string) => {
    setPhrase(text)
    setAuthError(null)
  }

  return { phrase, authError, isFetching, hasBackButton, handleChange, handleRecoveryCode, handleCancel }
}
