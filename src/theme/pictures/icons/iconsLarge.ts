/*
 * Holds the icons from 32 to 104 units, one table for each size and one pen for each table. They
 * are built at load and carry no colour, so one set can serve both looks. Names are unique only
 * within a table: clock, for example, is drawn separately for 32 and for 64.
 */
import { box, circle } from '../paths'
import { iconPen } from './icon'

/**
 * The stroke grows more slowly than the canvas: 2 of 32 is a sixteenth, while 3.75 of 104 is about
 * a twenty-eighth. Path coordinates are in units of the pen's own size, so a path moved to another
 * pen has to be rescaled.
 */
const icon32 = iconPen(32, 2)
const icon48 = iconPen(48, 2.5)
const icon64 = iconPen(64, 3)
const icon80 = iconPen(80, 3.25)
const icon104 = iconPen(104, 3.75)

/**
 * The gift's soft layer shades the body and not the lid. It starts at 15.5, where the lid's box
 * ends: 10 + 5.5.
 */
export const icons32 = {
  clock: icon32({ soft: circle(16, 16, 12.5), line: `${circle(16, 16, 12.5)}M16 9v7l5 3` }),
  gift: icon32({
    soft: 'M6 15.5h20v9a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3Z',
    line: `${box(3.5, 10, 25, 5.5, 1.75)}M6 15.5v9a3 3 0 0 0 3 3h14a3 3 0 0 0 3-3v-9M16 10v17.5M16 10c-3.8 0-6.8-1.2-6.8-3.6 0-1.4 1.1-2.5 2.5-2.5C14.3 3.9 15.5 6.8 16 10c.5-3.2 1.7-6.1 4.3-6.1 1.4 0 2.5 1.1 2.5 2.5 0 2.4-3 3.6-6.8 3.6Z`,
  }),
  pound: icon32({
    soft: circle(16, 16, 12.5),
    line: `${circle(16, 16, 12.5)}M20 11.9c-.5-1.8-1.9-2.9-3.7-2.9-2.3 0-3.9 1.6-3.9 3.9 0 2.6 1.6 3.6 1.6 6 0 1.6-.7 3-2 4.1h8.3M11.5 16.75h6`,
  }),
}

/**
 * The soft cloth is closed with Z, but its outline is left open at the pole, because the pole's
 * own line already draws that edge.
 */
export const icons48 = {
  flag: icon48({
    soft: 'M12 8.5c4-2.2 8-2.2 12 0s8 2.2 12 0v18c-4 2.2-8 2.2-12 0s-8-2.2-12 0Z',
    line: 'M12 43V6M12 8.5c4-2.2 8-2.2 12 0s8 2.2 12 0v18c-4 2.2-8 2.2-12 0s-8-2.2-12 0M7.5 43h9',
  }),
}

/**
 * The soft layer need not match the outline: the face has a full shaded box under a frame of four
 * corners, and the fingerprint has lines alone. In warningCircle the bar ends at 35.5 + 1.5 = 37
 * with its round cap and the dot begins at 44 - 2.6 = 41.4, so the two stay apart.
 */
export const icons64 = {
  check: icon64({ soft: circle(32, 32, 26), line: `${circle(32, 32, 26)}M20.5 33l8 8 15.5-17` }),
  clock: icon64({
    soft: circle(32, 32, 26),
    line: `${circle(32, 32, 26)}M32 17v15l10 6.5M32 10.5v1.5M32 52v1.5M53.5 32H52M12 32h-1.5`,
  }),
  face: icon64({
    soft: box(8, 8, 48, 48, 12),
    line: 'M8 20v-2A10 10 0 0 1 18 8h2M44 8h2a10 10 0 0 1 10 10v2M56 44v2a10 10 0 0 1-10 10h-2M20 56h-2A10 10 0 0 1 8 46v-2M22 24v4.5M42 24v4.5M33 23.5v10a2 2 0 0 1-2 2h-1.5M23 42c2.4 2.7 5.4 4 9 4s6.6-1.3 9-4',
  }),
  fingerprint: icon64({
    line: 'M14 18.5C18.4 13 24.7 10 32 10s13.6 3 18 8.5M10.5 33c0-3.6.8-6.7 2.3-9.6M53.5 35c.1-4.3-.6-8-2.2-11.3M16 46.5c1.6-4.2 2-8.5 2-13.5 0-8 6-14.5 14-14.5S46 25 46 33c0 5.5-.4 10-1.6 14.5M24.5 52c1.6-5 2.3-10.5 2.3-19 0-3 2.3-5.5 5.2-5.5s5.2 2.5 5.2 5.5c0 8-.8 14.5-2.7 21M32 33c0 8.5-.7 14.5-2.6 21',
  }),
  pdf: icon64({
    soft: 'M18 7h19.5L51 20.5V52a5 5 0 0 1-5 5H18a5 5 0 0 1-5-5V12a5 5 0 0 1 5-5Z',
    line: 'M37 7H18a5 5 0 0 0-5 5v40a5 5 0 0 0 5 5h28a5 5 0 0 0 5-5V21ZM37 7v9a5 5 0 0 0 5 5h9M20 46V33h3a3.75 3.75 0 0 1 0 7.5h-3M30 33v13h1.5a4.75 4.75 0 0 0 4.75-4.75v-3.5A4.75 4.75 0 0 0 31.5 33ZM41 46V33h4.25M41 39.5h3.25',
  }),
  transferISA: icon64({
    soft: box(6, 24, 52, 30, 7),
    line: `${box(6, 24, 52, 30, 7)}M18 15C22 11 26.7 9 32 9s10 2 14 6M46.5 7v8h-8M17 33v12M33 34.5c-1-1.2-2.5-1.8-4.2-1.8-2.2 0-3.8 1.2-3.8 3 0 4.3 8.5 2 8.5 6.3 0 2-1.7 3.3-4.2 3.3-1.9 0-3.6-.7-4.8-2M39 45.3L43.5 33h1L49 45.3M40.6 41.2h6.8`,
  }),
  warningCircle: icon64({
    soft: circle(32, 32, 26),
    line: `${circle(32, 32, 26)}M32 18.5v17`,
    solid: circle(32, 44, 2.6),
  }),
}

