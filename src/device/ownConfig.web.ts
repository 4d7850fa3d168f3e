import Constants from 'expo-constants'

/** The config that the page was built with. */
export const ownConfig = Constants.expoConfig ?? undefined
