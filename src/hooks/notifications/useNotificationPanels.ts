import type { NotificationPanel, PanelAction } from '@/api'
import type { RootState } from '@/store'
import {
  getAuthFactors,
  getClient,
  getClientPanels,
  getFeature,
  getPortfolioPanels,
  is2FAEnabled,
  isKnown,
  NavigationActions,
} from '@/store'
import type { IconName, PictureSource } from '@/theme'
import { TemplatePictures, useTheme } from '@/theme'
import { useAppDispatch } from '../io/useAppDispatch'
import { useAppSelector } from '../io/useAppSelector'
import { usePanelAction } from './usePanelAction'

export type PanelScope =
  { scope: 'CLIENT'; portfolioId?: never } | { scope: 'PORTFOLIO'; portfolioId: number }

/** A panel, ready to be drawn. */
export interface PanelView {
  code: string
  type: 'DEFAULT' | 'CARD' | 'PROMO' | 'ISA_TRANSFER_PANEL' | 'TFA_SETUP_DEADLINE' | 'NEW_RECOVERY_PHRASE'
  icon?: { name: IconName<24>; color?: string }
  title?: string
  description?: {
    content?: string
    /** An address, or one of the app's own. */
    image?: string | PictureSource | null
    /** The links, by the names that stand for them in the content. */
    variables?: Record<string, { label: string; onPress: () => void }>
  }
  disabled?: boolean
  onPress: () => void
}

const notices = ['WARNING', 'NOTICE', 'AWAITING']

/** A type that this version doesn't know stays as it is, and so comes into no list. */
const getKind = ({ type, action }: NotificationPanel) => {
  if (!notices.includes(type)) return type
  return action ? 'CARD' : 'DEFAULT'
}

const getIcon = ({ type, action }: NotificationPanel, primary: string): PanelView['icon'] => {
  if (action) return { name: 'attentionWhite' }
  if (type === 'AWAITING') return { name: 'clock', color: primary }
  return { name: type === 'WARNING' ? 'attentionOrange' : 'attentionGreen' }
}

const describe = ({ body }: NotificationPanel, run: (action: PanelAction) => void) => {
  if (!body) return undefined
  const links = Object.entries(body.variables ?? {}).map(
    ([name, link]) => [name, { label: link.label, onPress: () => run(link) }] as const,
  )
  return { content: body.content, image: body.image, variables: Object.fromEntries(links) }
}

/**
 * Whether the client should get a recovery phrase. Not while the factors aren't known: a new phrase would end the one
 * that the client has.
 */
const needsRecoveryPhrase = (state: RootState) =>
  getFeature(state, '2fa-v3') &&
  is2FAEnabled(getClient(state)) &&
  isKnown(state, ['authFactors']) &&
  getAuthFactors(state).length <= 1

/** The panels of the client or of one portfolio, sorted by how they are shown. */
export const useNotificationPanels = ({ scope, portfolioId }: PanelScope) => {
  const dispatch = useAppDispatch()
  const runAction = usePanelAction()
  const { primary } = useTheme().theme.colors
  const panels = useAppSelector((state) =>
    scope === 'CLIENT' ? getClientPanels(state) : getPortfolioPanels(state, portfolioId),
  )
  const isPhraseAdvised = useAppSelector(needsRecoveryPhrase) && scope === 'CLIENT'

  const ofKind = (type: PanelView['type']) =>
    (panels ?? [])
      .filter((panel) => getKind(panel) === type)
      .map(
        (panel): PanelView => ({
          code: panel.code,
          type,
          icon: getIcon(panel, primary),
          title: panel.title?.content,
          description: describe(panel, runAction),
          disabled: panel.disabled,
          onPress: () => panel.action && runAction(panel.action),
        }),
      )

  const advisePhrase = (): PanelView => ({
    code: 'new_recovery_phrase',
    type: 'NEW_RECOVERY_PHRASE',
    title: 'To protect your account generate a new recovery phrase in the profile settings',
    description: { image: TemplatePictures.screens.flows.twoFactor.safeAndSecure },
    onPress: () => dispatch(NavigationActions.setFlow({ flowName: 'client-recovery-code' })),
  })

  return {
    recoveryCodePanels: isPhraseAdvised ? [advisePhrase()] : [],
    deadlinePanels: ofKind('TFA_SETUP_DEADLINE'),
    transferPanels: ofKind('ISA_TRANSFER_PANEL'),
    cardPanels: ofKind('CARD'),
    infoPanels: ofKind('DEFAULT'),
    promoPanels: ofKind('PROMO'),
  }
}
