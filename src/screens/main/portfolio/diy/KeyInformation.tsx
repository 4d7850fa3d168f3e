import { StyleSheet, View } from 'react-native'
import { ListItem } from '@/components'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Ticker } from '@/ui'

const styles = StyleSheet.create({ row: { marginHorizontal: -Metrics.margin } })

export const KeyInformation = () => {
  const { handleDIYKeyFeaturesDocument } = useBrimvaleLinks()
  return (
    <View>
      <Typography accessibilityRole="header" size={18} weight="semibold" lineHeight="small">
        Key information
      </Typography>
      <ListItem
        title="Key Features document"
        rightPart={<Ticker title="PDF" />}
        onPress={handleDIYKeyFeaturesDocument}
        style={styles.row}
      />
    </View>
  )
}
