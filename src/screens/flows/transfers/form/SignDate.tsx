/*
 * Shows the current date as dd/MM/yyyy, read anew at every drawing.
 */
import { InfoField } from '@/components'
import { formatDate } from '@/services'

export const SignDate = () => (
  <InfoField label="Date">{formatDate(new Date().toISOString(), 'dd/MM/yyyy')}</InfoField>
)
