import { useCountdown } from '@kuvo/shared-hooks'
import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface CodeTimeProps {
  /** What is left when it begins. */
  seconds: number
  isHidden: boolean
  onExpired: () => void
}

/** How long the security code still counts. It runs on while nobody sees it. */
export function CodeTime({ seconds, isHidden, onExpired }: CodeTimeProps) {
  const { t } = useTranslation('feature-module-cards-management', {
    keyPrefix: 'cards-management.screens.card-details.card',
  })
  const { remaining } = useCountdown({ seconds, onExpired })
  if (isHidden) return null
  const time = `${Math.floor(remaining / 60)}:${String(remaining % 60).padStart(2, '0')}`
  return <Text.Legal align="center">{t('code-time', { time })}</Text.Legal>
}
