import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { PendingOrdersApi } from '@/api'
import { useAppSelector } from '@/hooks'
import { getBackgroundStatus } from '@/store'
import { isTradingWindowTime } from './tradingWindow'

/** Whether orders can be cancelled: on a holiday, always. Until the platform answers, no holiday is assumed. */
export const useCancelWindow = () => {
  const isFocused = useIsFocused()
  const isInBackground = useAppSelector(getBackgroundStatus)
  const [isHoliday, setIsHoliday] = useState(false)
  const [isTrading, setIsTrading] = useState(() => isTradingWindowTime(new Date()))

  // The client may have been away for hours, on another screen or in another app.
  useEffect(() => {
    if (!isFocused || isInBackground) return
    setIsTrading(isTradingWindowTime(new Date()))
    PendingOrdersApi.checkIsHoliday().then(({ ok, data }) => setIsHoliday(ok && data?.is_holiday === true))
  }, [isFocused, isInBackground])

  return { canCancelOrders: isHoliday || !isTrading, isHoliday }
}
