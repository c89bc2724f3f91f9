import { useOpenRepayment } from '@kuvo/feature-module-repayment'
import type { ReactNode } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import { isOver } from '../aggregation/phaseOf'
import { BenefitsDetails } from '../fragments/BenefitsDetails'
import { BenefitsFragments } from '../fragments/BenefitsFragments'
import { ButtonFragment } from '../fragments/ButtonFragment'
import { RedirectionFragment } from '../fragments/RedirectionFragment'
import { StandardHeaderFragment } from '../fragments/StandardHeaderFragment'
import { DetailPage } from './DetailPage'
import { layoutOf } from './layouts'
import { useHeadline } from './useHeadline'
import { useProgressTexts } from './useProgressTexts'

interface ChallengePageProps {
  challenge: MappedChallenge
  handleClose: () => void
  /** The kind of prize in the texts' keys, where the challenge's type doesn't say all. */
  benefitCopy?: string
  /** What to know about it. */
  children?: ReactNode
}

/** A challenge from its goal to its prize: what it gives, how far it is, where to go on. */
export function ChallengePage({ challenge, handleClose, benefitCopy, children }: ChallengePageProps) {
  const { phase, caption, title } = useHeadline(challenge, benefitCopy)
  const [goal] = challenge.goalsProgress
  const progressTexts = useProgressTexts(challenge)
  const pay = useOpenRepayment(null)
  const { showNavBar, redirectionPosition, showOnlyMarketplaceAndSearch } = layoutOf(challenge)
  const isRunning = phase === 'open' || phase === 'lucky'
  const isWon = phase === 'granted'
  const Header = isWon ? BenefitsDetails.GradientHeaderSection : BenefitsDetails.HeaderSection
  const ways = isOver(phase) ? null : (
    <RedirectionFragment showOnlyMarketplaceAndSearch={showOnlyMarketplaceAndSearch} />
  )

  return (
    <DetailPage
      handleClose={showNavBar ? handleClose : undefined}
      footer={isRunning && goal?.type === 'PAY_IN_APP' && <ButtonFragment handlePress={pay} />}
    >
      <Header>
        <StandardHeaderFragment caption={caption} title={title}>
          {isWon && <BenefitsFragments.AvatarIconGradient icon="trophy" />}
        </StandardHeaderFragment>
      </Header>
      {isRunning && goal && (
        <BenefitsDetails.ContentSection>
          <BenefitsFragments.ProgressFragment
            benefitsTranslator={progressTexts}
            goalsProgress={challenge.goalsProgress}
            progressMessage={progressTexts('message')}
          />
        </BenefitsDetails.ContentSection>
      )}
      {redirectionPosition === 'top' && ways}
      {children}
      {redirectionPosition === 'bottom' && ways}
    </DetailPage>
  )
}
