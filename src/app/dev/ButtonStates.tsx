/*
 * Draws buttons, a link and cards in their different states on one page. Each button type gets a
 * group with the same four buttons, so five types give twenty; block, icon and card samples
 * follow. All of them share one press handler.
 */
import { StyleSheet, View } from 'react-native'
import { wait } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import type { ButtonType } from '@/ui'
import { Button, Card, Link, ServiceTypeCard } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

/**
 * The annotation rejects an unknown type, but doesn't notice when one is left out: a new
 * `ButtonType` has to be added here by hand to be shown.
 */
const types: ButtonType[] = ['primary', 'secondary', 'outline', 'outlineOnColor', 'text']

/**
 * Used only behind `outlineOnColor`, together with the primary colour. For the other types the
 * style is `false`, which React Native ignores.
 */
const styles = StyleSheet.create({ surface: { padding: Metrics.grid * 2 } })

/**
 * Hands back the result of `wait` instead of nothing, so a component that awaits its handler has
 * something to wait for.
 */
const press = () => wait(1500)

export const ButtonStates = () => {
  const { primary } = useTheme().theme.colors
  return (
    <>
      {types.map((type) => (
        <Group key={type} title={`Button, ${type}`}>
          <View style={type === 'outlineOnColor' && [styles.surface, { backgroundColor: primary }]}>
            <Row>
              <Button type={type} title="Continue" onPress={press} />
              <Button type={type} title="Small" size="small" onPress={press} />
              <Button type={type} title="Disabled" size="small" disabled onPress={press} />
              <Button type={type} title="Loading" size="small" loading onPress={press} />
            </Row>
          </View>
        </Group>
      ))}
      <Group title="Button, block and with an icon">
        <Button title="Open an account with a rather long title" block onPress={press} />
        <Row>
          <Button title="Copy link" icon="copy" type="outline" rounded onPress={press} />
        </Row>
      </Group>
      <Group title="Link">
        <Link title="Terms and conditions" onPress={press} />
      </Group>
      <Group title="Card">
        <Card onPress={press} contentStyle={{ padding: Metrics.margin }}>
          <Typography weight="semibold">Global growth</Typography>
          <Row>
            <Button title="Inside the card" size="small" onPress={press} />
          </Row>
        </Card>
        <ServiceTypeCard
          title="Do it yourself"
          description="Choose ETFs and their weights"
          icon="components.portfolioType.diy"
          onPress={press}
        />
      </Group>
    </>
  )
}
