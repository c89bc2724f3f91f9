import { Touchable } from '@kuvo/ui-components'
import { announce, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'

interface AddToCartSuccessToastProps {
  /** The product's. */
  name: string
  /** Opens the cart. */
  onPress: () => void
}

export function AddToCartSuccessToast({ name, onPress }: AddToCartSuccessToastProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'quick-add-to-cart.toasts.success' })
  const styles = useStyles()
  const title = t('title', { name })
  useEffect(() => announce(title), [title])
  return (
    <>
      <Text.Body intensity="50" style={styles.title}>
        {title}
      </Text.Body>
      <Touchable onPress={onPress}>
        <Text.Body intensity="50" style={styles.link}>
          {t('cta')}
        </Text.Body>
      </Touchable>
    </>
  )
}

const useStyles = makeStyles(() => ({ title: { flexShrink: 1 }, link: { textDecorationLine: 'underline' } }))
