/*
 * Lays out the SIPP transfer application as one form page. State and handlers come from
 * `useTransferSIPPScreen`; the same `control` goes to each input, so they all write into one form.
 * Submitting runs `handleTransferSIPP`, which either sends the request or scrolls to the first
 * faulty field. That scrolling works by name: the `Anchor` names here have to match the `anchors`
 * map in the hook.
 */
import { Typography } from '@/theme'
import { Anchor, Heading, UnorderedTypography } from '@/ui'
import { Statements } from '../../declarations/Statements'
import { ErrorClearing } from '../form/ErrorClearing'
import { FormPage } from '../form/FormPage'
import { SignDate } from '../form/SignDate'
import { TextField } from '../form/TextField'
import { ProviderField } from '../providers/ProviderField'
import { AvailableTransferSection } from './AvailableTransferSection'
import { ClientInfoSection } from './ClientInfoSection'
import { ConfirmCheckbox } from './ConfirmCheckbox'
import { DeclarationSection } from './DeclarationSection'
import { DisclaimerSection } from './DisclaimerSection'
import { PlanNumberField } from './PlanNumberField'
import type { SIPPForm } from './sippForm'
import { TransferTypeField } from './TransferTypeField'
import { formName, useTransferSIPPScreen } from './useTransferSIPPScreen'

/**
 * Covers the five keys of `SIPPForm`. The type catches a misspelt key, but not a missing one: a
 * field added to the form has to be added here by hand.
 */
const clearedOnEdit: (keyof SIPPForm)[] = [
  'provider',
  'plan_number',
  'amount',
  'asset_transfer_type',
  'agree_to_terms',
]

/** The application to bring a whole pension over. */
export const TransferSIPPScreen = () => {
  // When `isMultipleSIPPProvidersEnabled` is false, the provider field isn't drawn and the form
  // keeps `provider: null`; the hook then takes the first offered provider by itself.
  const {
    headerTitle,
    isMultipleSIPPProvidersEnabled,
    control,
    clearErrors,
    providers,
    isBusy,
    isSent,
    handleTransferSIPP,
    handleSupport,
    handleDetails,
  } = useTransferSIPPScreen()
  // `formName` is also what the hook gives to `useAnchorProvider`, so page and hook have to share
  // the constant. The `provider` anchor exists only while there is a choice, which is why the hook
  // reports that fault differently without one.
  return (
    <FormPage
      name={formName}
      title={headerTitle}
      isBusy={isBusy}
      isSent={isSent}
      onSubmit={handleTransferSIPP}
    >
      <ErrorClearing fields={clearedOnEdit} control={control} clearErrors={clearErrors} />
      <Heading>Application to transfer existing pension to Brimvale</Heading>
      <AvailableTransferSection />
      <ClientInfoSection onSupport={handleSupport} />
      <Statements
        title={isMultipleSIPPProvidersEnabled ? 'Existing pension provider' : 'Transfer from Vanguard'}
      >
        {isMultipleSIPPProvidersEnabled && (
          <Anchor name="provider">
            <ProviderField
              control={control}
              name="provider"
              label="Existing pension provider"
              placeholder="Pension provider"
              providers={providers}
            />
          </Anchor>
        )}
        <Anchor name="planNumber">
          <PlanNumberField control={control} />
        </Anchor>
        <Anchor name="amount">
          <TextField
            control={control}
            name="amount"
            isMoney
            label="Amount to be transferred"
            hintText="Current pension value may change with markets"
          />
        </Anchor>
        <UnorderedTypography icon="info" size={14}>
          We only accept full pension transfers — partial transfers are not supported.
        </UnorderedTypography>
        <Anchor name="assetsType">
          <TransferTypeField control={control} onDetails={handleDetails} />
        </Anchor>
      </Statements>
      <DisclaimerSection />
      <DeclarationSection />
      <Statements>
        <SignDate />
        <Typography size={14}>This pension transfer form will be submitted electronically.</Typography>
        <Anchor name="agreeToTerms">
          <ConfirmCheckbox control={control} />
        </Anchor>
      </Statements>
    </FormPage>
  )
}
