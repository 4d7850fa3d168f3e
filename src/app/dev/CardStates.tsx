/*
 * Renders ManageTypeCard, HoldingCard, HoldingSecurityCard and Avatar with fixed props, one Group
 * for each, so that their variants can be compared. It holds no state: the theme's colours are
 * read on render and passed down, and presses end in a shared handler that does nothing. The
 * holding cards differ in which optional props they get, from a name alone to a long name with an
 * amount and both weights.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar, HoldingCard, HoldingSecurityCard, ManageTypeCard } from '@/components'
import { Metrics, Typography, useTheme } from '@/theme'
import { Group } from './Group'
import { Row } from './Row'

const styles = StyleSheet.create({
  list: { gap: Metrics.margin },
  card: { padding: Metrics.grid * 5 },
})

/**
 * Some cards get this handler and others get none, so that both cases stand next to each other.
 */
const press = () => {}

/** Portfolios, holdings and the client. */
export const CardStates = () => {
  const { colors } = useTheme().theme
  // The const assertion keeps the literal types, which lets colors[kind] be checked against the
  // theme's keys. Each string is also the React key, so it must not repeat.
  const kinds = ['diyPortfolio', 'managedPortfolio', 'cashPortfolio', 'selfSelectedPortfolio'] as const
  return (
    <>
      <Group title="ManageTypeCard">
        <View style={styles.list}>
          {kinds.map((kind) => (
            <ManageTypeCard key={kind} color={colors[kind]} onPress={press}>
              <Typography style={styles.card}>{kind}</Typography>
            </ManageTypeCard>
          ))}
        </View>
      </Group>
      <Group title="HoldingCard">
        <View style={styles.list}>
          <HoldingCard name="North America" actual={55.5} color={colors.stock} />
          <HoldingCard name="Without a weight" />
          <HoldingCard
            name="A company with a very long name"
            isEmptyLogoVisible
            amount="0.004"
            actual={12.5}
            target={14}
            color={colors.stock}
          />
          <HoldingCard name="In review" review actual={5} target={7.25} color={colors.bond} onPress={press} />
        </View>
      </Group>
      <Group title="HoldingSecurityCard">
        <HoldingSecurityCard title="World Equity" color={colors.stock} actual={12} target={15} />
        <HoldingSecurityCard
          title="An ETF with a very long title, in review"
          color={colors.bond}
          actual={12}
          target={15}
          review
          onPress={press}
        />
      </Group>
      <Group title="Avatar">
        <Row>
          <Avatar size="icon" />
          <Avatar label="Profile" onPress={press} />
          <Avatar size="big" />
        </Row>
      </Group>
    </>
  )
}
