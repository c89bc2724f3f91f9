/*
 * Lays out the Zuveri offer: a card with the preapproved amount, the interest-free part, a list of
 * categories and a footer that leads to the shop. The opener of the explaining dialog is made at
 * the top and handed down to the category list, where the link in the last row calls it. The card
 * reads its amount from the lending store by itself, so nothing has to be passed to it.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { Modal, Typography } from '@kuvo/ui-components-mobile-legacy'
import { IconName, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { EducationalBannerContent, EducationalBannerFooter } from '../blocks'
import { InterestFree } from '../InterestFree'
import { StatesScreens } from '../StatesScreens'
import { useGoShopping } from '../useGoShopping'
import { PremiumCategoriesStates, usePremiumModal } from './PremiumModal'
import { PremiumBadge, PremiumCategoryItem, PremiumFrame } from './parts'

/** The offer of a larger credit to a premium client. */
export function PremiumZuveriEducational() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.zuveri-educational' })
  // Only prepares the opener; nothing is shown until the link calls it.
  const explain = usePremiumModal(PremiumCategoriesStates.ZUVERI)
  return (
    <>
      <EducationalBannerContent>
        <PremiumCardZuveri />
        <InterestFree kinds={['ZUVERI', 'ELEVATE_ZUVERI']} />
        <PremiumZuveriCategories handleModal={explain} />
      </EducationalBannerContent>
      <EducationalBannerFooter textFooter={t('shop')} onPressAction={useGoShopping(StatesScreens.ZUVERI_DETAIL)} />
    </>
  )
}

function PremiumCardZuveri() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.zuveri-card' })
  // Without a preapproval this is undefined; then, as with an amount of 0, the card leaves out the
  // total line rather than showing an empty or zero sum.
  const amount = useAppSelector(({ lending }) => lending.eligibilityConfig.zuveriPreapproval?.amount)
  return (
    <Modal.Header>
      <PremiumFrame ramp="orange">
        <Typography role="heading" variant="HeadlineLgStrong" color="ColorTextBaseStrong">
          {t('zuveri')}
        </Typography>
        <PremiumBadge>{t('available')}</PremiumBadge>
        <Text.Body intensity="strong">{t('subtitle')}</Text.Body>
        {amount ? (
          <Typography variant="HeadlineSmStrong" color="ColorTextBaseStrong">
            {`${t('total')} ${formatCurrency(amount)}`}
          </Typography>
        ) : null}
      </PremiumFrame>
    </Modal.Header>
  )
}

/**
 * These rows are plain text. The fifth category is written out below, since its row also holds the
 * link to the dialog.
 */
const categories = [
  ['category-1', IconName.Storefront],
  ['category-2', IconName.ShoppingCart],
  ['category-3', IconName.EventUpcoming],
  ['category-4', IconName.CurrencyCircleDollar],
] as const

/**
 * The link is nested inside the row's own text, so it continues the sentence and wraps with it.
 * The explicit space keeps the two apart, as JSX drops the line break between them.
 */
function PremiumZuveriCategories({ handleModal }: { handleModal: () => void }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'premium.zuveri-categories' })
  const styles = useStyles()
  return (
    <View>
      {categories.map(([category, icon]) => (
        <PremiumCategoryItem key={category} icon={icon}>
          {t(category)}
        </PremiumCategoryItem>
      ))}
      <PremiumCategoryItem icon={IconName.BadgeBookmark}>
        {t('category-5')}{' '}
        <Text.Body color="interactive" onPress={handleModal} style={styles.link}>
          {t('category-link')}
        </Text.Body>
      </PremiumCategoryItem>
    </View>
  )
}

const useStyles = makeStyles(() => ({ link: { textDecorationLine: 'underline' } }))
