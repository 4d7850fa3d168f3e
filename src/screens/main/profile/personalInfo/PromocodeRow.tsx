import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { InfoField } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { Metrics } from '@/theme'
import { ActionText } from '../../ActionText'
import { EnterPromocodeSheet } from '../promocode/EnterPromocodeSheet'

// The link lines up with the values of the other rows, although the area to press is taller.
const styles = StyleSheet.create({ link: { marginVertical: -Metrics.grid * 2.5 } })

export const PromocodeRow = ({ isApplied }: { isApplied: boolean }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  return (
    <>
      <InfoField label="Promo code">
        {isApplied ? (
          'Applied'
        ) : (
          <View style={styles.link}>
            <ActionText title="Enter a promo code" onPress={() => sheetRef.current?.present()} />
          </View>
        )}
      </InfoField>
      <EnterPromocodeSheet ref={sheetRef} />
    </>
  )
}
