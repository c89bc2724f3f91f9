import { formatCurrency } from '@kuvo/currency-util-format'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { Text } from '@kuvo/ui-kit'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { type ComponentType, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { CardBody, DescriptionSingleFragment, FooterLink } from '../cards/bodies'
import { ClockHeader } from '../cards/ClockHeader'
import { BenefitCardTemplate, ChallengeCard } from '../cards/frames'
import { WonTitle } from '../cards/headers'
import { PressableCard } from '../cards/PressableCard'
import type { Zelvo } from '../data/documents'
import { ZelvoBenefitStatus } from '../zelvo/ZelvoBenefitStatus'
import { ZELVO_EVENTS } from '../zelvo/ZelvoEvents'

interface ZelvoProps {
  zelvo: Zelvo
}

/** The timed promotion in the profile. */
export function ZelvoCard({ zelvo }: ZelvoProps) {
  const { onPress } = useZelvoBenefits(zelvo)
  const Card = getProfileComponent(zelvo.benefitStatus)
  useEffect(() => AppSessionMonitor.track(ZELVO_EVENTS.CARD_VIEWED), [])
  return (
    <PressableCard hasButton activeOpacity={0.8} onPress={onPress}>
      <Card zelvo={zelvo} />
    </PressableCard>
  )
}

function useZelvoBenefits(zelvo: Zelvo) {
  const navigation = useKuvoNavigation()
  function onPress() {
    AppSessionMonitor.track(ZELVO_EVENTS.CARD_TAPPED)
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_ZELVO_DETAILS, { zelvo })
  }
  return { onPress }
}

const useCardWords = (state: string) =>
  useTranslation('feature-module-lending', { keyPrefix: `benefits.zelvo.profile.${state}` }).t

function Offer({ zelvo, state, dynamicDiscount }: ZelvoProps & { state: string; dynamicDiscount: string }) {
  const t = useCardWords(state)
  const { onPress } = useZelvoBenefits(zelvo)
  const { winningTransactionInterval } = zelvo
  return (
    <ChallengeCard>
      <ChallengeCard.Title>
        <ClockHeader
          caption={t('caption')}
          title={t('title', { dynamicDiscount })}
          description={t('description', { winningTransactionInterval })}
        />
      </ChallengeCard.Title>
      <CardBody>
        <Text.Body>{t('bottom-message')}</Text.Body>
      </CardBody>
      <FooterLink text={t('cta')} onPress={onPress} />
    </ChallengeCard>
  )
}

const Eligible = ({ zelvo }: ZelvoProps) => (
  <Offer zelvo={zelvo} state="eligible" dynamicDiscount={`${zelvo.dynamicDiscount?.calculationPercentage ?? 0}%`} />
)

const Redeemed = ({ zelvo }: ZelvoProps) => (
  <Offer zelvo={zelvo} state="redeemed" dynamicDiscount={formatCurrency(zelvo.redeemedDiscountValue || 0)} />
)

function Granted({ zelvo }: ZelvoProps) {
  const t = useCardWords('granted')
  const { onPress } = useZelvoBenefits(zelvo)
  const date = getFormattedDate(zelvo.benefitExpiresAt, DateFormats.COMPACT_LARGE_DATE)
  const dynamicDiscount = formatCurrency(zelvo.dynamicDiscount?.value || 0)
  return (
    <BenefitCardTemplate>
      <WonTitle words={(key) => t(key, { dynamicDiscount })} icon="shooting-star" />
      <DescriptionSingleFragment>
        {t('bottom-message', { date, context: date ? undefined : 'undated' })}
      </DescriptionSingleFragment>
      <FooterLink text={t('cta')} onPress={onPress} />
    </BenefitCardTemplate>
  )
}

const cards: Record<string, ComponentType<ZelvoProps>> = {
  [ZelvoBenefitStatus.GRANTED]: Granted,
  [ZelvoBenefitStatus.REDEEMED]: Redeemed,
  [ZelvoBenefitStatus.ELIGIBLE]: Eligible,
}

const getProfileComponent = (status = '') => cards[status] ?? Eligible
