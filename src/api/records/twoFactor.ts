import { z } from 'zod'
import { Id } from './common'

export const SecondFactor = z.enum(['PUSH', 'SMS', 'RECOVERY_CODE'])
export type SecondFactor = z.infer<typeof SecondFactor>

export const AuthFactors = z.object({ second_auth_factors: z.array(SecondFactor).nullish() })
export type AuthFactors = z.infer<typeof AuthFactors>

/** Where the codes go. Empty when the client has no phone. */
export const TwoFactorDetails = z.object({ phone: z.string(), phone_verified: z.boolean() }).partial()
export type TwoFactorDetails = z.infer<typeof TwoFactorDetails>

/** What became of the push that this login waits for. */
export const PushStatus = z.object({
  /** "ALLOWED" or "DENIED" once it is decided; until then the platform's own word, or none. */
  state: z.string().optional(),
  /** Comes with the permission. */
  scope: z.string().optional(),
})
export type PushStatus = z.infer<typeof PushStatus>

export const TwoFactorSetup = z.object({ state: z.enum(['SMS_REQUIRED', 'ENABLED', 'DISABLED']) })
export type TwoFactorSetup = z.infer<typeof TwoFactorSetup>

export const Scope = z.object({ scope: z.string() })
export type Scope = z.infer<typeof Scope>

export const RecoveryPhrase = z.object({ id: Id, raw: z.string() })
export type RecoveryPhrase = z.infer<typeof RecoveryPhrase>

export const RecoveryLogin = RecoveryPhrase.extend({ scope: z.string().optional() })
export type RecoveryLogin = z.infer<typeof RecoveryLogin>
