/*
 * Shows how far the onboarding has come and lets the person move through it. The dots follow
 * `pages.position`, which changes with the finger, while the buttons depend on `step`, which
 * changes on a press or when a swipe has settled. Both buttons only call `move`; the provider
 * turns the page or ends the onboarding.
 */
import { Button, Icon } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles, surface, withAlpha } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { NavigationDots } from '../ImageCarousel/NavigationDots'
import { useOnboarding } from './OnboardingLayoutProvider'

/** The steps as dots, and the ways back and on. */
export function ControlSlider() {
  const { t } = useTranslation('ui-components', { keyPrefix: 'onboarding' })
  const styles = useStyles()
  const { data, step, pages, move } = useOnboarding()
  // With three steps the last one is step 2. Its button says "start" and still calls `move(1)`,
  // which there leads to the caller's `action` and not to another page.
  const isLast = step === data.length - 1
  const button = { variant: 'filled', colorScheme: 'white', style: styles.button } as const
  return (
    <View>
      <NavigationDots
        count={data.length}
        position={pages.position}
        size={styles.dots.gap}
        color={withAlpha(surface.white, 0.4)}
        activeColor={surface.white}
        style={styles.dots}
      />
      <View style={styles.actions}>
        <View style={[styles.wrapper, { alignItems: 'flex-start' }]}>
          {step > 0 && (
            <Button {...button} onPress={() => move(-1)}>
              <Icon name="left" size="sm" color="ColorIconPrimaryDefault" />
              {t('back')}
            </Button>
          )}
        </View>
        <View style={[styles.wrapper, { alignItems: 'flex-end' }]}>
          <Button {...button} onPress={() => move(1)}>
            {t(isLast ? 'start' : 'next')}
            <Icon name="right" size="sm" color="ColorIconPrimaryDefault" />
          </Button>
        </View>
      </View>
    </View>
  )
}

/**
 * `dots.gap` is also passed as the size of the dots, so a change to it alters both. Each `wrapper`
 * takes half the width even when empty, which keeps the forward button on the right in the first
 * step, where there is no way back.
 */
const useStyles = makeStyles((theme) => ({
  dots: { height: 80, alignItems: 'center', alignContent: 'center', gap: theme.Spacing8 },
  actions: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  wrapper: { flex: 1 },
  button: { paddingHorizontal: theme.Spacing12, outlineColor: surface.white },
}))
