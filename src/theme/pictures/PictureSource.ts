import type { ReactElement } from 'react'

/** A picture that ships with the app, drawn from vectors. */
export type PictureSource = {
  width: number
  height: number
  /** The value of "currentColor" in the drawing when the caller gives no tint. By default, the text colour. */
  color?: string
  drawing: ReactElement
}

export const picture = (
  width: number,
  height: number,
  drawing: ReactElement,
  color?: string,
): PictureSource => ({ width, height, color, drawing })
