/*
 * Shows one fact as a card with its title and value, and holds the sheet that explains it. The
 * sheet is opened through a ref, so no state is kept here. Its content is plain text, except for
 * the ESG classification, which needs a link inside the text.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { BottomSheetHandle } from '../../../sheets/bottomSheet/createSheetControl'
import { HelperSheet } from '../../../sheets/info/HelperSheet'
import { useBrimvaleLinks } from '../../../sheets/links/useBrimvaleLinks'
import { Card } from '../../../ui/Card'
import { TextLink } from '../../../ui/TextLink'
import type { Property } from './useSecurityDetails'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    // As high as its neighbour.
    card: { flexGrow: 1 },
    content: { padding: grid * 3 },
    label: { color: colors.contentOnBackgroundMinor },
    value: { color: colors.contentOnBackgroundAdditional },
    overseas: { marginTop: margin },
  })

/** One fact of an ETF; a press explains it. */
export const SecurityPropertyCard = ({ properties }: { properties: Property }) => {
  const { title, value, description } = properties
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  const { handlePressOnSustainabilityLabels } = useBrimvaleLinks()

  // Passed to the sheet as a function, since a string can't hold the link. The note on overseas
  // products appears for each ESG class, also for one whose own text is empty.
  const drawEsgHelp = () => (
    <>
      <Typography size={14}>{description.text}</Typography>
      <Typography size={14} style={styles.overseas}>
        This product is based overseas and is not subject to UK sustainable investment{' '}
        <TextLink onPress={handlePressOnSustainabilityLabels}>labelling and disclosure requirements</TextLink>
      </Typography>
    </>
  )
  // The sheet is a sibling of the card and not its child, so it stays out of the card's padding
  // and press area.
  return (
    <>
      <Card onPress={() => sheetRef.current?.present()} style={styles.card} contentStyle={styles.content}>
        <Typography size={14} style={styles.label}>
          {title}
        </Typography>
        <Typography size={14} style={styles.value}>
          {value}
        </Typography>
      </Card>
      <HelperSheet
        ref={sheetRef}
        title={description.title}
        content={description.isEsg ? drawEsgHelp : description.text}
      />
    </>
  )
}
