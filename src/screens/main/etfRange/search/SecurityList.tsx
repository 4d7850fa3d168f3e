import type { ComponentProps, Ref } from 'react'
import type { FlatList, ListRenderItemInfo } from 'react-native'
import { Animated, StyleSheet } from 'react-native'
import type { Security } from '@/api'
import { Known, UniverseSecurityCard } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { longList, SpokenTypography, scrollsToTop } from '@/ui'
import { useDraftIds } from '../useDraftIds'

type ListProps = ComponentProps<typeof Animated.FlatList<Security>>

type SecurityListProps = Omit<ListProps, 'ref' | 'data' | 'renderItem'> & {
  ref?: Ref<FlatList<Security>>
  securities?: Security[]
  /** Whether an empty list means that there are none, and not that nobody knows yet. */
  isKnown: boolean
  itemCategory?: string
  event?: string
  showDraftPortfolio: boolean
  onSecurityPress: (securityId: number) => void
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: margin, marginBottom: grid * 3 },
    empty: {
      marginHorizontal: margin,
      marginTop: margin * 4,
      marginBottom: margin * 10,
      color: colors.contentOnBackgroundAdditional,
    },
  })

// A short list is drawn at once, a long one begins with one screen. A list always keeps its first rows drawn, so more
// of them would slow down each new answer.
const shortList = 25
const oneScreen = 8

const getItemKey = ({ id }: Security) => `security-${id}`

const NothingFound = () => (
  <SpokenTypography size={14} align="center" style={useStyleSheet(styleSheetCreator).empty}>
    {'No ETFs found.\nPlease try a different search and/or change ETF filters.'}
  </SpokenTypography>
)

/** In place of a range that isn't loaded: a spinner, or the offer to try again. */
const WholeRange = () => <Known needs={['securities']}>{null}</Known>

/** The cards of up to some thousand ETFs; only those near the screen are drawn. */
export const SecurityList = ({
  securities,
  isKnown,
  itemCategory,
  event,
  showDraftPortfolio,
  onSecurityPress,
  ...rest
}: SecurityListProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const draftIds = useDraftIds(showDraftPortfolio)
  const renderItem = ({ item }: ListRenderItemInfo<Security>) => (
    <UniverseSecurityCard
      security={item}
      itemCategory={itemCategory}
      event={event}
      added={draftIds.has(item.id)}
      onPress={onSecurityPress}
      style={styles.card}
    />
  )
  return (
    <Animated.FlatList
      data={securities}
      keyExtractor={getItemKey}
      renderItem={renderItem}
      ListEmptyComponent={isKnown ? NothingFound : WholeRange}
      initialNumToRender={(securities?.length ?? 0) > shortList ? oneScreen : shortList}
      maxToRenderPerBatch={oneScreen / 2}
      {...longList}
      scrollsToTop={scrollsToTop}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      {...rest}
    />
  )
}
