import { loadBankAccounts } from '../bankAccount/loaders'
import { loadContacts } from '../contact/loaders'
import { getOwner } from '../contact/selectors'
import { loadPanels } from '../panel/loaders'
import type { AppDispatch, RootState } from '../types'
import { loadClient } from './loaders'

// No load that is under way is joined: it may have left before the news.

/** Whether the client and their bank accounts are approved, which payments and plans go by. */
export const fetchApproval = () => (dispatch: AppDispatch) => {
  dispatch(loadClient())
  dispatch(loadBankAccounts())
}

/** What a client settles in their mail, or we with their papers, while they are away from the app. */
export const fetchStanding = () => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(loadPanels({}))
  dispatch(fetchApproval())
  if (getOwner(getState())?.email_verified === false) dispatch(loadContacts())
}
