import { z } from 'zod'
import { Allowance, Client, Contact, LoginRequest } from '../../src/api/records/client'
import { NotificationPanel, Options } from '../../src/api/records/content'
import { ClientBankAccount, PendingOrder } from '../../src/api/records/money'
import { Portfolio } from '../../src/api/records/portfolio'
import { Security } from '../../src/api/records/securities'
import { CalendarDay } from '../money/input'

const Flags = z.record(z.string(), z.boolean())

// Unknown keys are refused: with a misspelt one that is ignored, a test would prove nothing.

export const Reset = z.strictObject({
  today: CalendarDay.optional(),
  etfs: z.int().min(0).optional(),
  transactions: z.int().min(0).optional(),
})

const Delay = z.number().min(0)

/** How a test makes the platform answer some requests differently. */
export const Rule = z
  .strictObject({
    /** Of the API, or from the root ('/content/...'); '*' is one segment, '**' any rest. */
    path: z.string().min(1),
    method: z.string().optional(),
    query: z.record(z.string(), z.string()).optional(),
    /** How many calls it answers; 1, or as many as there are delays, when absent. */
    times: z.int().min(1).optional(),
    /** Absent: the normal answer. 0: the connection breaks. */
    status: z.union([z.literal(0), z.int().min(200).max(599)]).optional(),
    body: z.unknown().optional(),
    /** In place of `body`: sent as it is, such as a proxy's page, or nothing at all. */
    text: z.string().optional(),
    headers: z.record(z.string(), z.string()).optional(),
    /** Milliseconds, or until `release`; a list has one for each call. The effect is taken at once all the same. */
    delay: z.union([Delay, z.array(Delay).min(1)]).optional(),
    /** With a `status`: the call has its effect all the same. */
    carryOut: z.boolean().optional(),
  })
  .refine(({ body, text, status }) => (body === undefined && text === undefined) || status !== undefined, {
    path: ['body'],
    message: 'needs a status',
  })
export type Rule = z.infer<typeof Rule>

export const PlatformState = z
  .strictObject({
    flags: Flags,
    options: Options.partial().strict(),
    securities: z.record(z.string(), Security.partial().strict()),
    is_holiday: z.boolean(),
    lowest_build: z.int(),
  })
  .partial()

const Outcome = z.enum(['pass', 'fail', 'never'])

export const ClientState = z
  .strictObject({
    client: Client.partial().strict(),
    owner: Contact.partial().strict(),
    flags: Flags,
    hints: Flags,
    allowances: z
      .strictObject({ isa: Allowance.partial().strict(), sipp: Allowance.partial().strict() })
      .partial(),
    portfolios: z.record(z.string(), Portfolio.partial().strict()),
    orders: z.record(z.string(), PendingOrder.nullable()),
    bank_accounts: z.record(z.string(), ClientBankAccount.partial().strict().nullable()),
    panels: z.record(z.string(), NotificationPanel.nullable()),
    /** In place of the seeded ones: codes of `ownPanels`, each shown as long as there is a reason for it. */
    own_panels: z.array(z.string()),
    checks: z.strictObject({ identity: Outcome, documents: Outcome, bank: Outcome }).partial(),
    photo_fault: z.string().nullable(),
    after_registration: z.enum(['APPROVED', 'COMPLETED']),
    second_auth_factors: z.array(z.string()).nullable(),
    login_scope: z.string().nullable(),
    push: z.enum(['WAITING', 'ALLOWED', 'DENIED']),
    login_request: LoginRequest.nullable(),
  })
  .partial()
export type ClientState = z.infer<typeof ClientState>
