import { html } from 'hono/html'
import { z } from 'zod'
import type { Id } from '../../src/api/records'
import type { Call } from '../http'
import { notFound, readBody, route } from '../http'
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

const STYLE = `
  body { font: 18px/1.5 system-ui, sans-serif; max-width: 26rem; margin: 3rem auto; padding: 0 1rem }
  button { font: inherit; width: 100%; min-height: 3rem; margin-top: 1rem; border-radius: .5rem;
    border: 1px solid #1d4d4f; background: #1d4d4f; color: #fff }
  button[value=reject] { background: none; color: inherit }`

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
  const page = html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${bank}</title>
        <style>${STYLE}</style>
      </head>
      <body><h1>${bank}</h1>${body}</body>
    </html>`
  return new Response(String(page), { headers: { 'Content-Type': 'text/html; charset=utf-8' } })
}

/** Back to the app, also when the same button is pressed twice. */
const decide = (call: Call) => {
  const { account, request } = requestOf(call)
  const { decision } = readBody(call, z.object({ decision: z.enum(['approve', 'reject']) }))
  decideRequest(call.world, account, request, { approve: decision === 'approve' })
  return new Response(null, { status: 303, headers: { Location: request.returnUri } })
}

export const bankPageRoutes = [
  route('GET', '/bank/:kind/:id/', showPage, { base: 'root', open: true }),
  route('POST', '/bank/:kind/:id/', decide, { base: 'root', open: true }),
]
