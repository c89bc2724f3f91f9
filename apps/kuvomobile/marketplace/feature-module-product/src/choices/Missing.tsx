import { announce, Text } from '@kuvo/ui-kit'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'

/** Names what is still to be chosen, once somebody wanted to buy without it. */
export function Missing({ label }: { label?: string }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const text = label && t('missing', { label: label.toLowerCase() })
  useEffect(() => {
    if (text) announce(text)
  }, [text])
  if (!text) return null
  return (
    <Text.Body color="danger" intensity="700">
      {text}
    </Text.Body>
  )
}
