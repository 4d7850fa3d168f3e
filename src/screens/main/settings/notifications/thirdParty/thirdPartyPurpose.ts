/**
 * Shared by the settings row and the screen it describes.
 */
export const thirdPartyPurpose =
  'Additional third party email to receive trade notifications on your accounts'
