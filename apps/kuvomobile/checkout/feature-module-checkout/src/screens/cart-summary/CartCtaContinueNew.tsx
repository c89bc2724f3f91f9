import { Button, type ButtonProps } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'

interface CartCtaContinueNewProps extends Omit<ButtonProps, 'children'> {
  /** Of what would go on. */
  countItems: number
  /** Nothing in the cart can be bought. */
  isAllUnavailable: boolean
  handleOnPressContinue: () => void
  handleOnPressExplore: () => void
}

export function CartCtaContinueNew({
  countItems,
  isAllUnavailable,
  handleOnPressContinue,
  handleOnPressExplore,
  disabled = false,
  ...rest
}: CartCtaContinueNewProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'screens.cart-summary.optimal.cta' })
  const isDisabled = disabled || (countItems === 0 && !isAllUnavailable)
  const key = isAllUnavailable
    ? 'explore-products'
    : isDisabled
      ? 'continue-no-selection'
      : countItems > 1
        ? 'continue-to-shipping-plural'
        : 'continue-to-shipping'
  return (
    <Button.Primary
      isFullWidth
      testID={isAllUnavailable ? 'test-cta-explore-products' : 'test-cta-continue'}
      onPress={isAllUnavailable ? handleOnPressExplore : handleOnPressContinue}
      {...rest}
      disabled={isDisabled}
    >
      {t(key, { count: countItems })}
    </Button.Primary>
  )
}
