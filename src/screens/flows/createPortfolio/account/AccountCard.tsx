import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/ui'
import type { ChoiceProps } from '../Choice'
import { Choice, choicePadding } from '../Choice'

type AccountCardProps = ChoiceProps & {
  /** Lies on the card's corner: screen readers don't find a button inside a button. */
  help?: ReactNode
  onPress: () => void
}

const styles = StyleSheet.create({
  help: { position: 'absolute', top: choicePadding + 4, right: choicePadding },
})

export const AccountCard = ({ help, onPress, ...words }: AccountCardProps) => {
  return (
    <View>
      <Card onPress={onPress}>
        <Choice {...words} />
      </Card>
      {help && <View style={styles.help}>{help}</View>}
    </View>
  )
}
