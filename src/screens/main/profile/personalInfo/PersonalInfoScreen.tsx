/*
 * Lists the client's personal details, with ways to change the address and the phone.
 * `usePersonalInfo` decides which groups apply, and the screen follows its flags: the reference
 * and email are shown regardless, the rest by registration, finances or promo code. Pulling down
 * runs the hook's refresh.
 */
import { StyleSheet, View } from 'react-native'
import { EditPhone, InfoField } from '@/components'
import { is2FAEnabled } from '@/store'
import { Metrics } from '@/theme'
import { Content, CopyTypography, Layout, RefreshControl } from '@/ui'
import { ActionText } from '../../ActionText'
import { SupportLink } from '../../SupportLink'
import { PromocodeRow } from './PromocodeRow'
import { usePersonalInfo } from './usePersonalInfo'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: grid * 6 },
  reference: { marginRight: grid },
})

/** The details that Brimvale holds. */
export const PersonalInfoScreen = () => {
  // What the markup uses most is taken out by name, and the remaining texts, flags and handlers
  // stay together in `info`.
  const { client, owner, isRefreshing, handleRefresh, ...info } = usePersonalInfo()
  // GIFT and OTHER keep their explanation in the same field, `other_wealth_source`, so only the
  // label differs and at most one of the two rows appears. The phone can be edited here only with
  // 2FA enabled; otherwise it is plain text.
  return (
    <Layout safeBottom>
      <Content
        scrollable
        style={styles.page}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
      >
        <InfoField label="Client reference">
          {client.reference ? (
            <CopyTypography label="Client reference" copyValue={client.reference} style={styles.reference}>
              {client.reference}
            </CopyTypography>
          ) : null}
        </InfoField>
        {info.isRegistered && (
          <>
            <View>
              <InfoField label="Address">{info.address}</InfoField>
              <ActionText title="Edit address" onPress={info.handleEditAddress} />
            </View>
            <InfoField label="Full name">{info.fullName}</InfoField>
            {is2FAEnabled(client) ? (
              <EditPhone owner={owner} onEditPhone={info.handleEditPhone} />
            ) : (
              <InfoField label="Phone">{owner?.phone}</InfoField>
            )}
          </>
        )}
        <InfoField label="Email">{info.email}</InfoField>
        {info.hasFinances && (
          <>
            <InfoField label="Source of wealth">{info.wealthSource}</InfoField>
            {client.wealth_source === 'GIFT' && (
              <InfoField label="Gift origin">{client.other_wealth_source}</InfoField>
            )}
            {client.wealth_source === 'OTHER' && (
              <InfoField label="Other wealth source">{client.other_wealth_source}</InfoField>
            )}
            <InfoField label="Employment status">{info.employmentStatus}</InfoField>
          </>
        )}
        {info.hasPromocode && <PromocodeRow isApplied={info.isPromocodeApplied} />}
        {info.isRegistered && <SupportLink />}
      </Content>
    </Layout>
  )
}
