/*
 * Shows ListItem, InfoField and InfoRow with fixed content, picked to vary what each is given:
 * parts on the left and right, a long subtitle, a disabled item, a missing value and a text that
 * needs a second line. There is no state, so the Toggle in the list stays as it is given.
 */
import { StyleSheet, View } from 'react-native'
import { InfoField, InfoRow, ListItem } from '@/components'
import { Metrics } from '@/theme'
import { EnabledTypography, Icon, Toggle } from '@/ui'
import { Group } from './Group'

/**
 * The list cancels the page's side padding to reach its edges, while the fields keep it and only
 * get a gap.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -Metrics.margin },
  fields: { gap: Metrics.margin },
})

/**
 * The disabled item gets this too, so it is the disabled prop and not a missing handler that is
 * tried there.
 */
const nothing = () => {}
const help = { title: 'National Insurance number', content: 'It stands on your payslip.' }

export const RowStates = () => (
  <>
    <Group title="ListItem">
      <View style={styles.wide}>
        <ListItem
          title="Statements"
          onPress={nothing}
          rightPart={<Icon size={24} source="arrowInCircle" />}
        />
        <ListItem
          title="AutoInvest"
          subtitle="Invests new cash by itself, after the target weights of your portfolio"
          verticalAlign="top"
          leftPart={<Icon size={24} source="document" />}
          rightPart={<Toggle accessibilityLabel="AutoInvest" toggled />}
        />
        <ListItem title="Solid line" border="solid" rightPart={<EnabledTypography enabled />} />
        <ListItem title="Disabled" subtitle="Takes no press" disabled onPress={nothing} />
        <ListItem title="Last" isLast onPress={nothing} />
      </View>
    </Group>
    <Group title="InfoField">
      <View style={styles.fields}>
        <InfoField label="National Insurance number" help={help}>
          QQ 12 34 56 C
        </InfoField>
        <InfoField label="Without a value" />
      </View>
    </Group>
    <Group title="InfoRow">
      <InfoRow label="Account holder">Anna Example-Longname, who needs a second line</InfoRow>
      <InfoRow label="Sort code">04-00-04</InfoRow>
    </Group>
  </>
)
