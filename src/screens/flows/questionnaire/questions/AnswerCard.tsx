import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics, useTheme } from '@/theme'
import { Card, Touchable } from '@/ui'

interface AnswerCardProps {
  kind: 'radio' | 'checkbox'
  isChosen: boolean
  onPress: () => unknown
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const styles = StyleSheet.create({ content: { padding: Metrics.grid * 4, gap: Metrics.grid * 2 } })

export const AnswerCard = ({ kind, isChosen, onPress, style, children }: AnswerCardProps) => {
  const { secondarySurface45 } = useTheme().theme.colors
  return (
    <Touchable accessibilityRole={kind} accessibilityState={{ checked: isChosen }} onPress={onPress}>
      <Card
        hasShadow={!isChosen}
        borderColor={isChosen ? secondarySurface45 : undefined}
        contentStyle={[styles.content, style]}
      >
        {children}
      </Card>
    </Touchable>
  )
}
