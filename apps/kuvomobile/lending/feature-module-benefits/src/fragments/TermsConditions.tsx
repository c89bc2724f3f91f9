/*
 * Writes the sentence that terms apply, with a link that opens them outside the app.
 */
import { Text } from '@kuvo/ui-kit'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import type { MappedChallenge } from '../aggregation/items'

interface TermsConditionsProps {
  challenge?: Pick<MappedChallenge, 'termsAndConditionsUrl'>
  /** In place of the challenge's own address. */
  url?: string
}

export function TermsConditions({ challenge, url }: TermsConditionsProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.included' })
  // With `||` an empty `url` falls back to the challenge's address just as a missing one does.
  const address = url || challenge?.termsAndConditionsUrl
  return (
    <Text.Body>
      {t('apply')}{' '}
      <Text.Interactive
        color="interactive"
        role="link"
        onPress={() => {
          // With neither address the link is still drawn, but a press does nothing.
          if (address) void openURLExternally(address)
        }}
      >
        {t('terms-and-conditions')}
      </Text.Interactive>
    </Text.Body>
  )
}
