import { Alert } from '@/device'

/** Asks before the client loses weights that aren't saved. */
export const askToLeave = (leave: () => void) =>
  Alert.alert('Your portfolio changes have not been saved.', '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'OK', style: 'default', onPress: leave },
  ])
