import { useState } from 'react'

/** Which tab of a screen is the active one. */
export const useTabs = (startIndex = 0) => {
  const [activeTabIndex, setActiveTab] = useState(startIndex)
  return { activeTabIndex, setActiveTab }
}
