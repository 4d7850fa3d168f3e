/*
 * Draws the name, email and current address from the store as plain text, not inputs, so a client
 * who spots a mistake is led to `onSupport` instead.
 */
import { InfoField } from '@/components'
import { useAppSelector } from '@/hooks'
import { getAddressString, getCurrentAddress, getFullName } from '@/services'
import { getCountries, getOwner } from '@/store'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'

/** Who applies, as the platform knows them. */
export const ClientDetails = ({ onSupport }: { onSupport: () => void }) => {
  // May be missing: the email is then blank and the address is sought in an empty list.
  const owner = useAppSelector(getOwner)
  const countries = useAppSelector(getCountries)
  return (
    <>
      <InfoField label="Name">{getFullName(owner)}</InfoField>
      <InfoField label="Email">{owner?.email}</InfoField>
      <InfoField label="Address">
        {getAddressString(getCurrentAddress(owner?.addresses ?? []), countries)}
      </InfoField>
      <Typography size={14}>
        If any of the details above are incorrect, <TextLink onPress={onSupport}>email us</TextLink>.
      </Typography>
    </>
  )
}
