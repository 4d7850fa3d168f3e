import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { AnalyticService } from '@/services'

/** Records an event whenever the screen comes to the front. */
export const useFocusEvent = (event: string, category?: string) => {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) AnalyticService.trackEvent(event, category ? { item_category: category } : undefined)
  }, [isFocused, event, category])
}
