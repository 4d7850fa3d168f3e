/**
 * Adds the screens of the client's personal details, none of which takes parameters or declares
 * flow events here.
 */
export {}

declare module '../routes' {
  interface EntitiesRoutes {
    PersonalInfoScreen: undefined
    AddressScreen: undefined
    UploadAvatarScreen: undefined
    ReferralScreen: undefined
    ChangePasswordScreen: undefined
    ClaimBonusScreen: undefined
    VerifyEmailScreen: undefined
  }
}
