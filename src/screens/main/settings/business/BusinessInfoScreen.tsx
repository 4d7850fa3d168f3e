/*
 * Shows a company's address, name, number, types and LEI as plain fields, with a support link
 * below and pull to refresh. Data and refresh both come from `useBusinessInfoScreen`.
 */
import { InfoField } from '@/components'
import { getAddressString } from '@/services'
import { SupportLink } from '../../SupportLink'
import { SettingsPage } from '../SettingsPage'
import { useBusinessInfoScreen } from './useBusinessInfoScreen'

/**
 * The line breaks at the end of the first part leave an empty line between the two paragraphs.
 */
const leiHelp = {
  title: 'Legal entity identifiers (LEIs)',
  content:
    'The legal entity identifier is a unique global identifier of legal entities in financial transactions. Every company that buys and sells securities on financial markets must have one.\n\n' +
    'If your company has none, Brimvale provides one free of charge for the first year of your investment.',
}

export const BusinessInfoScreen = () => {
  // The company may be absent, so its fields are read with `?.` and then get `undefined` as
  // content. Several business types are joined with commas.
  const { company, countries, companyAddress, isRefreshFetching, handleRefresh } = useBusinessInfoScreen()
  return (
    <SettingsPage isRefreshing={isRefreshFetching} onRefresh={handleRefresh}>
      <InfoField label="Registered office address">{getAddressString(companyAddress, countries)}</InfoField>
      <InfoField label="Company name">{company?.name}</InfoField>
      <InfoField label="Company number">{company?.uk_number}</InfoField>
      <InfoField label="Type of business">
        {company?.business_types?.map(({ title }) => title).join(', ')}
      </InfoField>
      <InfoField label="LEI number" help={leiHelp}>
        {company?.lei_number}
      </InfoField>
      <SupportLink />
    </SettingsPage>
  )
}
