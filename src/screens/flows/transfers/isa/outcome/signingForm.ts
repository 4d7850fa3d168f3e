import { Platform } from 'react-native'
import type { ISATransferResult, TransferProvider } from '@/api'
import { Alert, browser } from '@/device'
import { wait } from '@/services'
import { findProvider } from '../../providers/providerRules'

const onPaper =
  'Your selected previous provider requires a physical signed form to initiate the ISA transfer. Please follow the link below to print, sign and scan your form.'
const onScreen =
  'Your selected previous provider requires an electronic signature to initiate the ISA transfer. Please follow the link below to electronically sign your transfer form.'

const texts: Partial<Record<string, string>> = {
  WET: onPaper,
  WET_PARTIAL: onPaper,
  Electronic: onScreen,
  DIGITAL_PARTIAL: onScreen,
}

type FromProvider = Pick<ISATransferResult, 'isa_provider_id'>

/** How the old provider wants its form signed, where that is known. */
export const getSignatureText = (
  transfer: FromProvider | undefined,
  providers: readonly TransferProvider[],
) => texts[findProvider(providers, transfer?.isa_provider_id)?.signature_type ?? '']

/** Milliseconds within which iOS refuses an address. After a page has opened, it answers only when that is closed. */
const refusalTime = 500

/**
 * Answers whether the page has opened, without waiting until it is closed. `forget` drops the transfer's address: on an
 * iPhone only as the client closes the page, since iOS may end the app while they print and scan the form.
 */
export const openSigningForm = (address: string, forget: () => void) => {
  const opening = browser.open(address, { staysOpen: true, onClosed: forget })
  return Platform.OS === 'ios' ? Promise.race([opening, wait(refusalTime).then(() => true)]) : opening
}

export const lostFormText =
  'Your previous provider may need a signed form to start this transfer, and we couldn’t load it. Please contact us to get your form.'

/** Offers support when the platform's answer was lost, because only that answer names the form to sign. */
export const offerSupport = (
  transfer: FromProvider,
  providers: readonly TransferProvider[],
  onContact: () => void,
) => {
  if (!getSignatureText(transfer, providers)) return
  Alert.alert('ISA Transfer Submitted', lostFormText, [
    { text: 'Close', style: 'cancel' },
    { text: 'Contact us', onPress: onContact },
  ])
}

/** Offers the form to sign to a client whom a link or a push has taken elsewhere before it opened. */
export const offerSigningForm = (
  transfer: ISATransferResult,
  providers: readonly TransferProvider[],
  forget: () => void,
) => {
  const address = transfer.jotform_link
  if (!address) return
  const handlePress = () => openSigningForm(address, forget)
  Alert.alert('Final Step Required', getSignatureText(transfer, providers), [
    { text: 'Go to final step', onPress: handlePress },
  ])
}
