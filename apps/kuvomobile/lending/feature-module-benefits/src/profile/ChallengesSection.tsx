import { useTranslation } from 'react-i18next'
import { isWinnable, phaseOf } from '../aggregation/phaseOf'
import type { Benefits } from '../aggregation/useBenefitsV2'
import { ZelvoBenefitStatus } from '../zelvo/ZelvoBenefitStatus'
import { BenefitCard } from './BenefitCard'
import { ProfileSection } from './ProfileSection'
import { ZelvoCard } from './ZelvoCard'

type ChallengesSectionProps = Pick<Benefits, 'challenges' | 'redeemedItems' | 'statistics' | 'zelvo'>

export function ChallengesSection({ challenges, redeemedItems, statistics, zelvo }: ChallengesSectionProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.profile' })
  if (challenges.length === 0 && redeemedItems.length === 0 && !zelvo) return null
  const canWin =
    zelvo?.benefitStatus === ZelvoBenefitStatus.ELIGIBLE ||
    challenges.some((challenge) => isWinnable(phaseOf(challenge)))
  const lists = { challenge: challenges, redeemed: redeemedItems }
  return (
    <ProfileSection title={t('retos')} description={canWin ? t('description') : undefined}>
      {zelvo && <ZelvoCard zelvo={zelvo} />}
      {Object.entries(lists).flatMap(([keyPrefix, items]) =>
        items.map((challenge, index) => (
          <BenefitCard key={`${keyPrefix}-${challenge.id || index}`} challenge={challenge} statistics={statistics} />
        )),
      )}
    </ProfileSection>
  )
}
