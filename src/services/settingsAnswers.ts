import { crash, links } from '@/device'

/** Answers a question about what only the phone's own settings can change. */
export const getSettingsAnswers = (no = 'Cancel', yes = 'Settings') => [
  { text: no, style: 'cancel' as const },
  {
    text: yes,
    style: 'default' as const,
    onPress: () => void links.openSettings().catch(crash.captureException),
  },
]
