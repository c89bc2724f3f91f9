/*
 * Shows a guest the home page: the login header, one card for credit and one for savings side by
 * side, then shortcuts and the legal text. Nothing here loads products; the cards take their words
 * from the translations, and the `name` given to `Product` picks which. Pressing either card calls
 * the same `signUp` from `useEnter`, which `HeaderLogin` uses too, so the page leads to an account
 * from several places.
 */
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useEnter } from '@kuvo/shared-state'
import {
  BaseCard,
  CFLayout,
  LegalDisclosure,
  NavbarBottomPadding,
  ProductCardWrapper,
  Touchable,
} from '@kuvo/ui-components'
import { ProductPhone, ScenePlant } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles, useTheme } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { StatusBar } from 'expo-status-bar'
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Dashboard } from './fragments/Dashboard'
import { HeaderLogin } from './fragments/HeaderLogin'

/** Both companies' products, for whoever has none yet. */
export function HomeCF() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'products' })
  const styles = useStyles()
  useHideSplashScreen()
  return (
    <CFLayout.Layout>
      <CFLayout.Header style={styles.header}>
        <StatusBar style="dark" />
        <HeaderLogin />
      </CFLayout.Header>
      <CFLayout.Body style={styles.body}>
        <View style={styles.title}>
          <Text.Title variant="section">{t('title')}</Text.Title>
          <Text.Body variant="large" intensity="weak">
            {t('subtitle')}
          </Text.Body>
        </View>
        <View style={styles.products}>
          <Product name="credit" Scene={PhoneInTheMorning} />
          <Product name="savings" Scene={ScenePlant} />
        </View>
        <Dashboard />
        <LegalDisclosure legalDisclosure={t('legal')} />
        <NavbarBottomPadding />
      </CFLayout.Body>
    </CFLayout.Layout>
  )
}

/** In an arch of sky, as the plant beside it. */
const PhoneInTheMorning = () => {
  // Takes no props, so the width that `Product` hands to its scene has no effect here. The size
  // comes from the `sky` style, and the phone keeps its own width of 48.
  const { kuvo, orange } = useTheme().uiKit.colors
  return (
    <LinearGradient colors={[kuvo[200], kuvo[100], orange[100]]} style={useStyles().sky}>
      <ProductPhone width={48} />
    </LinearGradient>
  )
}

interface ProductProps {
  name: 'credit' | 'savings'
  /**
   * The picture as a component, not an element, because `Product` sets the width itself.
   */
  Scene: ComponentType<{ width: number }>
}

/** Either product begins with an account. */
function Product({ name, Scene }: ProductProps) {
  // The name becomes part of the key: 'credit' reads `products.credit.company`, `.title` and
  // `.description`. Another product needs the same three texts under its own name.
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: `products.${name}` })
  const styles = useStyles()
  const { signUp } = useEnter()
  return (
    <ProductCardWrapper title={t('company')}>
      <Touchable onPress={signUp} style={styles.product}>
        <BaseCard style={styles.card}>
          <View style={styles.scene}>
            <Scene width={120} />
          </View>
          <Text.Title variant="subsection">{t('title')}</Text.Title>
          <Text.Body intensity="weak">{t('description')}</Text.Body>
        </BaseCard>
      </Touchable>
    </ProductCardWrapper>
  )
}

/**
 * The measures of `sky` and `scene` belong together. The arch is 88 high with a margin of 16
 * below, which fills the scene's 104 exactly; a radius of 40 is half the width of 80, so its top
 * is a half circle. Change one and adjust the others.
 */
const useStyles = makeStyles((theme) => ({
  header: { padding: theme.Spacing16, paddingBottom: theme.Spacing24 },
  body: { gap: theme.Spacing24, padding: theme.Spacing16 },
  title: { gap: theme.Spacing8 },
  products: { flexDirection: 'row', justifyContent: 'space-evenly', gap: theme.Spacing16 },
  product: { flex: 1 },
  card: { flex: 1, gap: theme.Spacing4, padding: theme.Spacing12 },
  scene: { alignItems: 'center', justifyContent: 'flex-end', height: 104, marginBottom: theme.Spacing8 },
  sky: {
    width: 80,
    height: 88,
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginBottom: 16,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
  },
}))
