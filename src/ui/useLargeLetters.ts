import { useWindowDimensions } from 'react-native'

/** The font scale up to which pages hold as they are drawn. */
const ordinary = 1.3

/** Whether the client has set letters so large that what stands side by side may need more room. */
export const useLargeLetters = () => useWindowDimensions().fontScale > ordinary
