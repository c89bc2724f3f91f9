import { ampli } from '@kuvo/data-access-analytics'
import { BenefitsRoutesNavigator, FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { MappedChallenge } from '../../aggregation/items'
import type { BenefitStatistics } from '../../data/documents'
import { BenefitProvider } from '../BenefitContext'
import { getBenefitComponent, isVariantComponents } from '../getBenefitComponent'
import { PressableCard } from '../PressableCard'
import { hasButton } from '../variants'

interface BenefitCardProps {
  challenge: MappedChallenge
  statistics?: BenefitStatistics
}

/** A challenge on the home; the whole card leads to it. */
export function BenefitCard({ challenge, statistics }: BenefitCardProps) {
  const navigation = useKuvoNavigation()
  const Face = getBenefitComponent(challenge)
  const { id, status = '', type } = challenge
  function open() {
    ampli.selectChallengeDetail({
      screenName: FeatureJourneyAuthenticatedCfRoutes.HOME,
      challengeId: id,
      status,
    })
    navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_DETAILS, {
      challenge,
      type,
      statistics,
    })
  }
  return (
    <BenefitProvider challenge={challenge} statistics={statistics}>
      <PressableCard hasButton={hasButton(Face, challenge)} onPress={open}>
        {isVariantComponents(Face) ? (
          <Face.Carousel>
            <Face.Title />
            <Face.Body />
          </Face.Carousel>
        ) : (
          <Face />
        )}
      </PressableCard>
    </BenefitProvider>
  )
}
