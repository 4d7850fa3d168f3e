import { Platform } from 'react-native'

/**
 * For `aria-busy`. Android says "busy" in place of the texts inside, and takes that back only where there is a label, and
 * only for a `false`: anything else would be called busy from then on.
 */
export const tellBusy = (isBusy: boolean | undefined, label: string | undefined) => {
  if (Platform.OS !== 'android') return isBusy
  return label === undefined ? undefined : Boolean(isBusy)
}
