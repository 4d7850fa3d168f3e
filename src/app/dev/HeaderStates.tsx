/*
 * Shows Header with different titles and side parts, and FadingHeader above a list that really
 * scrolls. In the fading case the hook links the two: the list's scroll events go to its handler,
 * and the opacity it returns goes to the header's background. Every plain header turns safeTop
 * off, as it sits inside a page and not at the top of the screen.
 */
import { StyleSheet, View } from 'react-native'
import { FadingHeader, Header, useFadingHeader } from '@/components'
import { Metrics, Typography, useTheme } from '@/theme'
import { Content } from '@/ui'
import { Group } from './Group'

const { grid, margin } = Metrics

/**
 * The negative margin cancels a parent's side padding of the same size, such as the one KitPage
 * gives its content. The layer takes the header out of the flow, so the content needs its large
 * top padding for the first row to start lower down.
 */
const styles = StyleSheet.create({
  // Headers reach from edge to edge.
  wide: { marginHorizontal: -margin },
  screen: { height: grid * 60, overflow: 'hidden' },
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { padding: margin, paddingTop: grid * 16, gap: margin },
})

const nothing = () => {}

/**
 * A small screen within the page: the fixed height gives the nine rows a frame to scroll in, and
 * the hidden overflow clips what leaves it. FadingHeader comes after Content so that it is drawn
 * on top.
 */
const Fading = () => {
  const { colors } = useTheme().theme
  const { handleScroll, headerTopOpacity } = useFadingHeader()
  return (
    <View style={[styles.wide, styles.screen, { backgroundColor: colors.minor }]}>
      <Content scrollable onScroll={handleScroll} style={styles.content} testID="fading-content">
        {Array.from({ length: 9 }, (_, row) => `Row ${row + 1}`).map((title) => (
          <Typography key={title}>{title}</Typography>
        ))}
      </Content>
      <FadingHeader
        title="World Equity"
        backgroundOpacity={headerTopOpacity}
        containerStyle={[styles.layer, { backgroundColor: colors.background }]}
        onLeftPartClick={nothing}
        rightPartText="Share"
        onRightPartClick={nothing}
      />
    </View>
  )
}

export const HeaderStates = () => {
  const { backgroundBlue } = useTheme().theme.colors
  return (
    <>
      <Group title="Header">
        <View style={styles.wide}>
          <Header title="Login" hasBackButton onLeftPartClick={nothing} safeTop={false} />
          <Header title="No buttons" safeTop={false} />
          <Header title="Country" titleAlign="center" rightPartText="Cancel" safeTop={false} />
          <Header
            title="A title that is longer than the bar is wide"
            titleAlign="center"
            hasBackButton
            onLeftPartClick={nothing}
            rightPartText="Cancel"
            safeTop={false}
          />
          <Header
            title="Filter"
            titleAlign="center"
            leftPartText="Reset"
            rightPartText="Close"
            safeTop={false}
          />
        </View>
        <View style={[styles.wide, { backgroundColor: backgroundBlue }]}>
          <Header
            type="color"
            title="On a colour"
            hasBackButton
            onLeftPartClick={nothing}
            rightPartText="Skip"
            safeTop={false}
          />
        </View>
      </Group>
      <Group title="FadingHeader">
        <Fading />
      </Group>
    </>
  )
}
