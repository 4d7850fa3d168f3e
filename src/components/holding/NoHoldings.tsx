/*
 * Two fixed lines for a search that finds nothing.
 */
import { EmptyText } from '../../ui/EmptyText'

export const NoHoldings = () => <EmptyText lines={['No holdings found.', 'Please try a different search']} />
