export { usePhoneCodeIO } from './usePhoneCodeIO'
export { useSetupEmailIO } from './useSetupEmailIO'
export { useSetupLinkIO } from './useSetupLinkIO'
