import { Text } from 'react-native'

export const Bullet = () => <Text>•</Text>
