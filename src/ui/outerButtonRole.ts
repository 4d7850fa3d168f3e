import type { Role } from 'react-native'
import { Platform } from 'react-native'

/**
 * For a pressable that holds others: a browser allows no button element inside another. The blank changes
 * nothing for those who read the role; it only keeps the element from becoming a real button.
 */
export const outerButtonRole = (Platform.OS === 'web' ? 'button ' : 'button') as Role
