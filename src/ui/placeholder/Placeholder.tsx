import type { ReactNode } from 'react'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type PlaceholderProps = {
  fetching: boolean
  /** Draws the grey shapes. */
  fetchingContent: () => ReactNode
  children?: ReactNode
}

const settleTime = 200 // ms

const styles = StyleSheet.create({
  hidden: { opacity: 0, width: 0, height: 0, overflow: 'hidden', pointerEvents: 'none' },
})

/** Grey shapes in place of what is still being fetched. Both stay mounted, so that the change is instant. */
export const Placeholder = ({ fetching, fetchingContent, children }: PlaceholderProps) => {
  const [isContentShown, setIsContentShown] = useState(!fetching)
  if (fetching && isContentShown) setIsContentShown(false)
  useEffect(() => {
    if (fetching) return
    const timer = setTimeout(() => setIsContentShown(true), settleTime)
    return () => clearTimeout(timer)
  }, [fetching])
  return (
    <>
      <View aria-hidden style={isContentShown && styles.hidden}>
        {fetchingContent()}
      </View>
      {/* Otherwise a phone has this view only while it hides the content, and takes that out of the window at its end. */}
      <View aria-hidden={!isContentShown} collapsable={false} style={!isContentShown && styles.hidden}>
        {children}
      </View>
    </>
  )
}
