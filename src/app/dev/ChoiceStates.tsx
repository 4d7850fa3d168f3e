/*
 * Shows the controls for choosing and switching, some with fixed props and some bound to state.
 * The bound ones share state on purpose: both live toggles follow one boolean, the two radio
 * fields one option, and Tabs, SegmentedControl and Pills one index. Using one control therefore
 * moves its partners, which shows that they follow their props. The bare checkboxes and radio
 * buttons get no handler and keep the state they are given.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Tabs, useTabs } from '@/components'
import { CheckboxField, RadioField } from '@/fields'
import { useTheme } from '@/theme'
import { Checkbox, PercentageBar, Pills, RadioButton, SegmentedControl, Spinner, Tab, Toggle } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

export const ChoiceStates = () => {
  const { primary } = useTheme().theme.colors
  // Three controls read and set this index, but only Pills has three entries. Its last one, Max,
  // sets 2, and then neither Tab is active, since their indexes are 0 and 1.
  const { activeTabIndex, setActiveTab } = useTabs(1)
  const [isOn, setIsOn] = useState(true)
  const [isTicked, setIsTicked] = useState(false)
  // Holds the initialValue of the chosen RadioField, so the start value must equal one of them for
  // a field to match; yes matches the first.
  const [option, setOption] = useState<string | null>('yes')
  // Both toggles call this, and the small one is given the negated value, so one is on whenever
  // the other is off.
  const toggle = () => setIsOn(!isOn)
  return (
    <>
      <Group title="Checkbox: off, on, disabled, error">
        <Row>
          <Checkbox />
          <Checkbox checked />
          <Checkbox disabled />
          <Checkbox disabled checked />
          <Checkbox isError />
        </Row>
      </Group>
      <Group title="RadioButton: the same">
        <Row>
          <RadioButton />
          <RadioButton checked />
          <RadioButton disabled />
          <RadioButton disabled checked />
          <RadioButton isError />
        </Row>
      </Group>
      <Group title="Toggle">
        <Row>
          <Toggle accessibilityLabel="AutoInvest" toggled={isOn} onToggle={toggle} />
          <Toggle accessibilityLabel="Small" size="small" color={primary} toggled={!isOn} onToggle={toggle} />
          <Toggle accessibilityLabel="Disabled" disabled />
        </Row>
      </Group>
      <Group title="CheckboxField, RadioField">
        <CheckboxField label="I have read the terms" value={isTicked} onValueChange={setIsTicked} />
        <CheckboxField label="Disabled" disabled />
        <RadioField label="Yes" initialValue="yes" value={option} onChangeText={setOption} />
        <RadioField label="No" initialValue="no" value={option} onChangeText={setOption} />
      </Group>
      <Group title="Tabs, SegmentedControl, Pills">
        <Row>
          <Tabs>
            {['Investment return', 'Dividends'].map((title, index) => (
              <Tab
                key={title}
                title={title}
                active={activeTabIndex === index}
                onPress={() => setActiveTab(index)}
              />
            ))}
          </Tabs>
        </Row>
        <SegmentedControl tabs={['Buy', 'Sell']} selectedTabIndex={activeTabIndex} selectTab={setActiveTab} />
        <Pills labels={['1W', '1M', 'Max']} selectedIndex={activeTabIndex} onPress={setActiveTab} />
      </Group>
      <Group title="PercentageBar, Spinner">
        <PercentageBar value={35} color={primary} />
        <PercentageBar value={0.2} color={primary} />
        <View>
          <Spinner />
        </View>
      </Group>
    </>
  )
}
