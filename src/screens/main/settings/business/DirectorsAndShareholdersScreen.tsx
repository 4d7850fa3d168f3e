/*
 * Lists a company's people by name and description, with a support link below and pull to refresh.
 */
import { View } from 'react-native'
import { Typography } from '@/theme'
import { SupportLink } from '../../SupportLink'
import { SettingsPage } from '../SettingsPage'
import { useDirectorsAndShareholders } from './useDirectorsAndShareholders'

export const DirectorsAndShareholdersScreen = () => {
  // Name and description together make the key, since a name may appear twice with different
  // roles.
  const { persons, isRefreshing, handleRefresh } = useDirectorsAndShareholders()
  return (
    <SettingsPage isRefreshing={isRefreshing} onRefresh={handleRefresh}>
      {persons.map(({ name, description }) => (
        <View key={`${name} ${description}`}>
          <Typography weight="semibold">{name}</Typography>
          <Typography>{description}</Typography>
        </View>
      ))}
      <SupportLink />
    </SettingsPage>
  )
}
