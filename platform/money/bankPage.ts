import { html } from 'hono/html'
import { z } from 'zod'
import type { Id } from '../../src/api/records/common'
import type { Call } from '../http'
import { notFound, OUTSIDE_API, readBody, route } from '../http'
import { webPage } from '../webPage'
import type { World } from '../world'
import { decideRequest, describeRequest } from './bankRequests'

/** Whoever holds the address may decide, as at a real bank after its own sign-in. */
export const findBankRequest = ({ accounts }: World, id: Id) => {
  for (const account of accounts) {
    const request = account.money.bankRequests.find((each) => each.id === id)
    if (request) return { account, request }
  }
  return null
}

const requestOf = ({ world, params }: Call) => {
  const found = findBankRequest(world, Number(params.id))
  if (!found || found.request.wish.kind !== params.kind) throw notFound()
  return found
}

const showPage = (call: Call) => {
  const { account, request } = requestOf(call)
  const { bank, purpose, amount } = describeRequest(account, request)
  const body = request.decision
    ? html`<p>This request has been completed</p>`
    : html`<p>${purpose}</p>
        ${amount === null ? '' : html`<p><strong>£${amount}</strong></p>`}
        <form method="post">
          <button name="decision" value="approve">Approve</button>
          <button name="decision" value="reject">Reject</button>
        </form>`
  return webPage(bank, body)
}

/** Back to the app, also when the same button is pressed twice. */
const decide = (call: Call) => {
  const { account, request } = requestOf(call)
  const { decision } = readBody(call, z.object({ decision: z.enum(['approve', 'reject']) }))
  decideRequest(call.world, account, request, { approve: decision === 'approve' })
  return new Response(null, { status: 303, headers: { Location: request.returnUri } })
}

export const bankPageRoutes = [
  route('GET', '/bank/:kind/:id/', showPage, OUTSIDE_API),
  route('POST', '/bank/:kind/:id/', decide, OUTSIDE_API),
]
