import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { Animated, StyleSheet, View } from 'react-native'
import { iconStyles, Metrics, Typography } from '@/theme'
import { Picture, Touchable, useTimedValue } from '@/ui'

const { grid, margin } = Metrics

const collapsedLines = 4

const styles = StyleSheet.create({
  box: { paddingRight: grid * 6 },
  copy: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  arrow: { position: 'absolute', right: 0, bottom: 2 },
})

const getHeight = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height

/** The first lines of a text. An invisible copy of the whole tells whether there are more. */
export const CollectionDescription = ({ description }: { description: string }) => {
  const [isExpanded, setIsExpanded] = useState(false)
  const [shownHeight, setShownHeight] = useState(Number.POSITIVE_INFINITY)
  const [wholeHeight, setWholeHeight] = useState(0)
  const turn = useTimedValue(isExpanded ? 1 : 0, { duration: 250 })
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  const isArrowVisible = wholeHeight > shownHeight + 1

  const text = (
    <View>
      <Typography
        size={14}
        numberOfLines={isExpanded ? undefined : collapsedLines}
        onLayout={(event) => !isExpanded && setShownHeight(getHeight(event))}
      >
        {description}
      </Typography>
      <View aria-hidden onLayout={(event) => setWholeHeight(getHeight(event))} style={styles.copy}>
        <Typography size={14}>{description}</Typography>
      </View>
    </View>
  )
  if (!isArrowVisible) return <View style={styles.box}>{text}</View>
  return (
    <Touchable
      accessibilityState={{ expanded: isExpanded }}
      hitSlop={margin}
      onPress={() => setIsExpanded(!isExpanded)}
      style={styles.box}
    >
      {text}
      <Animated.View style={[styles.arrow, { transform: [{ rotate }] }]}>
        <Picture source="screens.flows.securityCollection.expandArrow" style={iconStyles.size16} />
      </Animated.View>
    </Touchable>
  )
}
