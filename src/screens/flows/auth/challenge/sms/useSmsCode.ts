/*
 * Sends the code and moves on when nothing was refused, or when the refusal is unsent, which the
 * next screen learns through isCodeUnsent.
 */
import { unsent, useFlowReport, useSendSmsIO, useSmsSend } from '@/hooks'

export const useSmsCode = (phone: string) => {
  const report = useFlowReport('SmsCodeScreen')
  const { action } = useSmsSend('auth')
  const { isFetching, error, sendSms } = useSendSmsIO(action)

  const handleSend = async () => {
    const refusal = await sendSms()
    const isCodeUnsent = refusal === unsent
    if (!refusal || isCodeUnsent) report('next', { phone, isCodeUnsent })
  }

  return { isFetching, error, handleSend }
}
