import type { MappedChallenge } from '../aggregation/items'
import { BenefitProvider } from '../cards/BenefitContext'
import {
  ChallengeVariantsV2,
  getBenefitComponent,
  getBenefitContainer,
  isExtendedTerms,
  isVariantComponents,
} from '../cards/getBenefitComponent'
import type { BenefitStatistics } from '../data/documents'
import { CreditLineBenefits } from './CreditLineBenefits'
import { DynamicDiscountBenefits } from './DynamicDiscountBenefits'

interface BenefitCardProps {
  challenge: MappedChallenge
  statistics?: BenefitStatistics
}

/** A challenge in the profile: with all it says, and a footer that leads to it. */
export const BenefitCard = ({ challenge, statistics }: BenefitCardProps) => (
  <BenefitProvider challenge={challenge} statistics={statistics} withFooter>
    <Content challenge={challenge} />
  </BenefitProvider>
)

function Content({ challenge }: { challenge: MappedChallenge }) {
  const Card = getBenefitComponent(challenge)
  if (Card === ChallengeVariantsV2.DynamicDiscount) return <DynamicDiscountBenefits />
  if (isExtendedTerms(challenge)) return <CreditLineBenefits />
  // What draws itself is its own container.
  if (!isVariantComponents(Card)) return <Card />
  const Container = getBenefitContainer(challenge)
  return (
    <Container>
      <Card.Title />
      <Card.Body />
      <Card.Footer />
    </Container>
  )
}
