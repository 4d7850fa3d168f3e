import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Preset } from '@/api'
import { KeyFeaturesRow, ListItem } from '@/components'
import { Metrics, useTheme } from '@/theme'
import { Heading, Icon, MarkdownRenderer } from '@/ui'

const { margin } = Metrics

const styles = StyleSheet.create({ row: { marginHorizontal: -margin }, details: { marginBottom: margin } })

export const KeyInformation = ({ preset }: { preset: Preset | null }) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  const [isOpen, setOpen] = useState(false)
  return (
    <View>
      <Heading size={20}>Key information</Heading>
      <ListItem
        title="Portfolio details"
        accessibilityState={{ expanded: isOpen }}
        rightPart={
          <Icon size={24} source={isOpen ? 'arrowUp' : 'arrowDown'} tintColor={contentOnBackgroundMinor} />
        }
        isLast
        onPress={() => setOpen(!isOpen)}
        style={styles.row}
      />
      {isOpen && (
        <View style={styles.details}>
          <MarkdownRenderer>{preset?.description}</MarkdownRenderer>
        </View>
      )}
      <KeyFeaturesRow preset={preset} />
    </View>
  )
}
