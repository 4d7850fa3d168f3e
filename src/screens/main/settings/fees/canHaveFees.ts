import type { Portfolio } from '@/api'
import { isCash, isSIPP } from '@/store'

/** The pension's fee is also taken on its cash. */
export const canHaveFees = (portfolio: Portfolio) => !isCash(portfolio) || isSIPP(portfolio)
