import { useGetLastLoginDate } from '@kuvo/shared-hooks'
import { Text } from '@kuvo/ui-kit'
import { makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import Animated, { FadeIn, FadeInDown, FadeOut } from 'react-native-reanimated'

export const SHOW_TIME = 4000
export const ANIMATION_DURATION = 300

/** Tells for a moment when the person last logged in, so that a login that wasn't theirs catches the eye. */
export function LastLoginBanner() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'last-login' })
  const { data: date } = useGetLastLoginDate()
  const isReduced = useReducedMotion()
  const styles = useStyles()
  const [isOver, setIsOver] = useState(false)

  useEffect(() => {
    if (!date) return
    const timer = setTimeout(() => setIsOver(true), SHOW_TIME)
    return () => clearTimeout(timer)
  }, [date])

  if (!date || isOver) return null
  return (
    <Animated.View
      accessibilityRole="alert"
      entering={(isReduced ? FadeIn : FadeInDown).duration(ANIMATION_DURATION)}
      exiting={FadeOut.duration(ANIMATION_DURATION)}
      style={styles.container}
    >
      <Text.Body color="contrast">{t('subtitle')}</Text.Body>
      <Text.Body color="contrast" intensity="strong">
        {date}
      </Text.Body>
    </Animated.View>
  )
}

const useStyles = makeStyles((theme) => ({
  container: {
    position: 'absolute',
    bottom: 100,
    left: theme.Spacing16,
    right: theme.Spacing16,
    padding: theme.Spacing16,
    zIndex: 1,
    borderRadius: theme.BorderRadiusRound12,
    backgroundColor: theme.color.background.contrast.default,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
}))
