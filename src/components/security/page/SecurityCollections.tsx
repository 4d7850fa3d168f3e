/*
 * Tells which collections an ETF belongs to, as a caption over a wrapping row of chips. The store
 * supplies both facts that decide the output: the collections visible for `securityId`, and
 * whether the portfolio under `portfolioId` is managed. With no collections the caption goes too,
 * so the page has no line that leads to nothing.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getPortfolio, getSecurityVisibleCollections, isManaged } from '@/store'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { CollectionLabel } from '../card/CollectionLabel'

interface SecurityCollectionsProps {
  securityId: number
  /** Where the ETF is held. In a managed portfolio nothing shows, as the client doesn't pick its ETFs. */
  portfolioId?: number
  /** Without it the chips take no press. */
  onOpenCollection?: (collectionId: number) => void
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    caption: { color: colors.contentOnBackgroundAdditional },
    chips: { flexDirection: 'row', flexWrap: 'wrap' },
  })

export const SecurityCollections = ({
  securityId,
  portfolioId,
  onOpenCollection,
}: SecurityCollectionsProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const collections = useAppSelector((state) => getSecurityVisibleCollections(state, securityId))
  const isInManaged = useAppSelector((state) => isManaged(getPortfolio(state, portfolioId)))
  // This return has to stay below the selectors, as React needs the same hooks in the same order
  // on each render.
  if (isInManaged || collections.length === 0) return null
  // A chip's press handler is built only when `onOpenCollection` is given; otherwise the chip
  // receives `undefined`.
  return (
    <View>
      <Typography size={14} style={styles.caption}>
        This ETF is in collections:
      </Typography>
      <View style={styles.chips}>
        {collections.map((collection, index) => (
          <CollectionLabel
            key={collection.id}
            collection={collection}
            index={index}
            length={collections.length}
            onOpenCollection={onOpenCollection && (() => onOpenCollection(collection.id))}
          />
        ))}
      </View>
    </View>
  )
}
