import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import type { PanelAction } from '../../src/api/records/content'
import { NotificationPanel } from '../../src/api/records/content'
import { addMonths, londonDay, todayOf } from '../days'
import type { Call } from '../http'
import { invalid, notFound, readBody, route } from '../http'
import { findPortfolio } from '../money/lookup'
import type { Account, World } from '../world'
import { isEmailVerified } from './verifiedEmail'

type Scope = NotificationPanel['scope']['type']

interface Texts {
  title: string
  body?: string
  image?: string
  /** Pressable parts of the body, by the name that stands for them there. */
  variables?: NonNullable<NotificationPanel['body']>['variables']
  action?: PanelAction
  portfolioId?: Id
}

const panel = (code: string, type: NotificationPanel['type'], texts: Texts): NotificationPanel => ({
  code,
  type,
  title: { content: texts.title },
  body: texts.body
    ? { content: texts.body, image: texts.image ?? null, variables: texts.variables ?? {} }
    : null,
  action: texts.action ?? null,
  disabled: false,
  scope: texts.portfolioId
    ? { type: 'PORTFOLIO', params: { portfolio_id: texts.portfolioId } }
    : { type: 'CLIENT', params: {} },
})

const opens = (link: string, params: PanelAction['params'] = {}): PanelAction => ({
  type: 'LINK',
  link,
  params,
})

const accountPanels = (account: Account) => {
  const { client, profile } = account
  const { isa_transfer_prefilled_data: prefill } = client
  return [
    ['NEW', 'NOT_COMPLETED'].includes(client.state) &&
      panel('setup-account', 'WARNING', {
        title: 'Finish setting up your account',
        body: 'A few details are missing before you can invest.',
        action: opens('dashboard.setup-account'),
      }),
    !isEmailVerified(account) &&
      panel('verify-email', 'WARNING', {
        title: 'Your email is not verified',
        // biome-ignore lint/suspicious/noTemplateCurlyInString: the app puts the variable in.
        body: 'Please ${verify} it',
        variables: { verify: { label: 'verify', ...opens('verify-email') } },
      }),
    profile.bonuses.length > 0 &&
      panel('claim-bonus', 'PROMO', {
        title: 'You have a bonus',
        body: 'Claim it and it is yours to invest.',
        action: opens('dashboard.claim-bonus'),
      }),
    'isa_account' in prefill &&
      prefill.isa_transfer === null &&
      panel('isa-transfer', 'ISA_TRANSFER_PANEL', {
        title: 'Your ISA transfer is ready to send',
        body: 'We have filled in what you told us.',
        action: opens('isa-transfer'),
      }),
  ]
}

const LAST_YEARS_CHECK_MONTHS = 12

/** Panels that only some clients get, and as long as there is a reason for them. */
const ownPanels = (world: World, account: Account) => {
  const { client, profile } = account
  const isFunded = (id: Id) => Boolean(findPortfolio(account, id)?.settings.first_topup)
  const confirmed = findPortfolio(account, 18)?.settings.data_confirmed
  const reviewDue = addMonths(todayOf(world), -LAST_YEARS_CHECK_MONTHS)
  const [impactPage] = Object.values(client.impact)
  const panels = [
    !isFunded(17) &&
      panel('add-funds', 'NOTICE', {
        title: 'Your portfolio waits for money',
        body: 'Add funds to Holiday to start investing.',
        action: opens('dashboard.portfolio.add-funds', { id: 17 }),
      }),
    (!confirmed || londonDay(confirmed) < reviewDue) &&
      panel('yearly-review', 'NOTICE', {
        title: 'Time for your yearly review',
        body: 'Tell us whether your answers are still right.',
        action: opens('yearly-review', { portfolio_id: 18 }),
      }),
    panel('stories', 'PROMO', {
      title: 'Make the most of your ISA',
      body: 'Two things to know before 5 April.',
      action: opens('dashboard.stories', { story_id: 1 }),
    }),
    impactPage &&
      panel('impact', 'PROMO', {
        title: 'Your year in numbers',
        body: 'See what your savings were part of.',
        image: `${world.origin}/assets/tiles/impact.svg`,
        action: { type: 'URL', link: impactPage, params: {} },
      }),
    panel('new-thing', 'NOTICE', {
      title: 'Something new',
      body: 'Update the app to see it.',
      action: opens('dashboard.new-thing'),
    }),
    client.tfa === 'DISABLED' &&
      panel('tfa-deadline', 'TFA_SETUP_DEADLINE', {
        title: 'Protect your account',
        body: 'Set up two-factor authentication soon: it will be required.',
        action: opens('dashboard.profile.login-settings.two-factor-auth-setup-start'),
      }),
  ]
  return panels.filter((each) => each && profile.ownPanels.includes(each.code))
}

