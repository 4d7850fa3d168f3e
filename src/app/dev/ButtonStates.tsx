import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import type { ButtonType } from '@/ui'
import { Button, Card, Link, ServiceTypeCard } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

const types: ButtonType[] = ['primary', 'secondary', 'outline', 'outlineOnColor', 'text']

const styles = StyleSheet.create({ surface: { padding: Metrics.grid * 2 } })

const wait = () => new Promise((resolve) => setTimeout(resolve, 1500))

export const ButtonStates = () => {
  const { primary } = useTheme().theme.colors
  return (
    <>
      {types.map((type) => (
        <Group key={type} title={`Button, ${type}`}>
          <View style={type === 'outlineOnColor' && [styles.surface, { backgroundColor: primary }]}>
            <Row>
              <Button type={type} title="Continue" onPress={wait} />
              <Button type={type} title="Small" size="small" onPress={wait} />
              <Button type={type} title="Disabled" size="small" disabled onPress={wait} />
              <Button type={type} title="Loading" size="small" loading onPress={wait} />
            </Row>
          </View>
        </Group>
      ))}
      <Group title="Button, block and with an icon">
        <Button title="Open an account with a rather long title" block onPress={wait} />
        <Row>
          <Button title="Copy link" icon="copy" type="outline" rounded onPress={wait} />
        </Row>
      </Group>
      <Group title="Link">
        <Link title="Terms and conditions" onPress={wait} />
      </Group>
      <Group title="Card">
        <Card onPress={wait} contentStyle={{ padding: Metrics.margin }}>
          <Typography weight="semibold">Global growth</Typography>
          <Row>
            <Button title="Inside the card" size="small" onPress={wait} />
          </Row>
        </Card>
        <ServiceTypeCard
          title="Do it yourself"
          description="Choose ETFs and their weights"
          icon="components.portfolioType.diy"
          onPress={wait}
        />
      </Group>
    </>
  )
}
