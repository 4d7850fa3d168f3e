/*
 * Wraps any fact in a chip that opens a sheet with a picture, a heading and a text. The children
 * are what the chip shows; the other props, except onOpen, fill the sheet.
 */
import type { ReactNode } from 'react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet } from '@/sheets'
import type { PicturePath } from '@/theme'
import { Metrics, Typography } from '@/theme'
import { Heading, Picture } from '@/ui'
import { FactChip } from './FactChip'

interface ExplainedFactProps {
  children: ReactNode
  heading: string
  picture: PicturePath
  explanation: string
  /** Called when the explanation opens. */
  onOpen: () => void
}

const { grid } = Metrics

/**
 * The title may shrink, so a long heading wraps beside the picture instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  explanation: { gap: grid * 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
  title: { flexShrink: 1 },
  picture: { width: 32, height: 32 },
})

/** A fact whose meaning opens with a press. */
export const ExplainedFact = ({ children, heading, picture, explanation, onOpen }: ExplainedFactProps) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // The sheet is opened first and the caller told afterwards. onOpen runs on every press, and
  // DIYCards uses it to record the click under the name of the fact.
  const handlePress = () => {
    sheetRef.current?.present()
    onOpen()
  }
  return (
    <>
      <FactChip onPress={handlePress}>{children}</FactChip>
      <HelperSheet
        ref={sheetRef}
        content={() => (
          <View style={styles.explanation}>
            <View style={styles.heading}>
              <Picture source={picture} style={styles.picture} />
              <Heading style={styles.title}>{heading}</Heading>
            </View>
            <Typography size={14}>{explanation}</Typography>
          </View>
        )}
      />
    </>
  )
}
