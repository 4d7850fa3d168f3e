import { useState } from 'react'

/** Tells whether something has changed out of the client's sight. */
export const useAnchorMonitoring = () => {
  const [isVisible, setIsVisible] = useState(false)
  const [unseenChange, setUnseenChange] = useState<number>()
  return {
    isMonitoringVisible: !isVisible && unseenChange !== undefined,
    /** For `onVisibilityChange` of the anchor: what changed before it left the view was seen. */
    setAnchorVisible: (visible: boolean) => {
      setIsVisible(visible)
      setUnseenChange(undefined)
    },
    /** Takes the time of the change, in ms; none when the change was taken back. */
    setAnchorContentUpdatedAt: (time?: number) => setUnseenChange(time),
  }
}
