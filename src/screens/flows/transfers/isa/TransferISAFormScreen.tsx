/*
 * Lays out the whole ISA application, from the client's details to the final tick. The values, the
 * sending and the navigation come from `useTransferISAForm`; the sections get `control` and read
 * or write their own fields through it. Messages are cleared from two places: `ErrorClearing`
 * handles the fields listed below, and `TransferDetails` handles the one about its answers taken
 * together, which is why it is given `clearErrors` as well.
 */
import type { ScreenProps } from '@/services'
import { Anchor } from '@/ui'
import { Statements } from '../../declarations/Statements'
import { ErrorClearing } from '../form/ErrorClearing'
import { FormPage } from '../form/FormPage'
import { ClientInfoSection } from './ClientInfoSection'
import { ConfirmCheckbox } from './ConfirmCheckbox'
import { DeclarationSection } from './DeclarationSection'
import { PortfolioSection } from './destination/PortfolioSection'
import { TransferDetails } from './details/TransferDetails'
import { ISAProvider } from './ISAProvider'
import type { ISAForm } from './isaForm'
import { formName, useTransferISAForm } from './useTransferISAForm'

/** The fields whose message goes at the first edit. That of the tick box stays until the next Submit. */
const clearedOnEdit: (keyof ISAForm)[] = [
  'portfolio_id',
  'isa_provider_id',
  'isa_provider_name',
  'isa_account',
  'transfer_type',
  'previous_years_amount',
]

/** The application to bring an ISA over. */
export const TransferISAFormScreen = ({ route }: ScreenProps<'TransferISAFormScreen'>) => {
  // The route may come without params, and the hook then gets undefined for the portfolio.
  const {
    control,
    clearErrors,
    providers,
    isBusy,
    isSent,
    handleSaveTransferISA,
    handleBack,
    handleSupport,
  } = useTransferISAForm(route.params?.portfolioId)
  // The anchors are reached by name within the page called `formName`, so renaming one here means
  // renaming it wherever it is looked up. Submit stays closed while either `isBusy` or `isSent`
  // holds.
  return (
    <FormPage
      name={formName}
      title="Transfer an ISA"
      isBusy={isBusy}
      isSent={isSent}
      onSubmit={handleSaveTransferISA}
      onBack={handleBack}
    >
      <ErrorClearing fields={clearedOnEdit} control={control} clearErrors={clearErrors} />
      <ClientInfoSection onSupport={handleSupport} />
      <Anchor name="portfolio-id">
        <PortfolioSection control={control} />
      </Anchor>
      <Statements title="Your current ISA details">
        <Anchor name="isa-provider">
          <ISAProvider control={control} providers={providers} />
        </Anchor>
      </Statements>
      <TransferDetails control={control} clearErrors={clearErrors} />
      <DeclarationSection />
      <Anchor name="confirm">
        <ConfirmCheckbox control={control} />
      </Anchor>
    </FormPage>
  )
}
