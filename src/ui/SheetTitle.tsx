import type { RefCallback } from 'react'
import { createContext, useContext } from 'react'
import type { Text } from 'react-native'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

/** Takes the titles of a sheet, the topmost first. */
export const SheetTitleContext = createContext<RefCallback<Text> | undefined>(undefined)

/** Tells what a sheet is about: when that opens, a phone's screen reader begins with the first such text. */
export const SheetTitle = (props: TypographyProps) => {
  const ref = useContext(SheetTitleContext)
  // Android gives the focus of a screen reader only to what is "accessible"; a text there isn't by itself.
  return <Typography {...(ref && props.children ? { ref, accessible: true } : {})} {...props} />
}
