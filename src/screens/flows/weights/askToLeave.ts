import { Alert } from '@/device'

/** Weights that aren't saved are left only when the client says so. */
export const askToLeave = (leave: () => void) =>
  Alert.alert('Your portfolio changes have not been saved.', '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'OK', style: 'default', onPress: leave },
  ])
