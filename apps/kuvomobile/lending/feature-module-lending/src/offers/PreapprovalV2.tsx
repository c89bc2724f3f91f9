import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { SceneWindow } from '@kuvo/ui-icons'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { choosePreapproval, lastEvening } from './choosePreapproval'
import { ExpiredOffer } from './ExpiredOffer'
import { OfferCard } from './OfferCard'

const availableWith = (prefix: string) =>
  function Available() {
    const { t } = useTranslation('feature-module-lending', { keyPrefix: `preapproval.${prefix}` })
    const { amount, expirationDate } = useAppSelector(({ lending }) => lending.preapproval)
    const navigation = useKuvoNavigation()
    const figures = [{ label: t('amount'), value: formatCurrency(amount) }]
    if (expirationDate) figures.push({ label: t('until'), value: lastEvening(expirationDate) })
    return (
      <OfferCard
        Scene={SceneWindow}
        title={t('title')}
        description={t('description')}
        figures={figures}
        button={t('cta-button')}
        onPress={() => navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_MAIN)}
      />
    )
  }

export const AvailablePreapproval = availableWith('available')

const UseCases = {
  Available: AvailablePreapproval,
  AvailableICL: availableWith('available-icl'),
  Expired: () => <ExpiredOffer prefix="preapproval.expired" />,
  ExpiredICL: () => <ExpiredOffer prefix="preapproval.expired-icl" />,
}

export function usePreapprovalFactory() {
  const preapproval = useAppSelector(({ lending }) => lending.preapproval)
  return {
    build: () => {
      const choice = choosePreapproval(preapproval)
      return choice && UseCases[preapproval.isCreditLine ? (`${choice}ICL` as const) : choice]
    },
  }
}

/** The offer of a credit to somebody who has none yet. */
export function Preapproval() {
  const UseCase = usePreapprovalFactory().build()
  return UseCase && <UseCase />
}
