const ON = [
  '2fa-v3',
  '3rd-party-notification',
  'altus-progress-bar',
  'altus-progress-bar-new-portfolios',
  'editable-dashboard',
  'featured-partners-stories-v1',
  'flexible-isa',
  'fullscreen-stories',
  'gia-to-sipp-transfers',
  'limit-nominated-bank-change',
  'master-feature',
  'mobile-tooltips',
  'multiple-sipp-providers-transfer',
  'new-questionnaire',
  'new-referral-system',
  'onboarding-progress-bar',
  'onfido',
  'portfolio-marketplace',
  'promocode',
  'recovery-codes',
  'recurring-payments-release',
  'reports-v4',
  'second-level-featured-partners',
  'security-short-description',
  'sipp-default-option',
  'support-phone-visible',
  'trustpilot-review',
  'zero-sipp-fees',
]

const OFF = ['crowdfunding-2023-stage-1-v2', 'crowdfunding-2023-stage-2', 'crowdfunding-2023-stage-3-v2']

export const seedFlags = (): Record<string, boolean> =>
  Object.fromEntries([...ON.map((name) => [name, true]), ...OFF.map((name) => [name, false])])
