import { ampli } from '@kuvo/data-access-analytics'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import type { ComponentType, ReactNode } from 'react'
import type { MappedChallenge } from '../aggregation/items'
import { useCard } from './BenefitContext'
import {
  DescriptionFragment,
  DescriptionWithButtonFragment,
  InvitationTextFragment,
  ProgressFragment,
  StandardFooterFragment,
} from './bodies'
import {
  BenefitCardAccent,
  BenefitCardAccentCarousel,
  BenefitCardAccentFilled,
  BenefitCardAccentFilledCarousel,
  BenefitCardCarousel,
  BenefitCardTemplate,
  ChallengeCard,
  ChallengeCardCarousel,
} from './frames'
import {
  AccentHeaderFragment,
  ActionHeaderFragment,
  GradientHeaderFragment,
  LockedTitle,
  StandardHeaderFragment,
  UsedTitle,
} from './headers'
import { getAccomplishedCardLayoutConfigFormatted, getEligibleCardLayoutConfigFormatted } from './layouts'

type Frame = ComponentType<{ children?: ReactNode }>

/** The pieces of a card; its place decides which of them are drawn. */
export interface CardVariant {
  Carousel: Frame
  Title: ComponentType
  Body: ComponentType
  Footer: ComponentType
}

function EligibleBody() {
  const { status, goalsProgress, allyData } = useCard()
  const layout = getEligibleCardLayoutConfigFormatted(status, goalsProgress[0]?.type)
  if (!layout.includeInvitationComponent) return <ProgressFragment />
  return (
    <ProgressFragment includeProgressBar={layout.includeProgressComponent}>
      <InvitationTextFragment allyName={allyData?.name} />
    </ProgressFragment>
  )
}

function AccomplishedBody() {
  const { includeDescriptionButton } = getAccomplishedCardLayoutConfigFormatted(useCard().status)
  return includeDescriptionButton ? <DescriptionWithButtonFragment /> : <DescriptionFragment />
}

const EligibleWheelBody = () => (
  <ChallengeCard.WhiteBody isInner={useCard().withFooter}>
    <ProgressFragment>
      <InvitationTextFragment />
    </ProgressFragment>
  </ChallengeCard.WhiteBody>
)

function WheelBody() {
  const { translate: _words, handleViewMore: _way, withFooter, ...challenge } = useCard()
  const navigation = useKuvoNavigation()
  const spin = () => {
    ampli.selectInitiateSpinningWheel()
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_SPINNING_WHEEL, { challenge })
  }
  return (
    <ChallengeCard.WhiteBody isInner={withFooter}>
      <DescriptionWithButtonFragment handleView={spin} />
    </ChallengeCard.WhiteBody>
  )
}

const Footer = StandardFooterFragment

/** On the ground of the body above it, not on the frame's blue. */
const WheelFooter = () => (
  <ChallengeCard.WhiteBody>
    <StandardFooterFragment />
  </ChallengeCard.WhiteBody>
)

export const ChallengeVariants = {
  Eligible: { Carousel: ChallengeCardCarousel, Title: StandardHeaderFragment, Body: EligibleBody, Footer },
  EligibleSpinningWheel: {
    Carousel: BenefitCardAccentCarousel,
    Title: AccentHeaderFragment,
    Body: EligibleWheelBody,
    Footer: WheelFooter,
  },
  Accomplished: { Carousel: BenefitCardCarousel, Title: GradientHeaderFragment, Body: AccomplishedBody, Footer },
  SpinningWheel: {
    Carousel: BenefitCardAccentFilledCarousel,
    Title: ActionHeaderFragment,
    Body: WheelBody,
    Footer: WheelFooter,
  },
} satisfies Record<string, CardVariant>

/** A prize that ran out: there is nothing to celebrate any more. */
export const LapsedPrize: CardVariant = {
  Carousel: ChallengeCardCarousel,
  Title: () => <LockedTitle words={useCard().translate} icon="event-upcoming" />,
  Body: DescriptionFragment,
  Footer,
}

export const UsedPrize: CardVariant = {
  ...LapsedPrize,
  Title: () => <UsedTitle words={useCard().translate} />,
}

/** Whether a card's body leads on by a button of its own. */
export const hasButton = (card: unknown, { status }: Pick<MappedChallenge, 'status'>) =>
  card === ChallengeVariants.SpinningWheel ||
  (card === ChallengeVariants.Accomplished && getAccomplishedCardLayoutConfigFormatted(status).includeDescriptionButton)

/** The same frames where a card may be as high as it needs. */
export const growingFrames = new Map<CardVariant, Frame>([
  [ChallengeVariants.Eligible, ChallengeCard],
  [ChallengeVariants.EligibleSpinningWheel, BenefitCardAccent],
  [ChallengeVariants.Accomplished, BenefitCardTemplate],
  [ChallengeVariants.SpinningWheel, BenefitCardAccentFilled],
])
