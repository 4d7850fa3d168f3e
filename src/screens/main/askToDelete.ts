import { Alert } from '@/device'

/** Before a portfolio is deleted, wherever that is offered. */
export const askToDelete = (onConfirm: () => void) =>
  Alert.alert('Delete portfolio', 'Are you sure you want to delete this empty portfolio?', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Delete', onPress: onConfirm },
  ])
