import { BreBKeyType } from '@kuvo/shared-bff-util-documents'
import { IconName } from '@kuvo/ui-kit'
import { formatPhoneNumber, nationalIdFormatter } from '@kuvo/util-text-format'
import { useTranslation } from 'react-i18next'

const suffixes = {
  [BreBKeyType.Phone]: 'phone',
  [BreBKeyType.Mail]: 'mail',
  [BreBKeyType.Identification]: 'identification',
  [BreBKeyType.Alphanumeric]: 'alphanumeric',
  [BreBKeyType.MerchantCode]: 'merchant-code',
} as const

export const iconOf = {
  [BreBKeyType.Phone]: IconName.DeviceMobile,
  [BreBKeyType.Mail]: IconName.EnvelopeSimple,
  [BreBKeyType.Identification]: IconName.IdentificationCard,
  [BreBKeyType.Alphanumeric]: IconName.Key,
  [BreBKeyType.MerchantCode]: IconName.Storefront,
}

/** What people call a key of this kind. */
export function useKeyTypeLabel() {
  const { t } = useTranslation('feature-module-bre-b', { keyPrefix: 'bre-b-zone.bre-b.keys-availability.key-types' })
  return (type: BreBKeyType) => t(suffixes[type])
}

/** In groups of digits, as people read them. What is copied stays whole. */
export function readable({ type, value }: { type: BreBKeyType; value: string }) {
  if (type === BreBKeyType.Phone) {
    return formatPhoneNumber({ phoneNumber: value, includeCountryCode: false }).replaceAll('-', ' ')
  }
  return type === BreBKeyType.Identification ? nationalIdFormatter(value) || value : value
}
