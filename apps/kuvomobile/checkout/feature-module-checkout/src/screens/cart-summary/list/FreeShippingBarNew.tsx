import { formatCurrency } from '@kuvo/currency-util-format'
import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text } from '@kuvo/ui-kit'
import { makeStyles, motion, useReducedMotion } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { freeShippingOf } from '../../../cart/freeShipping'
import type { SellerGroup } from '../../../data/types'

interface FreeShippingBarNewProps {
  group: Pick<SellerGroup, 'items' | 'freeShippingInfo'>
  /** Leads to more of this seller. */
  onPress: () => void
}

/** How far a seller's part of the cart is from being sent for nothing. */
export function FreeShippingBarNew({ group, onPress }: FreeShippingBarNewProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.free-shipping-bar-new' })
  const styles = useStyles()
  const isStill = useReducedMotion()
  const shipping = freeShippingOf(group)
  if (!shipping) return null
  if (shipping.isUnlocked) {
    return (
      <Touchable onPress={onPress} style={[styles.bar, styles.unlocked]}>
        <Icon name={IconName.Truck} color="success" size={20} />
        <Text.Title variant="group" color="success" intensity="strong">
          {t('unlocked')}
        </Text.Title>
      </Touchable>
    )
  }
  return (
    <Touchable onPress={onPress} style={[styles.bar, styles.locked]}>
      <Text.Body>{t('missing', { amount: formatCurrency(shipping.remaining) })}</Text.Body>
      <View
        role="progressbar"
        aria-label={t('progress')}
        aria-valuenow={Math.round(shipping.progress)}
        style={styles.track}
      >
        <Animated.View style={[styles.fill, !isStill && growing, { width: `${shipping.progress}%` }]} />
      </View>
      <Text.Interactive color="interactive">{t('cta')}</Text.Interactive>
    </Touchable>
  )
}

const growing = { transitionProperty: 'width', transitionDuration: motion.duration.sunrise } as const

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  bar: { paddingVertical: theme.Spacing12, paddingHorizontal: theme.Spacing16, borderBottomWidth: 1 },
  unlocked: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.Spacing8,
    borderColor: colors.green[300],
    backgroundColor: colors.green[50],
  },
  locked: { gap: theme.Spacing8, borderColor: colors.neutral[200], backgroundColor: colors.neutral[100] },
  track: { height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.neutral[300] },
  fill: { height: '100%', borderRadius: 3, backgroundColor: colors.green[700] },
}))
