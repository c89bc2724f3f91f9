import { useAddProductToCart, useQuickAddToCartStatus } from '@kuvo/shared-feature-marketplace'
import { Icon, Loader, Text } from '@kuvo/ui-kit'
import { makeStyles, motion } from '@kuvo/ui-theme'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TouchableHighlight } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useAddToCartToast } from '../quick-add/useAddToCartToast'
import type { Product, SelectedItem } from './types'

const SHOWN_MS = 2500

interface AddToCartAnimatedButtonProps {
  product: Product
  selectedItem: SelectedItem
  /** Tells analytics that it is in the cart. */
  handleSendEvent: () => void
  onAdded?: () => void
}

export function AddToCartAnimatedButton({
  product,
  selectedItem,
  handleSendEvent,
  onAdded,
}: AddToCartAnimatedButtonProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'product-details' })
  const styles = useStyles()
  const { addProductToCart } = useAddProductToCart()
  const { showOutcome } = useAddToCartToast()
  const isAdding = useQuickAddToCartStatus()([selectedItem.id]) === 'loading'
  const [added, setAdded] = useState<string>()
  useEffect(() => {
    if (!added) return
    const timer = setTimeout(() => setAdded(undefined), SHOWN_MS)
    return () => clearTimeout(timer)
  }, [added])

  async function add() {
    const option = product.options.find(({ id }) => id === selectedItem.id)
    const image = option?.images[0]?.imageUrl ?? undefined
    const outcome = await addProductToCart({ itemId: selectedItem.id, quantity: 1, image })
    if (!outcome) return
    if (outcome === 'added') {
      handleSendEvent()
      setAdded(selectedItem.id)
      onAdded?.()
    }
    showOutcome(outcome, option?.completeName || product.name)
  }

  const isAdded = added === selectedItem.id && !isAdding
  const label = t(isAdded ? 'added' : 'add-to-cart')
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ busy: isAdding, disabled: isAdding }}
      disabled={isAdding}
      underlayColor={styles.pressed.backgroundColor}
      onPress={add}
      style={styles.button}
    >
      <Animated.View key={`${isAdding} ${isAdded}`} entering={FadeIn.duration(motion.duration.move)} style={styles.row}>
        {isAdding ? (
          <Loader onDark />
        ) : (
          <>
            {isAdded && <Icon name="check" size={20} color="contrast" />}
            <Text.Title variant="body" color="contrast">
              {label}
            </Text.Title>
          </>
        )}
      </Animated.View>
    </TouchableHighlight>
  )
}

const useStyles = makeStyles((theme) => ({
  button: {
    width: '100%',
    minHeight: theme.Size48,
    justifyContent: 'center',
    borderRadius: theme.BorderRadiusRound16,
    backgroundColor: theme.uiKit.colors.kuvo[700],
  },
  pressed: { backgroundColor: theme.uiKit.colors.kuvo[800] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.Spacing8 },
}))
