/*
 * Draws a coloured card with the caller's content and a small close button at its right. It holds
 * no state: a press calls onClose, and the owner has to stop rendering the card for it to go away.
 */
import { Icon, type IconName } from '@kuvo/ui-kit'
import { ButtonSurface } from '@kuvo/ui-primitives'
import { makeStyles, type UiKitTheme, useTheme, withAlpha } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

/**
 * The palette's keys serve as the prop types, so a variant or an intensity that the theme lacks
 * doesn't compile.
 */
type Colors = UiKitTheme['colors']

interface MessageProps {
  variant?: keyof Colors
  /**
   * The template type gives the keys as strings, so '100' is passed and not the number.
   */
  intensity?: `${keyof Colors['neutral']}`
  iconName?: IconName | (string & {})
  onClose?: () => void
  children?: ReactNode
}

/**
 * The button is drawn and named as closing whichever icon is chosen. Left to the defaults, the
 * card is filled with colors.kuvo['100'], and the icon takes its colour from the same variant.
 */
export function Message({ variant = 'kuvo', intensity = '100', iconName = 'close', onClose, children }: MessageProps) {
  const { t } = useTranslation('deposits-ui-components')
  const styles = useStyles()
  const { colors } = useTheme().uiKit
  return (
    <View style={[styles.card, { backgroundColor: colors[variant][intensity] }]}>
      <View style={styles.content}>{children}</View>
      <ButtonSurface accessibilityLabel={t('close')} activeOpacity={0.6} onPress={onClose} style={styles.close}>
        <Icon name={iconName} size={16} color={variant} intensity="default" />
      </ButtonSurface>
    </View>
  )
}

const useStyles = makeStyles(({ spacing, border, color }) => ({
  card: {
    flexDirection: 'row',
    gap: spacing[12],
    padding: spacing[16],
    borderRadius: border.radius.round[12],
    boxShadow: `0px 6px 10px ${withAlpha(color.background.contrast.strongest, 0.12)}`,
  },
  content: { flex: 1 },
  close: { alignSelf: 'flex-start', padding: spacing[4] },
}))
