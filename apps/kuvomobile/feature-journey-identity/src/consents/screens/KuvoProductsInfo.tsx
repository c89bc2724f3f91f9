/*
 * Shows a card for each of the two companies with its products and a note, and leads on when
 * continue is pressed. It holds no state: the products come from constant lists, the words from
 * the translations, and the next screen from useLegalConsentScreen.
 */
import { Layout } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ProductItem } from './ProductItem'
import { ProductNote } from './ProductNote'
import { KUVO_CF_PRODUCTS, KUVO_SAS_PRODUCTS } from './products'
import { useLegalConsentScreen } from './useLegalConsentScreen'

/**
 * The company name is both the React key and the start of its translation keys, so 'cf' reads
 * 'cf.title' and 'cf.note'. The order here is the order of the cards.
 */
const companies = [
  { company: 'cf', products: KUVO_CF_PRODUCTS },
  { company: 'sas', products: KUVO_SAS_PRODUCTS },
] as const

/** Kuvo is two companies: who offers what. */
export function KuvoProductsInfo() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'kuvo-products-info' })
  const navigation = useKuvoNavigation()
  // Parameters may be missing altogether; the line below then takes it for a login.
  const { params } = useKuvoRoute<{ isRegister?: boolean } | undefined>()
  const { getKuvoProductFollowUpScreen } = useLegalConsentScreen(params?.isRegister ?? false)
  const styles = useStyles()

  function goOn() {
    // These params are those of the next screen and hide the route's own inside this function. For
    // a registration they carry isRegister on; for a login they are undefined.
    const { stack, screen, params } = getKuvoProductFollowUpScreen()
    navigation.navigate(stack, { screen, params })
  }

  return (
    <Layout
      title={t('title')}
      description={t('description')}
      handleGoBack={navigation.goBack}
      footer={
        <Button.Primary isFullWidth onPress={goOn}>
          {t('actions.continue')}
        </Button.Primary>
      }
    >
      <View style={styles.companies}>
        {companies.map(({ company, products }) => (
          <View key={company} style={styles.company}>
            <Text.Title variant="subsection">{t(`${company}.title`)}</Text.Title>
            {products.map(({ icon, label }) => (
              <ProductItem key={label} icon={icon} label={t(label)} />
            ))}
            <ProductNote note={t(`${company}.note`)} />
          </View>
        ))}
      </View>
    </Layout>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  companies: { gap: theme.Spacing16 },
  company: {
    gap: theme.Spacing12,
    padding: theme.Spacing20,
    borderRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.card,
  },
}))
