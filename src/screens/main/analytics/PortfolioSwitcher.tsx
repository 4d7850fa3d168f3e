import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getPortfolioTitle } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Heading, Icon, Placeholder, PlaceholderBlock, Touchable } from '@/ui'
import { allPortfolios } from './useAnalyticsChoice'

interface PortfolioSwitcherProps {
  /** Null for all portfolios. */
  portfolioId: number | null
  /** There is nothing to switch to. */
  isReadable: boolean
  isFetching: boolean
  onPress: () => void
}

const { grid, margin } = Metrics
const height = grid * 11

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    button: { alignSelf: 'flex-start', maxWidth: '100%' },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid * 2,
      minHeight: height,
      paddingHorizontal: margin,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: height / 2,
    },
    pressed: { backgroundColor: colors.minor },
    title: { flexShrink: 1 },
    placeholder: { width: grid * 50, height, borderRadius: height / 2 },
  })

export const PortfolioSwitcher = ({
  portfolioId,
  isReadable,
  isFetching,
  onPress,
}: PortfolioSwitcherProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackground } = useTheme().theme.colors
  const title = useAppSelector((state) =>
    portfolioId === null ? allPortfolios.name : getPortfolioTitle(state, portfolioId),
  )
  if (isReadable) return <Heading size={32}>{title}</Heading>
  return (
    <Placeholder
      fetching={isFetching}
      fetchingContent={() => <PlaceholderBlock style={styles.placeholder} />}
    >
      <Touchable
        accessibilityHint="Chooses another portfolio"
        onPress={onPress}
        style={styles.button}
        testID="portfolio-switcher"
      >
        {({ pressed }) => (
          <View style={[styles.pill, pressed && styles.pressed]}>
            <Typography size={24} weight="semibold" lineHeight="small" numberOfLines={1} style={styles.title}>
              {title}
            </Typography>
            <Icon size={16} source="arrowDown" tintColor={contentOnBackground} />
          </View>
        )}
      </Touchable>
    </Placeholder>
  )
}
