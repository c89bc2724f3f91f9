import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { Veil } from '@kuvo/ui-primitives'
import { useTranslation } from 'react-i18next'
import { Pressable, StyleSheet } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated'

interface BackdropProps extends BottomSheetBackdropProps {
  /** Without it a tap does nothing, and the page behind stays out of reach all the same. */
  onPress?: () => void
}

/** The page behind a sheet fades into warm light as the sheet rises. */
export function Backdrop({ animatedIndex, style, onPress }: BackdropProps) {
  const { t } = useTranslation('ui-kit')
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 1], Extrapolation.CLAMP),
    pointerEvents: animatedIndex.get() > -1 ? 'auto' : 'none',
  }))
  return (
    <Animated.View style={[style, fade]}>
      <Veil />
      <Pressable
        accessible={Boolean(onPress)}
        accessibilityRole="button"
        accessibilityLabel={t('close')}
        tabIndex={-1}
        disabled={!onPress}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}
