/*
 * Looks up postcodes and addresses in one small table. The public route completes the beginning of
 * a postcode, the other lists the addresses of a whole one. Both compare compacted text, while
 * completions are given with the spacing of the table.
 */
import { z } from 'zod'
import type { Call } from '../http'
import { OUTSIDE_API, route } from '../http'

interface Place {
  street: string
  town: string
  country: string
}

const PLACES: Record<string, Place> = {
  'SW1A 1AA': { street: 'Palace Road', town: 'LONDON', country: 'England' },
  'SW1A 2AA': { street: 'Minister Street', town: 'LONDON', country: 'England' },
  'SW1P 3JX': { street: 'Abbey Close', town: 'LONDON', country: 'England' },
  'ST1 1AA': { street: 'Potters Lane', town: 'STOKE-ON-TRENT', country: 'England' },
  'EH1 1YZ': { street: 'Castle Wynd', town: 'EDINBURGH', country: 'England' },
  'JE2 3AB': { street: 'Harbour View', town: 'ST HELIER', country: 'Jersey' },
}

/**
 * Both sides of a comparison must go through this: "sw1a 1" becomes SW1A1, which begins SW1A1AA
 * but not the key "SW1A 1AA".
 */
const compact = (text = '') => text.replace(/\s/g, '').toUpperCase()

/** The public lookup completes what was typed. What it doesn't know has no result. */
const complete = ({ params }: Call) => {
  const typed = compact(params.text)
  // Text that compacts to '' begins every key and so completes to the whole table.
  const found = Object.keys(PLACES).filter((postcode) => compact(postcode).startsWith(typed))
  return found.length ? { result: found } : {}
}

/** The platform's own lookup knows the addresses. It answers no body at all when there are none. */
const listAddresses = ({ params }: Call) => {
  // The empty array leaves place undefined when nothing matches, where destructuring undefined
  // would throw.
  const [, place] =
    Object.entries(PLACES).find(([postcode]) => compact(postcode) === compact(params.postcode)) ?? []
  if (!place) return new Response()
  const { street, town: post_town, country } = place
  // Made up from the street in two shapes: a house number alone on the first line, and a flat that
  // fills all three.
  return [
    { line_1: `1 ${street}`, line_2: '', line_3: '', post_town, country },
    { line_1: `2 ${street}`, line_2: '', line_3: '', post_town, country },
    { line_1: 'Flat 5', line_2: 'Beacon House', line_3: `3 ${street}`, post_town, country },
  ]
}

const FoundAddress = z.object({
  line_1: z.string(),
  line_2: z.string(),
  line_3: z.string(),
  post_town: z.string(),
  country: z.string(),
})

export const postcodeRoutes = [
  route('GET', '/postcodes-io/postcodes/:text/autocomplete', complete, {
    ...OUTSIDE_API,
    answer: z.object({ result: z.array(z.string()).optional() }),
  }),
  route('GET', '/ideal_postcodes/postcodes/:postcode/', listAddresses, { answer: z.array(FoundAddress) }),
]
