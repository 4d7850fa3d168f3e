/*
 * Draws one service as a centred block of picture, title and text, with an optional price that
 * ends the text in another colour.
 */
import { StyleSheet, View } from 'react-native'
import type { PicturePath, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Picture } from '@/ui'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { alignItems: 'center', gap: grid * 2, marginTop: grid * 8 },
    picture: { width: grid * 20, height: grid * 20 },
    price: { color: colors.secondary },
  })

interface ServiceProps {
  picture: PicturePath
  title: string
  text: string
  /** Stands in colour at the end of the text. */
  price?: string
}

/** One of the ways to invest. */
export const Service = ({ picture, title, text, price }: ServiceProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The price is nested in the text's own Typography, so it wraps as part of the sentence. The
  // space before it is added here: a text ending in "for" with the price "FREE" reads "for FREE",
  // and the caller adds no space.
  return (
    <View style={styles.block}>
      <Picture source={picture} contentFit="contain" style={styles.picture} />
      <Typography size={24} lineHeight="small" align="center">
        {title}
      </Typography>
      <Typography align="center">
        {text}
        {price && <Typography style={styles.price}>{` ${price}`}</Typography>}
      </Typography>
    </View>
  )
}
