/*
 * Builds the tree of screen pictures for one theme. Functions that need the theme are wrapped in a
 * closure, and those with fixed colours are passed as they are.
 */
import type { Theme } from '../../ThemeContext'
import { lazily } from '../lazily'
import { claimBonus } from './claimBonus'
import { authTwoFactor, documents, permissions, twoFactor, uploading } from './identity'
import { directDebit, securityCollection, yearlyReview } from './marks'
import { addFunds, bankStatement, diy, savingsPlan } from './money'
import { about, welcome } from './welcome'

export const screens = (theme: Theme) => ({
  main: { portfolio: { diy: lazily({ chart: () => diy(theme).chart }) } },
  flows: lazily({
    addFunds: () => addFunds(theme),
    // The inner lazily keeps the parts apart: reading auth draws nothing yet, and reading
    // auth.about leaves welcome undrawn.
    auth: () => lazily({ welcome, about: () => about(theme), twoFactor: () => authTwoFactor(theme) }),
    claimBonus: () => claimBonus(theme),
    directDebit: () => directDebit(theme),
    permissions: () => permissions(theme),
    registration: () =>
      lazily({ bankStatement: () => bankStatement(theme), documents, uploading: () => uploading(theme) }),
    savingsPlan,
    securityCollection,
    twoFactor: () => twoFactor(theme),
    yearlyReview: () => yearlyReview(theme),
  }),
})
