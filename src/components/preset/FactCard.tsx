import type { ReactNode } from 'react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { HelperSheet } from '../../sheets/info/HelperSheet'
import { Card } from '../../ui/Card'
import { Heading } from '../../ui/Heading'

interface FactCardProps {
  /** What the card reads. */
  fact: ReactNode
  heading: string
  underHeading?: ReactNode
  /** The explanation. */
  children: ReactNode
}

const { grid } = Metrics

const styles = StyleSheet.create({
  fact: { padding: grid * 3 },
  heading: { gap: grid, marginBottom: grid * 6 },
})

/** A few words that explain themselves when they are pressed. */
export const FactCard = ({ fact, heading, underHeading, children }: FactCardProps) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const content = () => (
    <>
      <View style={styles.heading}>
        <Heading>{heading}</Heading>
        {underHeading}
      </View>
      {children}
    </>
  )
  return (
    <>
      <Card onPress={() => sheetRef.current?.present()} contentStyle={styles.fact}>
        {fact}
      </Card>
      <HelperSheet ref={sheetRef} content={content} />
    </>
  )
}
