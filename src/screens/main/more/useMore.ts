import { deviceInfo } from '@/device'
import { navigate } from '@/services'
import type { MenuEntry } from '../MenuRow'

const sections: MenuEntry[] = [
  { title: 'Analytics', onPress: () => navigate('Entities', 'AnalyticsScreen') },
  { title: 'Transactions', onPress: () => navigate('Entities', 'TransactionsScreen') },
  { title: 'Reports', onPress: () => navigate('Entities', 'ReportsScreen') },
]

const openDebugMenu = () => navigate('DebugMenuNavigator', 'DebugMenuScreen')

export const useMore = () => ({
  sections,
  handleDebug: deviceInfo.build.environment === 'release' ? undefined : openDebugMenu,
})
