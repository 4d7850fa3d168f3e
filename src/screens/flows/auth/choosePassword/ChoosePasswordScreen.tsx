/*
 * Takes the last details of a sign-up, a password and two consents, and submits them with the
 * address from the route. The hook keeps the form and the ticks, and the button follows its
 * canSubmit.
 */
import { StyleSheet, View } from 'react-native'
import { CheckboxField } from '@/fields'
import type { ScreenProps } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Heading, Layout, TextLink, Touchable } from '@/ui'
import { PasswordField } from './PasswordField'
import { useChoosePassword } from './useChoosePassword'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: margin },
  policy: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { minHeight: grid * 11, justifyContent: 'center' },
})

/**
 * The policy link stands beside the checkbox, not in its label, so opening the policy doesn't tick
 * the box. The inner text gives up its link role to leave one link for a screen reader.
 */
export const ChoosePasswordScreen = ({ route }: ScreenProps<'ChoosePasswordScreen'>) => {
  // canSubmit needs the policy tick, a known policy version and no request under way. The updates
  // tick is optional and is only sent along.
  const { isIO, control, canSubmit, submit, ...boxes } = useChoosePassword(route.params)
  const { handlePressOnPrivacyPolicy } = useBrimvaleLinks()
  return (
    <Layout keyboard>
      <Content scrollable keyboard style={styles.page}>
        <Heading size={32}>Choose a password</Heading>
        <PasswordField control={control} />
      </Content>
      <Footer type="paper">
        <View>
          <View style={styles.policy}>
            <CheckboxField
              label="I agree to Brimvale's"
              value={boxes.isAgreeWithPolicy}
              onValueChange={boxes.setIsAgreeWithPolicy}
            />
            <Touchable accessibilityRole="link" onPress={handlePressOnPrivacyPolicy} style={styles.link}>
              <TextLink accessibilityRole="none">{' privacy policy'}</TextLink>
            </Touchable>
          </View>
          <CheckboxField
            label="Receive Brimvale updates"
            value={boxes.isAgreeWithNotifications}
            onValueChange={boxes.setIsAgreeWithNotifications}
          />
        </View>
        <Button title="Save and Continue" block loading={isIO} disabled={!canSubmit} onPress={submit} />
      </Footer>
    </Layout>
  )
}
