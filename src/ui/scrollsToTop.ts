import { Platform } from 'react-native'

/**
 * For all that scrolls as a page: whether a tap on an iPhone's status bar leads to its top. iOS 27 takes a tap on a header
 * of ours for one on the status bar: after "back" the page below would have lost its place. Until React Native mends that
 * (its issue 56061).
 */
export const scrollsToTop = Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) < 27
