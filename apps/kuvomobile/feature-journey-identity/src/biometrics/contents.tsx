/*
 * Draws the biometric offer in three versions that share one layout: a bar with the skip button,
 * an icon in an arch with its words, and the button that activates. `contentFor` builds a
 * component from a `Kind`, which sets the texts, the icon and the strength of the description. The
 * components keep no state; loading, errors and both actions come from the caller through
 * `ContentProps`.
 */
import { AuthLayoutStyles } from '@kuvo/ui-components'
import { Header as Bar } from '@kuvo/ui-components-mobile'
import { Button, Icon, IconName, Tag, Text } from '@kuvo/ui-kit'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { colors, makeStyles } from '@kuvo/ui-theme'
import { LinearGradient } from 'expo-linear-gradient'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'

interface ContentProps {
  onActivate: () => void
  onSkipBiometricEnrollment: () => void
  isLoading: boolean
  /** Why it didn’t work. */
  error?: string
}

/**
 * What sets one version apart; the layout itself takes no part in it.
 */
interface Kind {
  /**
   * Also the last part of the translation prefix: 'face-id' reads its title from
   * `biometrics.face-id.title`. A new value needs its own usage, title, description and button
   * texts.
   */
  texts: 'face-id' | 'touch-id' | 'generic'
  icon: IconName
  intensity: 'stronger' | 'default'
}

/**
 * Makes a component, so call it at module level, as below. Called during a render it would give
 * React a new component type each time, and the screen would be mounted afresh.
 */
function contentFor({ texts, icon, intensity }: Kind) {
  // `error` arrives already translated and is announced as an alert; undefined or empty, it draws
  // nothing. The activate button stands outside the scroll view, so it stays in sight when large
  // type makes the words scroll.
  return function BiometricContent({ onActivate, onSkipBiometricEnrollment, isLoading, error }: ContentProps) {
    const { t } = useTranslation('feature-journey-identity', { keyPrefix: `biometrics.${texts}` })
    const styles = useStyles()
    return (
      <AuthLayoutStyles.Container>
        <AuthLayoutStyles.SafeArea />
        <Header onSkipBiometricEnrollment={onSkipBiometricEnrollment} />
        <ScrollView {...scrollByKeyboard} contentContainerStyle={styles.content}>
          <Tag type="success" label={t('usage')} />
          <LinearGradient colors={[colors.kuvo[200], colors.orange[100]]} style={styles.arch}>
            <Icon name={icon} size={56} color="interactive" intensity="950" />
          </LinearGradient>
          <View style={styles.words}>
            <Text.Display variant="large" intensity="strong" align="center" role="heading">
              {t('title')}
            </Text.Display>
            <Text.Body variant="large" align="center" intensity={intensity}>
              {t('description')}
            </Text.Body>
            {error ? (
              <Text.Body align="center" color="danger" role="alert">
                {error}
              </Text.Body>
            ) : null}
          </View>
        </ScrollView>
        <View style={styles.footer}>
          <Button.Primary isFullWidth isLoading={isLoading} onPress={onActivate}>
            {t('activate-button')}
          </Button.Primary>
        </View>
      </AuthLayoutStyles.Container>
    )
  }
}

export const FaceAuthContent = contentFor({ texts: 'face-id', icon: IconName.FaceId, intensity: 'stronger' })
export const TouchIdAuthContent = contentFor({
  texts: 'touch-id',
  icon: IconName.FingerprintSimple,
  intensity: 'stronger',
})
/**
 * Shares the fingerprint icon with the touch version, but has its own words and a lighter
 * description.
 */
export const DefaultBiometricAuthContent = contentFor({
  texts: 'generic',
  icon: IconName.FingerprintSimple,
  intensity: 'default',
})

/**
 * Reads its label from `biometrics.actions`, outside the versions' own texts, so one translation
 * serves all three.
 */
function Header({ onSkipBiometricEnrollment }: Pick<ContentProps, 'onSkipBiometricEnrollment'>) {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'biometrics' })
  return (
    <Bar.Root>
      <Bar.MainContent />
      <Bar.RightContent>
        <Button.Secondary size="sm" onPress={onSkipBiometricEnrollment}>
          {t('actions.skip')}
        </Button.Secondary>
      </Bar.RightContent>
    </Bar.Root>
  )
}

/**
 * `uiKit` is taken apart for its radii, and the rest of the theme keeps the spacings. In `arch`,
 * the two top radii override the general one: 52 is half the width of 104, which makes a round top
 * over slightly rounded lower corners. Keep them at half if the width changes.
 */
const useStyles = makeStyles(({ uiKit: { borderRadius }, ...theme }) => ({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing32,
    paddingHorizontal: theme.Spacing24,
    paddingVertical: theme.Spacing16,
  },
  arch: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 104,
    height: 120,
    borderRadius: borderRadius.lg,
    borderTopLeftRadius: 52,
    borderTopRightRadius: 52,
  },
  words: { gap: theme.Spacing12, maxWidth: 320 },
  footer: { paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
}))
