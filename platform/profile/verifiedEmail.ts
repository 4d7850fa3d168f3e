import { findOwner } from '../find'
import type { Account } from '../world'

/** Whether the client has followed the link in their mail. */
export const isEmailVerified = ({ contacts, profile }: Account) =>
  findOwner({ contacts })?.email_verified ?? profile.isEmailVerified

export const verifyEmail = ({ contacts, profile }: Account) => {
  const owner = findOwner({ contacts })
  if (owner) owner.email_verified = true
  else profile.isEmailVerified = true
}
