/*
 * Holds the 16-unit icons by name, built once at load with a single pen. An icon is made of up to
 * three layers, painted in the order soft, line, solid. None of them sets a colour, so an icon
 * takes the tint or the theme's text colour where it is shown.
 */
import { circle } from '../paths'
import { iconPen } from './icon'

/**
 * The stroke spreads 0.75 to either side of a path, so circle(8, 8, 6) covers 1.25 to 14.75 of the
 * 16 units.
 */
const icon = iconPen(16, 1.5)

/**
 * Shaded icons give their shape twice, as soft for the faint fill and as line for the outline, so
 * edit both together. The solid layer uses the even-odd rule, which cuts a hole where two shapes
 * overlap. In the logo they stay apart: the circle spans 4.8 to 11.2, inside the inner edges at 3
 * and 13.
 */
export const icons16 = {
  arrowAngle: icon({ line: 'M4.5 11.5l7-7M6 4.5h5.5V10' }),
  arrowDown: icon({ line: 'M4 6.25l4 4 4-4' }),
  arrowRight: icon({ line: 'M6.25 4l4 4-4 4' }),
  arrowUp: icon({ line: 'M4 9.75l4-4 4 4' }),
  check: icon({ line: 'M3.25 8.5l3.25 3.25 6.25-7' }),
  clock: icon({ soft: circle(8, 8, 6), line: `${circle(8, 8, 6)}M8 4.75V8l2.25 1.5` }),
  close: icon({ line: 'M4 4l8 8M12 4l-8 8' }),
  delete: icon({
    soft: 'M4 4.5h8l-.6 7.7a1.5 1.5 0 0 1-1.5 1.3H6.1a1.5 1.5 0 0 1-1.5-1.3Z',
    line: 'M2.75 4.5h10.5M6 4.5V3.25a.75.75 0 0 1 .75-.75h2.5a.75.75 0 0 1 .75.75V4.5M4 4.5l.6 7.7a1.5 1.5 0 0 0 1.5 1.3h3.8a1.5 1.5 0 0 0 1.5-1.3L12 4.5',
  }),
  document: icon({
    soft: 'M4.5 2h4.25L12.5 5.75v6.75a1.5 1.5 0 0 1-1.5 1.5H5a1.5 1.5 0 0 1-1.5-1.5v-9A1.5 1.5 0 0 1 5 2Z',
    line: 'M8.75 2H5a1.5 1.5 0 0 0-1.5 1.5v9A1.5 1.5 0 0 0 5 14h6a1.5 1.5 0 0 0 1.5-1.5V5.75ZM8.75 2v3.75h3.75M6 8.75h4M6 11.25h2.5',
  }),
  info: icon({
    soft: circle(8, 8, 6),
    line: `${circle(8, 8, 6)}M8 7.75V11`,
    solid: circle(8, 5.25, 0.95),
  }),
  logo: icon({
    solid: `M3 2.5V8a5 5 0 0 0 10 0a1.25 1.25 0 0 1 2.5 0a7.5 7.5 0 0 1-15 0V2.5a1.25 1.25 0 0 1 2.5 0Z${circle(8, 7.2, 3.2)}`,
  }),
  minus: icon({ line: 'M3.25 8h9.5' }),
  pieChart: icon({
    soft: 'M7 3a5.75 5.75 0 1 0 6 6H7Z',
    line: 'M7 3a5.75 5.75 0 1 0 6 6H7Z',
    solid: 'M9 1.5A5.75 5.75 0 0 1 14.5 7H9.5A.5.5 0 0 1 9 6.5Z',
  }),
  plus: icon({ line: 'M8 3.25v9.5M3.25 8h9.5' }),
  question: icon({
    soft: circle(8, 8, 6),
    line: `${circle(8, 8, 6)}M6.4 6.6a1.6 1.6 0 1 1 2.5 1.3c-.6.4-.9.7-.9 1.2`,
    solid: circle(8, 11.1, 0.9),
  }),
  steps: icon({
    soft: 'M2.25 13.25V10h3.75V6.75h3.75V3.5h4v9.75Z',
    line: 'M2.25 13.25V10h3.75V6.75h3.75V3.5h4',
  }),
  time: icon({ line: circle(8, 8, 6), solid: 'M8 4.25A3.75 3.75 0 0 1 11.75 8H8.5a.5.5 0 0 1-.5-.5Z' }),
}
