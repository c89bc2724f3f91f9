import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useZuveriPreapproval } from '@kuvo/shared-feature-lending'
import { CustomZuveriTreatment } from '@kuvo/shared-state'
import { SceneHouse } from '@kuvo/ui-icons'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { EducationalModalStates, useEducationalNavigation } from '../credit-line/educational'
import { OfferCard } from './OfferCard'
import { useEligibilityCopies } from './useEligibilityCopies'

function ZuveriEligibility() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'eligibility' })
  const { title, description, formattedAmount } = useEligibilityCopies()
  const { installments } = useZuveriPreapproval().zuveriPreapproval
  const navigation = useKuvoNavigation()
  const figures = [{ label: t('amount'), value: formattedAmount }]
  if (typeof installments === 'number') {
    figures.push({ label: t('tenure'), value: t('installments', { count: installments }) })
  }
  return (
    <OfferCard
      Scene={SceneHouse}
      title={title || t('title')}
      description={description || t('description')}
      figures={figures}
      button={t('cta-button')}
      onPress={() =>
        navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, {
          state: EducationalModalStates.ZUVERI,
        })
      }
    />
  )
}

/** For those with whom longer terms are tried out. */
function ZuveriCustomEligibility() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'eligibility' })
  const { formattedAmount, formattedExpirationDate } = useEligibilityCopies()
  const { customZuveriTreatment } = useZuveriPreapproval()
  const { goToLongTenureZuveriEducational } = useEducationalNavigation()
  const tenure = customZuveriTreatment === CustomZuveriTreatment.TREATMENT_48 ? 'tenure-48' : 'tenure-24'
  return (
    <OfferCard
      Scene={SceneHouse}
      title={t('title')}
      description={t('until', { date: formattedExpirationDate })}
      figures={[
        { label: t('amount'), value: formattedAmount },
        { label: t('tenure'), value: t(tenure) },
      ]}
      button={t('cta-button')}
      onPress={goToLongTenureZuveriEducational}
    />
  )
}

const UseCases = { ZuveriEligibility, ZuveriCustomEligibility }

export function useEligibilityFactory() {
  const { userHasZuveriPreapproval, zuveriPreapproval, customZuveriTreatment } = useZuveriPreapproval()
  return {
    build: () => {
      if (!userHasZuveriPreapproval || !zuveriPreapproval.zuveri) return
      const isCustom = getToggle(LENDING_FEATURE_TOGGLES.ENABLE_CUSTOM_ZUVERI_TEST) && customZuveriTreatment
      return isCustom ? UseCases.ZuveriCustomEligibility : UseCases.ZuveriEligibility
    },
  }
}

/** The offer of a larger credit beside the credit line. */
export function Eligibility() {
  const UseCase = useEligibilityFactory().build()
  return UseCase && <UseCase />
}
