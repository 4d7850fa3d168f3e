/*
 * Lets clients look after their account: password, avatar, messages, devices and company records.
 * Some handlers change the account in the world directly; those that keep nothing only hold the
 * body against a schema. The password reset is the one route marked open here, and it finds its
 * account by email.
 */
import { z } from 'zod'
import { Company, SignificantControl } from '../../src/api/records/client'
import { findAccount } from '../find'
import type { Call } from '../http'
import { invalid, notFound, Refusal, readBody, route } from '../http'
import { keepUpload } from '../uploads'

/** Sends no mail here, but lifts the block that wrong passwords led to. */
const resetPassword = ({ world, ...call }: Call) => {
  const { email } = readBody(call, z.object({ email: z.string() }))
  const account = findAccount(world, email.trim())
  // The password itself stays as it is. An unknown address gets the same empty answer as a known
  // one.
  if (account) account.profile.wrongPasswords = 0
}

const NewPassword = z.object({
  old_password: z.string(),
  new_password1: z.string().min(1),
  new_password2: z.string(),
})

/**
 * Checks everything before it changes anything, then drops the client's other sessions: with
 * sessions A and B, a change made in A keeps A and ends B. Sessions of other clients stay.
 */
const changePassword = ({ world, account, session, ...call }: Call) => {
  const passwords = readBody(call, NewPassword)
  if (passwords.old_password !== account.password) {
    throw new Refusal(400, { old_password: ['Your old password was entered incorrectly'] })
  }
  // Compared after the old password, so when both are wrong the old one is what the client hears
  // about.
  if (passwords.new_password1 !== passwords.new_password2) throw invalid('new_password2')
  account.password = passwords.new_password1
  // Whoever knew the old one is signed out.
  world.sessions = world.sessions.filter((each) => each === session || each.accountId !== session.accountId)
}

const changeAvatar = (call: Call) => {
  // Comes before the assignment, so that an upload that fails leaves the former avatar in place.
  const avatar = keepUpload(call, 'avatar')
  call.account.client.avatar = avatar
  return { avatar }
}

const Message = z.object({ email: z.email(), name: z.string(), message: z.string().min(1) })

const Device = z.object({
  registration_id: z.string(),
  cloud_message_type: z.string(),
})

const getCompany = ({ account }: Call) => {
  // Having no company is told as not found, since the answer's schema describes a company.
  if (!account.profile.company) throw notFound()
  return account.profile.company
}

export const accountCareRoutes = [
  route('POST', '/client/password/reset/', resetPassword, { open: true }),
  route('POST', '/client/password/change/', changePassword),
  // The mail lies on the platform's front page until the address is verified.
  route('PATCH', '/client/verification_email/', (call) => {
    // The address is only checked for its form: the call neither changes the client's email nor
    // marks it as verified.
    readBody(call, z.object({ email: z.email() }))
  }),
  route('PATCH', '/client/avatar/', changeAvatar, { answer: z.object({ avatar: z.string() }) }),
  route('POST', '/client/message/', (call) => {
    readBody(call, Message)
  }),
  route('POST', '/client/gcm/', (call) => {
    readBody(call, Device)
  }),
  route('GET', '/client/company/', getCompany, { answer: Company }),
  route('GET', '/client/significant_control/', ({ account }) => account.profile.significantControl, {
    answer: z.array(SignificantControl),
  }),
]
