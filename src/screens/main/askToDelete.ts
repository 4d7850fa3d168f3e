import { Alert } from '@/device'

/** Asks before a portfolio is deleted. */
export const askToDelete = (onConfirm: () => void) =>
  Alert.alert('Delete portfolio', 'Are you sure you want to delete this empty portfolio?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Delete', onPress: onConfirm },
  ])
