/*
 * Shows progress as a share of 100. The medium size in the primary colour is handed to `Horizon`;
 * other combinations get a plain track with a coloured bar inside.
 */
import { Horizon } from '@kuvo/ui-icons'
import type { MorvaTokens } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { type ThemeProps, useTokens } from '../foundations/useTokens'

const colors = {
  primary: 'ColorBackgroundAccentDefault',
  success: 'ColorBackgroundSuccessDefault',
  warning: 'ColorBackgroundWarningDefault',
  danger: 'ColorBackgroundDangerDefault',
} as const satisfies Record<string, keyof MorvaTokens>

interface ProgressBarProps extends ComponentProps<typeof View>, ThemeProps {
  /** From 0 to 100; a value outside counts as the nearer end. */
  percentage: number
  /**
   * `sm` always gives the plain bar, even in the primary colour.
   */
  size?: 'sm' | 'md'
  colorSchema?: keyof typeof colors
}

export function ProgressBar({
  percentage,
  size = 'md',
  colorSchema = 'primary',
  theme,
  style,
  ...rest
}: ProgressBarProps) {
  const { t } = useTranslation('ui-icons')
  // Both hooks stand before the early return, so their order holds when size or colour changes
  // between renders.
  const tokens = useTokens(theme)
  // The sun shows only when things go well.
  if (size === 'md' && colorSchema === 'primary') return <Horizon share={percentage / 100} style={style} {...rest} />

  // `|| 0` turns NaN into 0, which the clamping would let through. So 130 gives 100 and -5 gives
  // 0; 33.4 keeps its width of 33.4% but is announced as 33.
  const share = Math.min(100, Math.max(0, percentage || 0))
  // Shared by track and bar, so their heights and round ends match.
  const bar = { height: size === 'sm' ? tokens.Size4 : tokens.Size8, borderRadius: tokens.BorderRadiusRoundFull }
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
      {...rest}
      style={[bar, { backgroundColor: tokens.ColorBackgroundBaseStronger }, style]}
    >
      <View style={[bar, { width: `${share}%`, backgroundColor: tokens[colors[colorSchema]] }]} />
    </View>
  )
}