/**
 * Centred on the 80-unit canvas: 22 + 36 / 2 = 40 across and 6 + 68 / 2 = 40 down. The three tfa
 * icons share it.
 */
const phone = box(22, 6, 36, 68, 8)
/**
 * Spans 29 to 51 around the phone's middle at 40. It starts with an absolute M and ends with Z, so
 * it can be joined to other path text; what follows it must begin with its own M.
 */
const shield = 'M40 25.5l11 3.8v8.2c0 7-4.4 12.2-11 15-6.6-2.8-11-8-11-15v-8.2Z'

/**
 * In the tfa icons only the shield is shaded, and the phone stays an outline. The signs on the
 * shield are centred near x 40 too, so moving the shield means moving them as well.
 */
export const icons80 = {
  business: icon80({
    soft: `${box(16, 10, 30, 60, 4)}`,
    line: `${box(16, 10, 30, 60, 4)}M46 32h14a4 4 0 0 1 4 4v34H46M8 70h64M25 22h3M34 22h3M25 33h3M34 33h3M25 44h3M34 44h3M27 70V58a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v12M54 43h3M54 54h3`,
  }),
  personal: icon80({
    soft: 'M12 68a28 28 0 0 1 56 0Z',
    line: `${circle(40, 24, 14)}M12 68a28 28 0 0 1 56 0ZM34 52.5l6 6.5 6-6.5`,
  }),
  tfa: icon80({ soft: shield, line: `${phone}M36 13h8M36 66.5h8${shield}M35 38.5l3.7 3.7 6.8-7.2` }),
  tfaDisable: icon80({ soft: shield, line: `${phone}M36 13h8M36 66.5h8${shield}M36 34.5l8 8M44 34.5l-8 8` }),
  tfaWarning: icon80({
    soft: shield,
    line: `${phone}M36 13h8M36 66.5h8${shield}M40 32.5v6.5`,
    solid: circle(40, 44.7, 2),
  }),
  question: icon80({
    soft: circle(40, 40, 32),
    line: `${circle(40, 40, 32)}M31.5 32.5a8.5 8.5 0 1 1 13 7.2c-3 2-4.5 3.7-4.5 6.8`,
    solid: circle(40, 55.5, 2.9),
  }),
}

/**
 * The slice of pieChart is pushed out of the pie: its corner, before rounding, is at (57, 47) and
 * the pie's is at (46, 58), 11 units apart each way. The extra line from that corner divides the
 * rest of the pie in two.
 */
export const icons104 = {
  openBanking: icon104({
    soft: `M10 38L40 19l30 19Z${box(58, 46, 36, 48, 8)}`,
    line: `M10 38L40 19l30 19ZM18 47v24M32 47v24M47 47v24M10 80h39${box(58, 46, 36, 48, 8)}M71 87h10M68.5 65.5l5.5 5.5 9.5-10.5M75 23.5h5a6 6 0 0 1 6 6v7.5M80.5 32l5.5 5.5 5.5-5.5`,
  }),
  pieChart: icon104({
    soft: 'M46 20a37 37 0 1 0 38 38H46Z',
    line: 'M46 20a37 37 0 1 0 38 38H46ZM46 58L20 84.5',
    solid: 'M57 10a37 37 0 0 1 37 37H60a3 3 0 0 1-3-3Z',
  }),
}
