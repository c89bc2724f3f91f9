import { SceneBridge } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import type { InstallmentsIncentiveData } from '../../aggregation/useInstallmentsIncentiveData'
import { IncentiveCardBase, IncentiveTerms } from './IncentiveCardBase'

/** In how many instalments one can buy, for how much, where, and until when. */
export function InstallmentsIncentiveCard({ data }: { data: InstallmentsIncentiveData }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.marketplace-incentive-carousel' })
  const { installments, description, range, terms, termsUrl, channel, until, onPress } = data
  const figure = t('installments.label', { installments })
  return (
    <IncentiveCardBase picture={SceneBridge} channel={channel} until={until} onPress={onPress}>
      <Text.Title
        variant="subsection"
        role="button"
        accessibilityLabel={`${description}: ${figure}`}
        onPress={() => onPress()}
      >
        {description}
      </Text.Title>
      <Text.Display aria-hidden intensity="strong">
        {figure}
      </Text.Display>
      {range ? <Text.Body>{range}</Text.Body> : null}
      <IncentiveTerms url={termsUrl}>{terms}</IncentiveTerms>
    </IncentiveCardBase>
  )
}
