import { useFlowReport, useSendSmsIO, useSmsSend } from '@/hooks'

export const useSmsCode = (phone: string) => {
  const report = useFlowReport('SmsCodeScreen')
  const { action } = useSmsSend('auth')
  const { isFetching, error, sendSms } = useSendSmsIO(action)

  const handleSend = async () => {
    const refusal = await sendSms()
    if (!refusal) report('next', { phone })
  }

  return { isFetching, error, handleSend }
}
