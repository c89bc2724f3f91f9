import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import {
  IncentivesBannerContainer,
  useCanPayInInstallments,
  useInterestFreeIncentives,
} from '@kuvo/shared-feature-benefits'
import { openInShop, useClientToggle } from '@kuvo/shared-hooks'
import { IconName } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useShopPlaces } from '../home/useShopPlaces'
import { useValuePropositionModal } from '../valueProposition/useValuePropositionModal'
import { VALUE_PROPOSITION_TYPES as Types } from '../vocabulary'
import { type ValueProposition, ValuePropositionsCarousel } from './ValuePropositionsCarousel'

/** Why to buy here: only what holds for this person, today. */
export function ValuePropositionsSection() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'value-propositions' })
  const styles = useStyles()
  const incentives = useInterestFreeIncentives()
  return (
    <View style={styles.section}>
      <Text.Title variant="section" style={styles.inset}>
        {t('title')}
      </Text.Title>
      <ValuePropositionsCarousel data={useValuePropositions(incentives[0]?.maxInstallment)} />
      <IncentivesBannerContainer
        incentives={incentives}
        screenName={Routes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU}
        style={styles.inset}
      />
    </View>
  )
}

function useValuePropositions(interestFree: number | undefined): ValueProposition[] {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'value-propositions' })
  const navigation = useKuvoNavigation()
  const { openStores } = useShopPlaces()
  const canPayInInstallments = useCanPayInInstallments()
  const hasFreeShipping = useClientToggle(SHOP_FEATURE_TOGGLES.IS_FREE_SHIPPING_ENABLED)
  const shipping = { title: t('shipping.title'), description: t('shipping.detail'), type: Types.FREE_SHIPPING }
  const { handleShowValuePropositionModal: explainShipping } = useValuePropositionModal({
    modalData: { title: t('shipping.title'), sections: [shipping] },
  })
  const openIncentives = () => openInShop(navigation, Routes.FEATURE_MODULE_MARKETPLACE_INCENTIVES_AWARENESS)
  const installments = interestFree
    ? {
        type: Types.INSTALLMENTS_PAYMENT_LENDING_INCENTIVE,
        icon: IconName.CalendarCheck,
        title: t('interest-free.title', { count: interestFree }),
        description: t('interest-free.description'),
        onPress: openIncentives,
      }
    : {
        type: Types.INSTALLMENTS_PAYMENT,
        icon: IconName.CalendarCheck,
        title: t('installments.title'),
        description: t('installments.description'),
        onPress: openIncentives,
      }
  return [
    ...(canPayInInstallments ? [installments] : []),
    ...(hasFreeShipping
      ? [
          {
            type: Types.FREE_SHIPPING,
            icon: IconName.Truck,
            title: t('shipping.title'),
            description: t('shipping.description'),
            onPress: explainShipping,
          },
        ]
      : []),
    {
      type: Types.VERIFIED_STORES,
      icon: IconName.SealCheck,
      title: t('stores.title'),
      description: t('stores.description'),
      onPress: openStores,
    },
  ]
}

const useStyles = makeStyles((theme) => ({
  section: { gap: theme.Spacing16, paddingTop: theme.Spacing8 },
  inset: { marginHorizontal: theme.Spacing16 },
}))
