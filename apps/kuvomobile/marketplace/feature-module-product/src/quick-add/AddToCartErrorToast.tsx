import { Touchable } from '@kuvo/ui-components'
import { announce, Icon, Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

interface AddToCartErrorToastProps {
  /** The product's. */
  name: string
  /** It may be in the cart all the same. */
  isUnknown?: boolean
  /** Closes the toast. */
  onPress: () => void
}

export function AddToCartErrorToast({ name, isUnknown = false, onPress }: AddToCartErrorToastProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'quick-add-to-cart.toasts' })
  const styles = useStyles()
  const kind = isUnknown ? 'unknown' : 'error'
  const title = t(`${kind}.title`)
  const description = t(`${kind}.description`, { name })
  useEffect(() => announce(`${title}. ${description}`), [title, description])
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text.Title variant="group">{title}</Text.Title>
        <Text.Body numberOfLines={2}>{description}</Text.Body>
      </View>
      <Touchable aria-label={t('close')} onPress={onPress} style={styles.close}>
        <Icon name="close" color="danger" size={24} />
      </Touchable>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.Spacing16 },
  texts: { flex: 1, gap: theme.Spacing4 },
  close: { justifyContent: 'center' },
}))
