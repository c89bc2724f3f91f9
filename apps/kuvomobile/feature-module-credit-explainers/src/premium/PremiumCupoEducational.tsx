import { getPremiumVariant, isPrimeIntroRollout, LendingModuleConstants } from '@kuvo/feature-module-lending'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Amount, Card } from '@kuvo/ui-components'
import { Typography } from '@kuvo/ui-components-mobile-legacy'
import { Button, IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { BenefitsRoutesNavigator, useKuvoNavigation } from '@kuvo/util-navigation'
import { openURLExternally } from '@kuvo/utils'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { EducationalBannerContent, EducationalBannerFooter } from '../blocks'
import { PremiumCupoDetails } from '../premium-details/PremiumCupoDetails'
import { StatesScreens } from '../StatesScreens'
import { useGoShopping } from '../useGoShopping'
import { PremiumCategoriesStates, usePremiumModal } from './PremiumModal'
import { PremiumBadge, PremiumCategoryItem, PremiumFrame } from './parts'

const useTreatment = () => useAppSelector(({ lending }) => lending.premiumSegments.treatment)

/** A premium credit line: some keep theirs only by what they do. */
export function PremiumCupoEducational() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.cupo-educational' })
  const isGamified = getPremiumVariant(useTreatment()) === 'GAMIFIED'
  const prefixVariant = isGamified ? 'gamified' : 'upfront'
  const navigation = useKuvoNavigation()
  const styles = useStyles()
  const explain = usePremiumModal(PremiumCategoriesStates.CUPO)
  return (
    <>
      <EducationalBannerContent>
        <View style={styles.frame}>
          <PremiumCardCupo />
          <PremiumCupoCategories prefixVariant={prefixVariant} />
          <PremiumCupoBenefits prefixVariant={prefixVariant} />
          <Text.Body color="interactive" onPress={explain} style={styles.link}>
            {t('details')}
          </Text.Body>
        </View>
        <PremiumCupoDetails />
        <View style={styles.frame}>
          <Text.Legal
            underlined
            color="interactive"
            onPress={() => void openURLExternally(LendingModuleConstants.termsAndConditionsCupoUrl)}
          >
            {t('terms')}
          </Text.Legal>
        </View>
      </EducationalBannerContent>
      <View style={styles.frame}>
        <EducationalBannerFooter textFooter={t('shop')} onPressAction={useGoShopping(StatesScreens.CUPO_DETAIL)}>
          {isGamified && (
            <Button.Ghost
              isFullWidth
              onPress={() => navigation.navigate(BenefitsRoutesNavigator.FEATURE_MODULE_LENDING_BENEFITS_PROFILE)}
            >
              {t('challenges')}
            </Button.Ghost>
          )}
        </EducationalBannerFooter>
      </View>
    </>
  )
}

function PremiumCardCupo() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.cupo-card' })
  const remainingBalance = useAppSelector(({ lending }) => lending.kuvoCupo.remainingBalance)
  return (
    <PremiumFrame ramp="kuvo">
      <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong">
        {t('cupo')}
      </Typography>
      <PremiumBadge>{t(isPrimeIntroRollout(useTreatment()) ? 'prime' : 'premium')}</PremiumBadge>
      {remainingBalance !== undefined && (
        <View>
          <Text.Body intensity="strong">{t('available')}</Text.Body>
          <Amount value={remainingBalance} size="large" />
        </View>
      )}
    </PremiumFrame>
  )
}

function PremiumCupoCategories({ prefixVariant }: { prefixVariant: string }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: `premium.${prefixVariant}.cupo-categories` })
  return (
    <Card disabled activeOpacity={1} style={useStyles().card}>
      <PremiumCategoryItem icon={IconName.Storefront}>{t('category-1')}</PremiumCategoryItem>
      <PremiumCategoryItem icon={IconName.ShoppingCart}>{t('category-2')}</PremiumCategoryItem>
    </Card>
  )
}

function PremiumCupoBenefits({ prefixVariant }: { prefixVariant: string }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: `premium.${prefixVariant}.cupo-benefits` })
  const isPrimeIntro = isPrimeIntroRollout(useTreatment())
  return (
    <Card disabled activeOpacity={1} style={useStyles().card}>
      <PremiumCategoryItem icon={IconName.Heart}>{t('benefit-1')}</PremiumCategoryItem>
      {!isPrimeIntro && <PremiumCategoryItem icon={IconName.EnvelopeSimple}>{t('benefit-2')}</PremiumCategoryItem>}
      <PremiumCategoryItem icon={IconName.HandCoins}>{t('benefit-3')}</PremiumCategoryItem>
    </Card>
  )
}

const useStyles = makeStyles((theme) => ({
  frame: { gap: theme.Spacing16, paddingHorizontal: theme.Spacing24 },
  // Each row brings its own distance to the next.
  card: { paddingBottom: 0 },
  link: { textDecorationLine: 'underline' },
}))
