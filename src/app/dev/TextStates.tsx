/*
 * Draws the text components in groups, with fixed samples that put their variants side by side:
 * amounts with and without pence, below zero and at zero, a label enabled and not, a list line
 * with and without an icon. It keeps no state and reads only the marker's colour through
 * `useTheme`.
 */
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import {
  Badge,
  CopyTypography,
  EnabledTypography,
  MarkdownRenderer,
  Marker,
  Notice,
  PlaceholderBlock,
  PlaceholderText,
  PoundsWithPence,
  Ticker,
  Tooltip,
  UnorderedTypography,
} from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

/**
 * Sizes above 18 are drawn semibold: 12 to 18 come out regular, 20, 24 and 32 semibold. Each size
 * is also a React key, so none may appear twice.
 */
const sizes = [12, 14, 16, 18, 20, 24, 32]

/**
 * Gives its height both to the view around the tooltip and to the block placeholder.
 */
const styles = StyleSheet.create({ block: { height: Metrics.grid * 10 } })

/**
 * The lines aren't indented, since spaces at their start would be part of the Markdown, where four
 * of them can turn a line into code. The blank lines keep the heading, the paragraph and the two
 * lists apart.
 */
const markdown = `### What you own

Half of it is in **shares**, the rest in *bonds*.

- Low cost
- See the [documents](/key-features-documents/)

1. Open an account
2. Pay in`

export const TextStates = () => {
  const { colors } = useTheme().theme
  return (
    <>
      <Group title="Typography">
        {sizes.map((size) => (
          <Typography key={size} size={size} lineHeight="small" weight={size > 18 ? 'semibold' : 'regular'}>
            {`${size}: invest in ETFs`}
          </Typography>
        ))}
      </Group>
      <Group title="PoundsWithPence">
        <Row>
          <PoundsWithPence amount="1234.56" size={32} weight="semibold" />
          <PoundsWithPence amount="-0.5" size={20} />
          <PoundsWithPence amount="12" withPlus />
          <PoundsWithPence amount="0" />
        </Row>
      </Group>
      <Group title="Labels">
        <Row>
          <Badge text="Recommended" />
          <Ticker title="NLWD" />
          <Marker title="Shares" tintColor={colors.stock} />
          <EnabledTypography enabled />
          <EnabledTypography />
        </Row>
        <CopyTypography copyValue="BV-4471" label="Reference">
          BV-4471
        </CopyTypography>
        <UnorderedTypography>A line of a list that is long enough to need a second one</UnorderedTypography>
        <UnorderedTypography icon="check">A line with an icon</UnorderedTypography>
        <Notice icon="info" text="Your capital is at risk." />
      </Group>
      <Group title="MarkdownRenderer">
        <MarkdownRenderer>{markdown}</MarkdownRenderer>
      </Group>
      <Group title="Tooltip">
        <View style={styles.block}>
          <Tooltip>
            <Typography size={14}>Laid over what is below</Typography>
          </Tooltip>
        </View>
      </Group>
      <Group title="Placeholders">
        <PlaceholderText size={16} />
        <PlaceholderBlock style={styles.block} />
      </Group>
    </>
  )
}
