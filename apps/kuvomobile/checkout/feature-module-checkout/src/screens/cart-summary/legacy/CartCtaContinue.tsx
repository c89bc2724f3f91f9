import { Button, type ButtonProps } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import type { Cart } from '../../../data/types'

interface CartCtaContinueProps extends Omit<ButtonProps, 'children' | 'onPress'> {
  checkoutDetails?: Partial<Pick<Cart['checkoutDetails'], 'countItems'>>
  handleOnPress: () => void
}

/** The way on from the earlier cart. It never disables itself. */
export function CartCtaContinue({ checkoutDetails, handleOnPress, ...rest }: CartCtaContinueProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.optimal.cta' })
  const count = checkoutDetails?.countItems ?? 0
  const key = count > 1 ? 'continue-plural' : count === 1 ? 'continue' : 'continue-without-available-items'
  return (
    <Button.Primary isFullWidth testID="test-cta-continue" {...rest} onPress={handleOnPress}>
      {t(key, { count })}
    </Button.Primary>
  )
}
