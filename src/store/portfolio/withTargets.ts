import type { PortfolioSecurity } from '@/api'
import { isZero } from '@/services'

export type TargetWeight = Pick<PortfolioSecurity, 'security_id' | 'target_weight'>

const notBought: Omit<PortfolioSecurity, keyof TargetWeight> = {
  current_weight: '0',
  current_weight_from_capital_balance: '0',
  value: '0',
  quantity: '0',
  average_price: null,
  available_value: '0',
}

/** The holdings of a portfolio under new target weights. An ETF with neither a target nor a value is gone. */
export const withTargets = (held: PortfolioSecurity[], targets: TargetWeight[]): PortfolioSecurity[] =>
  [...new Set([...targets, ...held].map(({ security_id }) => security_id))]
    .map((id) => ({
      ...notBought,
      ...held.find(({ security_id }) => security_id === id),
      security_id: id,
      target_weight: targets.find(({ security_id }) => security_id === id)?.target_weight ?? '0',
    }))
    .filter(({ target_weight, value }) => !isZero(target_weight) || !isZero(value))
