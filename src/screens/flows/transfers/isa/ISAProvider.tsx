/*
 * Asks for the present provider, picked from `providers`, and for the account or reference number.
 * Each field binds itself to the form through `control`, so this component holds no state and
 * passes no values up.
 */
import { useWatch } from 'react-hook-form'
import type { TransferProvider } from '@/api'
import { Anchor } from '@/ui'
import { Statements } from '../../declarations/Statements'
import { TextField } from '../form/TextField'
import { ProviderField } from '../providers/ProviderField'
import type { ISAFieldProps } from './isaForm'
import { otherProviderId } from './isaForm'

/** Where the ISA is now. */
export const ISAProvider = ({ control, providers }: ISAFieldProps & { providers: TransferProvider[] }) => {
  // Watched so that the extra name field comes and goes with the choice. Nothing here wipes a name
  // typed before the client switches back to a listed provider.
  const isOther = useWatch({ control, name: 'isa_provider_id' }) === otherProviderId
  return (
    <Statements>
      <ProviderField
        control={control}
        name="isa_provider_id"
        label="Existing ISA provider"
        placeholder="ISA provider"
        providers={providers}
      />
      {isOther && (
        <Anchor name="isa-provider-name">
          <TextField control={control} name="isa_provider_name" label="If other, please specify" />
        </Anchor>
      )}
      <TextField
        control={control}
        name="isa_account"
        label="ISA account or reference number"
        autoCorrect={false}
      />
    </Statements>
  )
}
