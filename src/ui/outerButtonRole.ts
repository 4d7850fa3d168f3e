import type { Role } from 'react-native'
import { Platform } from 'react-native'

/**
 * For a pressable that holds others: a browser allows no button element inside another. The space after "button" keeps
 * React Native from making a real button element; screen readers ignore it.
 */
export const outerButtonRole = (Platform.OS === 'web' ? 'button ' : 'button') as Role
