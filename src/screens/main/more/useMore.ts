import { deviceInfo } from '@/device'
import { navigate } from '@/services'
import type { MenuEntry } from '../MenuRow'

const sections: MenuEntry[] = [{ title: 'Analytics', onPress: () => navigate('Entities', 'AnalyticsScreen') }]

const openDebugMenu = () => navigate('DebugMenuNavigator', 'DebugMenuScreen')

export const useMore = () => ({
  sections,
  handleDebug: deviceInfo.build.environment === 'release' ? undefined : openDebugMenu,
})
