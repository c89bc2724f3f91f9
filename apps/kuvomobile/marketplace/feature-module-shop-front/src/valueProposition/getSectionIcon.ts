import { VALUE_PROPOSITION_TYPES } from '../vocabulary'

const icons: Record<string, string> = {
  [VALUE_PROPOSITION_TYPES.PAP_CREDIT]: 'money-wavy',
  [VALUE_PROPOSITION_TYPES.INSTALLMENTS_PAYMENT]: 'money-wavy',
  [VALUE_PROPOSITION_TYPES.INSTALLMENTS_PAYMENT_LENDING_INCENTIVE]: 'money-wavy',
  [VALUE_PROPOSITION_TYPES.FREE_SHIPPING]: 'package',
  [VALUE_PROPOSITION_TYPES.VERIFIED_STORES]: 'seal-check',
}

export const getSectionIcon = (type: string) => (Object.hasOwn(icons, type) ? icons[type] : undefined) ?? 'kuvo-filled'
