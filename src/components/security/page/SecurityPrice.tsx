/*
 * Shows the price of one share in large type, with a caption beneath. `fetching` goes to the
 * `Placeholder`, which wraps the amount alone, so the caption is drawn whether or not the price is
 * loading.
 */
import { StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { PoundsWithPence } from '../../../ui/PoundsWithPence'
import { Placeholder } from '../../../ui/placeholder/Placeholder'
import { PlaceholderText } from '../../../ui/placeholder/PlaceholderText'

interface SecurityPriceProps {
  security?: Security
  /** How old the price is. */
  caption: string
  fetching: boolean
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ loading: { width: '50%' }, caption: { color: colors.contentOnBackgroundMinor } })

/** What one share of an ETF costs. */
export const SecurityPrice = ({ security, caption, fetching }: SecurityPriceProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The loading bar has the same size and line height as the amount, 32 and `small`. Change them
  // together, or the caption will move when the price arrives.
  return (
    <View>
      <Placeholder
        fetching={fetching}
        fetchingContent={() => <PlaceholderText size={32} lineHeight="small" style={styles.loading} />}
      >
        <PoundsWithPence amount={security?.share_price} size={32} weight="semibold" lineHeight="small" />
      </Placeholder>
      <Typography size={14} style={styles.caption}>
        {caption}
      </Typography>
    </View>
  )
}
