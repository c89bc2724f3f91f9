import { ampli } from '@kuvo/data-access-analytics'
import { FeatureJourneyAuthenticatedCfRoutes, useKuvoNavigation } from '@kuvo/util-navigation'

/** What the educational screen explains. */
export const EducationalModalStates = {
  ZUVERI: 'ZUVERI',
  PRE_APPROVAL: 'PRE_APPROVAL',
  PREMIUM_CUPO: 'PREMIUM_CUPO',
  PREMIUM_ZUVERI: 'PREMIUM_ZUVERI',
  FLEX: 'FLEX',
  CUPO: 'CUPO',
  LONG_TENURE_ZUVERI: 'LONG_TENURE_ZUVERI',
} as const
export type EducationalModalStates = keyof typeof EducationalModalStates

export function useEducationalNavigation() {
  const navigation = useKuvoNavigation()
  const open = (state: EducationalModalStates) =>
    navigation.navigate(FeatureJourneyAuthenticatedCfRoutes.EDUCATIONAL_BANNER, { state })
  return {
    goToCupoEducational: () => {
      ampli.selectBuyWithCupo()
      open(EducationalModalStates.CUPO)
    },
    goToFlexEducational: () => {
      ampli.selectBuyWithZuveri()
      open(EducationalModalStates.FLEX)
    },
    goToLongTenureZuveriEducational: () => {
      ampli.selectZuveriInfo()
      open(EducationalModalStates.LONG_TENURE_ZUVERI)
    },
  }
}
