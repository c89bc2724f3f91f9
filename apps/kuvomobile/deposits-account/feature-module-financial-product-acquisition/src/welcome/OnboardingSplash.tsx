import { SavingsSplashHill } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles, surface, withAlpha } from '@kuvo/ui-theme'
import { FeatureModuleAcquisitionRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { OnboardingImages } from './OnboardingImages'

const SHOWN_MS = 2000

/** Leads on by itself. Nobody comes back to it: it has no way on but time. */
function useOnboardingSplash() {
  const { replace } = useKuvoNavigation()
  useEffect(() => {
    const timer = setTimeout(() => replace(FeatureModuleAcquisitionRoutes.DEPOSIT_ACCOUNT_PRODUCT_INFO), SHOWN_MS)
    return () => clearTimeout(timer)
  }, [replace])
}

/** How far up the drawing's dark hill reaches, of its 844 units. */
const HILL = 244 / 844

/** The first look at the savings account. */
export function OnboardingSplash() {
  const { t } = useTranslation('feature-module-financial-product-acquisition', { keyPrefix: 'onboarding-splash' })
  useOnboardingSplash()
  const { height } = useWindowDimensions()
  const hill = Math.round(height * HILL)
  const styles = useStyles()
  const { SplashBackground, SplashLogo, SplashDeco1, SplashDeco2, SplashDeco3 } = OnboardingImages
  return (
    <View style={styles.container}>
      <SplashBackground width="100%" height="100%" style={StyleSheet.absoluteFill} />
      <SplashDeco3 width="100%" height={400} style={styles.top} />
      <View style={styles.logoBackdrop} />
      <View style={styles.logo}>
        <SplashLogo size="xl" />
      </View>
      <SavingsSplashHill width="100%" height={hill} style={styles.bottom} />
      <SplashDeco1 width={130} height={96} style={[styles.left, { bottom: hill - 28 }]} />
      <SplashDeco2 width={132} height={149} style={[styles.right, { bottom: hill - 24 }]} />
      <Text.Display intensity="strong" color="contrast" style={styles.tagline}>
        {`${t('tagline-line-1')}\n${t('tagline-line-2')}`}
      </Text.Display>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: { flex: 1, overflow: 'hidden', backgroundColor: surface.wall },
  logoBackdrop: {
    position: 'absolute',
    top: '18%',
    alignSelf: 'center',
    width: 160,
    height: 8,
    boxShadow: `0 0 60px 40px ${withAlpha(surface.white, 0.5)}`,
  },
  logo: { position: 'absolute', top: '16%', alignSelf: 'center' },
  top: { position: 'absolute', top: 0 },
  bottom: { position: 'absolute', bottom: 0 },
  left: { position: 'absolute', left: 12 },
  right: { position: 'absolute', right: 8 },
  tagline: { position: 'absolute', left: theme.Spacing24, right: theme.Spacing24, bottom: '9%' },
}))
