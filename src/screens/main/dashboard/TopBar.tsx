/*
 * Puts the profile's avatar at the left and the gift at the right; without the gift, the avatar
 * keeps its place at the start.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components'
import { navigate } from '@/services'
import { GiftButton } from './GiftButton'

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})

export const TopBar = () => (
  <View style={styles.bar}>
    <Avatar label="Profile" onPress={() => navigate('Entities', 'ProfileScreen')} />
    <GiftButton />
  </View>
)
