/*
 * Serves two states from one route: a form for adding the address, or the saved address with its
 * date and a way to remove it. useThirdPartyNotificationScreen decides which one shows and holds
 * the form.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { formatDate, goBack } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, SmallPrint } from '@/ui'
import { ActionText } from '../../../ActionText'
import { ConfirmCheckbox, ThirdPartyEmailField } from './fields'
import { thirdPartyPurpose } from './thirdPartyPurpose'
import { useThirdPartyNotificationScreen } from './useThirdPartyNotificationScreen'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 4 } })

/** Takes the one further address that is told of trades, or shows it. */
export const ThirdPartyNotificationScreen = () => {
  // The fields join the form through control, which must be the one handleSave works with;
  // otherwise their values and rules would not reach it.
  const {
    isIO,
    client,
    isThirdPartyNotificationEnabled: isEnabled,
    control,
    handleSave,
    handleRemove,
  } = useThirdPartyNotificationScreen()
  // isEnabled has to switch the body, the footer and the header's wording together. While it is
  // true the fields aren't mounted and there is no button to add an address. The right-hand action
  // goes back in both states, as "Close" or "Cancel".
  return (
    <Layout keyboard customHeader>
      <Header
        title="Third party trade reporting"
        hasBackButton
        rightPartText={isEnabled ? 'Close' : 'Cancel'}
        onRightPartClick={goBack}
      />
      <Content scrollable style={styles.page}>
        <Typography size={14}>{thirdPartyPurpose}</Typography>
        {isEnabled ? (
          <>
            <View>
              <Typography size={18}>{client.third_party_notification_email}</Typography>
              <SmallPrint
                size={14}
              >{`Enabled ${formatDate(client.third_party_notification_email_enabled_date, 'dd MMM yyyy')}`}</SmallPrint>
            </View>
            <ActionText title="Remove this third party email" onPress={handleRemove} />
          </>
        ) : (
          <>
            <ThirdPartyEmailField control={control} />
            <ConfirmCheckbox control={control} />
          </>
        )}
      </Content>
      {!isEnabled && (
        <Footer>
          <Button title="Add third party email" block disabled={isIO} onPress={handleSave} />
        </Footer>
      )}
    </Layout>
  )
}
