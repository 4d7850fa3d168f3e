/*
 * Gives the regions, sectors and holdings one wording for an empty list.
 */
import { EmptyText } from '@/ui'

export const EmptyPortfolio = () => <EmptyText lines={['No equities in your portfolio']} />
