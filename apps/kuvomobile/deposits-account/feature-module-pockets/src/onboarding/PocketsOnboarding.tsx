import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { CustomBottomSheetModal, NavigationDots, useCustomBottomSheet } from '@kuvo/ui-components'
import { Button, Text } from '@kuvo/ui-kit'
import { makeStyles, motion } from '@kuvo/ui-theme'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { useLeaveSheet } from '../layout/useLeaveSheet'
import { PocketsAssets } from '../PocketsAssets'

export const POCKETS_ONBOARDING_BOTTOM_SHEET_MODAL_ID = 'pocketsOnboardingBottomSheetModal'

const steps = [
  { key: 'first', Image: PocketsAssets.PocketsOnboarding1Image },
  { key: 'second', Image: PocketsAssets.PocketsOnboarding2Image },
  { key: 'third', Image: PocketsAssets.PocketsOnboarding3Image },
] as const

/** What pockets are good for, in three steps. */
export function PocketsOnboarding() {
  const { t } = useTranslation('feature-module-pockets', { keyPrefix: 'pockets.screens.onboarding' })
  const sheet = useRef<BottomSheetModal>(null)
  const { open, close } = useCustomBottomSheet()
  const [index, setIndex] = useState(0)
  const position = useSharedValue(0)
  const leave = useLeaveSheet()
  const styles = useStyles()
  const step = steps[index] ?? steps[0]
  const isLast = index === steps.length - 1

  const present = useEffectEvent(() => open(POCKETS_ONBOARDING_BOTTOM_SHEET_MODAL_ID, sheet))
  useEffect(() => present(), [])

  function goOn() {
    if (isLast) return close(POCKETS_ONBOARDING_BOTTOM_SHEET_MODAL_ID, sheet)
    setIndex(index + 1)
    position.set(withTiming(index + 1, { duration: motion.duration.move }))
  }
  return (
    <CustomBottomSheetModal id={POCKETS_ONBOARDING_BOTTOM_SHEET_MODAL_ID} ref={sheet} onDismiss={leave}>
      <View style={styles.section}>
        <View style={styles.image}>
          <step.Image width={213} />
        </View>
        <View aria-live="polite" style={styles.words}>
          <Text.Title variant="section" align="center" role="heading">
            {t(`${step.key}.title`)}
          </Text.Title>
          <Text.Body variant="large" intensity="weak" align="center">
            {t(`${step.key}.description`)}
          </Text.Body>
        </View>
        <NavigationDots count={steps.length} position={position} />
      </View>
      <Button.Primary isFullWidth onPress={goOn}>
        {isLast ? t('start') : t('next')}
      </Button.Primary>
    </CustomBottomSheetModal>
  )
}

const useStyles = makeStyles((theme) => ({
  section: { alignItems: 'center', marginBottom: theme.Spacing24 },
  image: { marginVertical: theme.Spacing24 },
  words: { gap: theme.Spacing16, marginBottom: theme.Spacing32 },
}))
