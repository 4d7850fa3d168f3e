import { html } from 'hono/html'
import { findAccount } from '../find'
import type { Call } from '../http'
import { notFound, OUTSIDE_API, route } from '../http'
import { carryOut } from '../money/carryOut'
import { enableFactor } from '../profile/factors'
import { finishReports } from '../profile/reports'
import { raiseScope } from '../profile/sessions'
import { isEmailVerified, verifyEmail } from '../profile/verifiedEmail'
import { webPage } from '../webPage'
import type { Account, World } from '../world'

const NEEDS_SET_UP = '2fa_enable_needed'

/** The client last told to set up two-factor at sign-in, or one who will be. */
const toldToSetUp = ({ accounts, sessions }: World): Account | undefined => {
  const session = sessions.findLast(({ scope }) => scope === NEEDS_SET_UP)
  return session
    ? accounts.find(({ client }) => client.id === session.accountId)
    : accounts.find(({ profile }) => profile.mustSetUpFactor)
}

/** To each address that isn't verified yet, the newest client first. */
const verificationMails = ({ accounts }: World) =>
  accounts
    .filter((account) => !isEmailVerified(account))
    .toReversed()
    .map(({ client: { email } }) => {
      const link = `/verify-email/?email=${encodeURIComponent(email ?? '')}`
      return html`<p>Mail to ${email}: <a href="${link}">Verify email</a></p>`
    })

const carryOutForm = html`<form method="post" action="/carry-out/">
  <button class="aside">Carry out what waits</button>
</form>`

const showFrontPage = ({ world }: Call) => {
  const told = toldToSetUp(world)
  const mailed = world.accounts.filter(({ profile }) => profile.isSetUpMailed)
  const linkFor = ({ client }: Account) => `${world.appUrl}/two-factor-auth-setup/?token=setup-${client.id}`
  return webPage(
    'Brimvale',
    html`${
      told
        ? html`<p>Two-factor authentication of ${told.client.email}</p>
            <form method="post" action="/"><button>Finish two-factor set-up</button></form>`
        : html`<p>Nobody has to set up two-factor authentication.</p>`
    }
    ${mailed.map(
      (account) =>
        html`<p>Mail to ${account.client.email}: <a href="${linkFor(account)}">Set up two-factor</a></p>`,
    )}
    ${verificationMails(world)}
    <hr />
    <p>Orders, withdrawals and reports wait until you press this:</p>
    ${carryOutForm}`,
  )
}

/** A link counts for the address that it was sent to: none for one that has been changed since. */
const followVerification = ({ world, query }: Call) => {
  const email = query.get('email') ?? ''
  const account = findAccount(world, email)
  if (!account) return webPage('Brimvale', html`<p>${email} is nobody’s address any more.</p>`)
  verifyEmail(account)
  return webPage(
    'Brimvale',
    html`<p>${email} is verified. You can go back to the app. If it still asks, press “Refresh” there.</p>`,
  )
}

const finishSetUp = ({ world }: Call) => {
  const account = toldToSetUp(world)
  if (!account) throw notFound()
  enableFactor(account, 'SMS')
  for (const session of world.sessions) {
    if (session.accountId === account.client.id) raiseScope(session)
  }
  return webPage('Brimvale', html`<p>Two-factor authentication is on. You can go back to the app.</p>`)
}

/** For whoever tries the app: by itself nothing that waits ever comes to its end here. */
const carryOutAll = ({ world }: Call) => {
  for (const account of world.accounts) {
    carryOut(world, account)
    finishReports(account)
  }
  return webPage(
    'Brimvale',
    html`<p>Orders are carried out, money has arrived, reports are ready.</p>
      <p>Press “Refresh” in the app to see it.</p>
      ${carryOutForm}`,
  )
}

/** Paths of services, not of pages: a mistyped call must not get a page, which would look like a success. */
const SERVICES = /^(__control|content|help\/api|postcodes-io|identity|store|bank)\//

const showOwnPath = ({ params, query }: Call) => {
  if (SERVICES.test(params.path ?? '')) throw notFound()
  const path = `/${params.path}${query.size ? `?${query}` : ''}`
  return webPage('Brimvale', html`<p>${path}</p>`)
}

const showImpact = ({ params }: Call) =>
  webPage('Your impact', html`<p>What your money has done in ${params.year}.</p>`)

export const webSiteRoutes = [
  route('GET', '/', showFrontPage, OUTSIDE_API),
  route('POST', '/', finishSetUp, OUTSIDE_API),
  route('GET', '/verify-email/', followVerification, OUTSIDE_API),
  route('POST', '/carry-out/', carryOutAll, OUTSIDE_API),
  // Whoever opens the address of the answer anew.
  route('GET', '/carry-out/', showFrontPage, OUTSIDE_API),
  route('GET', '/impact/:year/', showImpact, OUTSIDE_API),
  route('GET', '/:path{.+}', showOwnPath, OUTSIDE_API),
]
