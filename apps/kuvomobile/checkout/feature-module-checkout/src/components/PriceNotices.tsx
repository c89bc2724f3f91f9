import { formatCurrency } from '@kuvo/currency-util-format'
import { Touchable } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { Icon, Text, type TextProps } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View, type ViewProps } from 'react-native'
import type { CartItem } from '../data/types'
import { useCartSummaryContext } from '../hooks/cart/CartSummaryContext'

/** What the cart has to say about itself, one below the other. */
export const CartAlertsContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[useStyles().alerts, style]} />
)

/** That something costs another price than when it was put in. Whoever draws it decides until when. */
export function PriceChangeDismissableAlert({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-alerts' })
  const styles = useStyles()
  return (
    <View role="status" testID="test-price-change-notification" style={styles.alert}>
      <Text.Body style={styles.message}>{t('price-changed.description')}</Text.Body>
      <Touchable aria-label={t('close')} testID="test-price-change-notification-close" onPress={onDismiss}>
        <Icon name={IconName.Close} size={16} />
      </Touchable>
    </View>
  )
}

interface HintProps {
  color: 'neutral' | 'interactive'
  textColor?: TextProps['color']
  onClose?: () => void
  children: ReactNode
}

/** Beside what it is about: a bubble would cover the next row. */
function Hint({ color, textColor, onClose, children }: HintProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-alerts' })
  const styles = useStyles()
  return (
    <View style={styles.hint}>
      <Icon name={IconName.Info} color={color} size={16} />
      <Text.Legal color={textColor}>{children}</Text.Legal>
      {onClose && (
        <Touchable aria-label={t('close')} onPress={onClose}>
          <Icon name={IconName.Close} size={16} />
        </Touchable>
      )}
    </View>
  )
}

type PriceProps = { offer: Pick<CartItem['offer'], 'earlierPriceAmount'> }

function usePriceChange({ offer }: PriceProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-alerts.price-changed' })
  const { earlierPriceAmount: earlier } = offer
  return typeof earlier === 'number' ? t('earlier', { price: formatCurrency(earlier) }) : undefined
}

/** In a product's row: what it cost before. */
export function PriceChangeTooltip(props: PriceProps) {
  const text = usePriceChange(props)
  return text ? <Hint color="neutral">{text}</Hint> : null
}

/** The same in the earlier list. */
export function PriceChangedPopover(props: PriceProps) {
  const text = usePriceChange(props)
  return text ? <Hint color="interactive">{text}</Hint> : null
}

/** In the row of what there were fewer of than wanted. */
export function ExceededAvailableStockPopover({ itemId, quantity }: Pick<CartItem, 'itemId' | 'quantity'>) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-alerts' })
  const { exceededAvailableStock, exceededAvailableStockItemIds, setExceededAvailableStock } = useCartSummaryContext()
  if (!exceededAvailableStock || !exceededAvailableStockItemIds.includes(itemId)) return null
  return (
    <Hint color="interactive" onClose={() => setExceededAvailableStock(false)}>
      {t('exceeded-stock', { count: quantity })}
    </Hint>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  alerts: { gap: theme.Spacing12 },
  alert: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.Spacing12,
    padding: theme.Spacing12,
    borderWidth: 1,
    borderColor: colors.yellow[300],
    borderRadius: borderRadius.lg,
    backgroundColor: colors.yellow[50],
  },
  message: { flex: 1 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing4 },
}))
