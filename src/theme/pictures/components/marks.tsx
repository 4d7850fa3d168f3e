/*
 * Draws the 16-unit marks for filters, sorting, input fields and search. The cross and the down
 * arrow are built once at load and shared between the groups, while marks with a theme colour are
 * made anew on each call.
 */
import type { Theme } from '../../ThemeContext'
import { iconPen } from '../icons/icon'
import { circle } from '../paths'

const icon = iconPen(16, 1.5)

const cross = icon({ line: 'M4.25 4.25l7.5 7.5M11.75 4.25l-7.5 7.5' })
const arrowDown = icon({ line: 'M4 6.25l4 4 4-4' })

export const filter = () => ({ cross, arrowDown })

export const sort = () => ({
  cross,
  arrowDown,
  asc: icon({ line: 'M4.25 13V3.5M2 5.75L4.25 3.5 6.5 5.75M9 12.25h5M9 8.5h3.5M9 4.75h2' }),
  desc: icon({ line: 'M4.25 3v9.5M2 10.25l2.25 2.25 2.25-2.25M9 3.75h5M9 7.5h3.5M9 11.25h2' }),
})

/**
 * The colour follows the spread so that the pen's undefined color does not replace it.
 */
export const inputField = ({ colors }: Theme) => ({
  clearText: {
    ...icon({ soft: circle(8, 8, 7), line: 'M5.75 5.75l4.5 4.5M10.25 5.75l-4.5 4.5' }),
    color: colors.contentOnBackgroundAdditional,
  },
  arrowDown,
})

/**
 * The handle starts at 10.5, just outside the lens, whose edge on the diagonal is at 7 + 4.75 ×
 * 0.707, about 10.36.
 */
export const search = ({ colors }: Theme) => ({
  cross,
  loupe: {
    ...icon({ soft: circle(7, 7, 4.75), line: `${circle(7, 7, 4.75)}M10.5 10.5L14 14` }),
    color: colors.contentOnBackgroundAdditional,
  },
})
