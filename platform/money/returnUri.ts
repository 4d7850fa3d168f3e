import { z } from 'zod'

/** An address of the app, of any scheme. */
export const ReturnUri = z.string().refine((address) => URL.canParse(address))