const announcedTopups = ({ money }: Account) =>
  money.transactions
    .filter(({ type, record }) => type === 'topup' && record.state === 'RUNNING' && record.is_deletable)
    .map(({ record: { id, goal, credit } }) =>
      panel(`topup-${id}`, 'AWAITING', {
        title: 'Waiting for your bank transfer',
        body: `£${credit} is on its way to us.`,
        action: opens('dashboard.portfolio.add-funds.bank-transfer', {
          id: goal,
          credit,
          transaction_id: id,
        }),
        portfolioId: goal,
      }),
    )

/** The one portfolio whose page tells of its orders this way. */
const TELLING_PORTFOLIO = 14

const orderPanels = ({ money }: Account) =>
  money.orders.some(({ record }) => record.portfolio_id === TELLING_PORTFOLIO && record.state === 'SUBMITTED')
    ? [
        panel(`orders-${TELLING_PORTFOLIO}`, 'AWAITING', {
          title: 'An order is being carried out',
          portfolioId: TELLING_PORTFOLIO,
        }),
      ]
    : []

/** All panels that the client is to see now. */
const panelsOf = (world: World, account: Account): NotificationPanel[] => {
  const { overrides, closedPanels } = account.profile
  const worked = [
    ...accountPanels(account),
    ...ownPanels(world, account),
    ...announcedTopups(account),
    ...orderPanels(account),
  ].filter((each) => typeof each === 'object')
  const open = worked.filter(({ code }) => !closedPanels.includes(code))
  const byCode = Object.fromEntries(open.map((each) => [each.code, each]))
  return Object.values({ ...byCode, ...overrides.panels }).filter((each) => each !== null)
}

const SCOPES: Scope[] = ['CLIENT', 'PORTFOLIO']

const listPanels = ({ world, account, query }: Call) => {
  const scope = query.get('scope')
  const portfolioId = query.get('portfolio_id')
  if (scope && !SCOPES.some((each) => each === scope)) throw invalid('scope')
  return panelsOf(world, account).filter(
    (each) =>
      (!scope || each.scope.type === scope) &&
      (!portfolioId || each.scope.params.portfolio_id === Number(portfolioId)),
  )
}

const closePanel = (call: Call) => {
  const { money, profile } = call.account
  const code = call.params.code ?? ''
  if (code === 'transfers-from-nominess') {
    const { isa_transfer_id: id } = readBody(call, z.object({ isa_transfer_id: Id }))
    const panel = `${code} ${id}`
    if (profile.closedPanels.includes(panel)) return
    if (!money.isaTransfers.some(({ record }) => record.id === id)) throw notFound()
    money.isaTransfers = money.isaTransfers.filter(({ record }) => record.id !== id)
    profile.closedPanels.push(panel)
    return
  }
  if (code === 'onboarding-diy' || code === 'onboarding-managed') {
    for (const portfolio of money.portfolios) {
      const isDIY = portfolio.settings.manage_type === 'DIY'
      if (isDIY === (code === 'onboarding-diy')) portfolio.onboardingClosed = true
    }
  }
  if (!profile.closedPanels.includes(code)) profile.closedPanels.push(code)
  if (code in profile.overrides.panels) profile.overrides.panels[code] = null
}

export const panelRoutes = [
  route('GET', '/notifications/panels/', listPanels, { answer: z.array(NotificationPanel) }),
  route('POST', '/notifications/close-panel/:code/', closePanel),
]
