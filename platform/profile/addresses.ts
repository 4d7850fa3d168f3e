/*
 * Turns addresses as forms send them into the client's records, filling what was left out: an id
 * from the world, an empty second line, a duration in months. In a list, addresses with the same
 * current flag keep the order they were sent in.
 */
import { z } from 'zod'
import { ClientAddress } from '../../src/api/records/client'
import type { World } from '../world'

/**
 * Coerces, so "3" from a text field counts as 3, while -1 and 2.5 are refused.
 */
const Count = z.coerce.number().int().min(0)

/** As the forms send it: with the duration in months, or as years and months. */
export const SentAddress = z.object({
  id: z.number().int().nullish(),
  street: z.string().min(1),
  street2: z.string().nullish(),
  city: z.string(),
  postcode: z.string(),
  country: ClientAddress.shape.country,
  months_at_address: Count.nullish(),
  years: Count.or(z.literal('')).nullish(),
  months: Count.or(z.literal('')).nullish(),
  is_current: z.boolean().default(false),
})
type SentAddress = z.infer<typeof SentAddress>

/**
 * A given months_at_address wins, even 0. Otherwise 2 years and 3 months make 12 * 2 + 3 = 27, and
 * blank parts count as 0.
 */
export const toAddress = (world: World, { years, months, ...sent }: SentAddress): ClientAddress => ({
  ...sent,
  id: sent.id ?? world.nextId(),
  street2: sent.street2 ?? '',
  months_at_address: sent.months_at_address ?? 12 * Number(years ?? 0) + Number(months ?? 0),
})

/** The current one first. */
export const toAddresses = (world: World, sent: SentAddress[]): ClientAddress[] =>
  sent
    .map((address) => toAddress(world, address))
    .sort((first, second) => Number(second.is_current) - Number(first.is_current))
