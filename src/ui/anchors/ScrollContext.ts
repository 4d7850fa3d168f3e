import type { RefObject } from 'react'
import { createContext } from 'react'
import type { ScrollView } from 'react-native'

/** The scroll view that a component stands in. */
export const ScrollContext = createContext<RefObject<ScrollView | null> | undefined>(undefined)
