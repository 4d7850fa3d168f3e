/*
 * Shows a description under a heading and, if it is long, a toggle between its beginning and the
 * whole. useSecurityDescription decides what is long and which text is visible; this component
 * renders that and takes care of the scroll position.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Anchor } from '../../../ui/anchors/Anchor'
import { useAnchorProvider } from '../../../ui/anchors/useAnchorProvider'
import { Heading } from '../../../ui/Heading'
import { Icon } from '../../../ui/Icon'
import { MarkdownRenderer } from '../../../ui/markdown/MarkdownRenderer'
import { Touchable } from '../../../ui/Touchable'
import { useSecurityDescription } from './useSecurityDescription'

type SecurityDescriptionProps = { description?: string | null; style?: StyleProp<ViewStyle> }

const { grid, headerHeight } = Metrics

/**
 * The start anchor lets touches through, because its padding reaches up over whatever stands above
 * the heading.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    start: { pointerEvents: 'none' },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: grid,
      minHeight: grid * 11,
    },
    toggleText: { color: colors.contentOnBackgroundAdditional },
  })

/** What an ETF invests in, the first lines of it at first. */
export const SecurityDescription = ({ description, style }: SecurityDescriptionProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  const { top } = useSafeAreaInsets()
  const { scrollToAnchor } = useAnchorProvider('security-description')
  const { isLongDescription, isTruncated, setTruncated, visibleDescription } =
    useSecurityDescription(description)
  // Stands below the hooks, which have to run in the same order on each render, also when the text
  // arrives later.
  if (!description) return null

  const handleToggle = () => {
    // Only on closing: the text above the toggle shrinks, and the reader would otherwise be left
    // somewhere below it.
    if (!isTruncated) scrollToAnchor({ name: 'start' })
    setTruncated(!isTruncated)
  }
  // The page's own header lies over whatever is scrolled to the top.
  const covered = headerHeight + top
  // The negative margin and the padding cancel out. With 100 covered, the anchor begins 100 higher
  // while the heading stays in place, so scrolling to the anchor leaves the heading just below the
  // header.
  return (
    <View style={style}>
      <Anchor name="start" style={[styles.start, { marginTop: -covered, paddingTop: covered }]}>
        <Heading>Details</Heading>
      </Anchor>
      <MarkdownRenderer>{visibleDescription}</MarkdownRenderer>
      {isLongDescription && (
        <Touchable onPress={handleToggle} style={styles.toggle}>
          <Typography size={14} lineHeight="small" style={styles.toggleText}>
            {isTruncated ? 'Show all' : 'Hide'}
          </Typography>
          <Icon
            size={16}
            source={isTruncated ? 'arrowDown' : 'arrowUp'}
            tintColor={contentOnBackgroundAdditional}
          />
        </Touchable>
      )}
    </View>
  )
}
